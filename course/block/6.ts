import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Pero", "But"],
      narration: "[Pero] means but.",
      examples: [
        ["Hablo español, *pero* solo un poco.", "I speak Spanish, *but* only a little.", "emma:talk!'Hola... eh...' diego:listen", { voice: "woman" }],
        ["El apartamento es pequeño, *pero* tiene una vista increíble.", "The apartment is small, *but* it has an amazing view.", "beach in window emma:surprise"],
        ["Quiero ir al gimnasio, *pero* mi cama no me deja.", "I want to go to the gym, *but* my bed won't let me.", "pablo:sleep>man-lifting-weights"],
        ["Tocamos el timbre, *pero* nadie abre.", "We're ringing the doorbell, *but* nobody is answering.", "ana:wait luis:wait closed-door"],
        ["Los zapatos son bonitos, *pero* me quedan chicos.", "The shoes are pretty, *but* they're too small for me.", "foot.big shoe.small"],
      ],
      borrows: [
        "verb/7/1",
        "verb/49/2",
        "block/43/5",
        "block/50/6",
        "verb/47/2",
        "verb/111/3",
        "convo/33/11",
        "verb/1/7",
        "block/50/5",
        "verb/53/6",
        "verb/151/4",
        "convo/9/16",
        "verb/5/3",
        "verb/93/6",
        "verb/105/4",
        "verb/169/4",
      ],
    },
    {
      title: ["Excepto", "Except / But"],
      narration: "[Excepto] means except, or but, as in everyone but me.",
      examples: [
        ["Abrimos todos los días, *excepto* los lunes.", "We open every day *except/but* Mondays.", "diego closed-door day:monday", { fits: ["menos", "salvo"], voice: "man" }],
        ["Como de todo, *excepto* cebolla.", "I eat everything *except/but* onions.", "steak tomato cheese no onion", { fits: ["menos", "salvo"] }],
        ["Todos bailan, *excepto* mi papá.", "Everyone is dancing *except/but* my dad.", "ana:dance sofia:dance2 luis:bored | party", { fits: ["menos", "salvo"] }],
      ],
    },
  ],
});

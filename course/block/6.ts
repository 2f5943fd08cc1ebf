import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  sections: [
    {
      title: ["Pero", "But"],
      narration: "[Pero] means but.",
      examples: [
        ["Yo hablo español, *pero* solo un poco.", "I speak Spanish, *but* only a little.", "emma:talk!'Hola... eh...' diego:listen", { voice: "woman" }],
        ["El apartamento es pequeño, *pero* tiene una vista increíble.", "The apartment is small, *but* it has an amazing view.", "beach in window emma:surprise"],
        ["Quiero ir al gimnasio, *pero* mi cama no me deja.", "I want to go to the gym, *but* my bed won't let me.", "pablo:sleep>man-lifting-weights"],
        ["Tocamos el timbre, *pero* nadie abre.", "We're ringing the doorbell, *but* nobody is answering.", "ana:wait closed-door luis:wait"],
        ["Los zapatos son bonitos, *pero* me quedan chicos.", "The shoes are pretty, *but* they're too small for me.", "foot.big shoe.small"],
      ],
      borrows: [
        "verb/4/2",
        "convo/28/9",
        "verb/88/2",
        "verb/1/7",
        "verb/7/1",
        "convo/33/11",
        "verb/66/2",
        "vocab/8/4",
        "block/43/5",
        "block/50/6",
        "verb/58/2",
        "block/50/5",
        "block/50/2",
        "verb/73/1",
        "vocab/92/15",
        "block/83/15",
      ],
    },
    {
      title: ["Excepto", "Except / But"],
      narration: "[Excepto] means except, or but, as in everyone but me.",
      examples: [
        ["Nosotros abrimos todos los días, *excepto* los lunes.", "We open every day *except/but* Mondays.", "diego:close day:monday", { fits: ["menos", "salvo"], voice: "man" }],
        ["Como de todo, *excepto* cebolla.", "I eat everything *except/but* onions.", "steak tomato cheese no onion", { fits: ["menos", "salvo"] }],
        ["Todos bailan, *excepto* mi papá.", "Everyone is dancing *except/but* my dad.", "ana:dance sofia:dance2 luis:bored | party", { fits: ["menos", "salvo"] }],
      ],
    },
  ],
});

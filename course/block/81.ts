import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "purple",
  title: ["Los verbos: El imperativo", "Verbs: Imperative"],
  intro: [
    "The imperative is for commands and requests.",
    "The subject pronoun is left out: say [Come], eat, and not [Tú come].",
    "To a friend, a command with [no] has another ending: [Come], but [No comas].",
    "You'll find more examples in the express verb lessons and in the lessons on verb endings.",
  ],
  sections: [
    {
      title: ["en: Imperative", "Mood"],
      heading: { say: "en: Imperative mood" },
      skipsHeading: true,
      examples: [
        ["*Lava* los platos, por favor.", "*Wash* the dishes, please.", "ana:point luis:wash+plate | kitchen", { fits: ["lave", "laven"] }],
        ["*Habla* más despacio. Solo llevo dos semanas en México.", "*Speak* more slowly. I've only been in Mexico for two weeks.", "woman:talk mexico tom:afraid", { fits: ["hable", "hablen"] }],
        ["*No comas* eso. Es la comida del gato.", "*Don't eat* that. It's the cat's food.", "sofia:point mateo:eat cat", { fits: ["no coma", "no coman"] }],
        ["*No cantes* todavía. El bebé está dormido.", "*Don't sing* yet. The baby is asleep.", "ana:whisper baby:sleep ramon:sing", { fits: ["no cante", "no canten"] }],
        ["¡Hola! *Pasen*, *pasen*. La cena está casi lista.", "Hi! *Come in*, *come in*. Dinner is almost ready.", "emma:walk tom:walk open-door carmen:come"],
        [
          "*Di*me que tú no cocinaste esto.",
          "*Tell* me that you didn't cook this.",
          "emma:ask pot.black pablo:sad",
          { note: "The command and its pronoun are written as one word. After “no” they are two: No me digas." },
        ],
      ],
    },
  ],
});

import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  title: ["Es, Está", "It's / That's"],
  intro: [
    "Spanish has no word for the *it* in *it's*. For *that's*, too, the verb alone is often enough.",
    "So *it's late* is just [Es tarde]. Don't look for a word to put before it: [Él es tarde] is wrong.",
    "Spanish has two verbs for to be. The verb lessons SER and ESTAR teach them one by one.",
  ],
  sections: [
    {
      title: ["Es / Está", "It's, That's"],
      examples: [
        ["*Es* muy tarde.", "*It's* very late.", "luis:tired clock:12 | night"],
        ["¡*Es* una idea excelente!", "*That's* an excellent idea!", "ana:think>light-bulb emma:clap", { fits: ["esa es", "eso es"] }],
        ["*Es* un regalo para Ana.", "*It's* a gift for Ana.", "sofia:give+gift ana:happy"],
        ["¿El celular de Ana? *Está* en la mesa.", "Ana's phone? *It's* on the table.", "mobile-phone on table"],
      ],
      borrows: [
        "vocab/93/1",
        "verb/59/1",
        "convo/68/11",
        "verb/39/1",
        { sentence: "convo/17/17", fits: ["está"] },
        { sentence: ["convo/28/21", "es", "it's"], fits: ["está"] },
        { sentence: ["convo/1/21", "es", "that's"], fits: ["eso es"] },
        { sentence: "block/14/2", fits: ["está"] },
        "convo/77/23",
      ],
    },
    {
      title: ["No es", "It's not, That's not"],
      examples: [
        ["¡*No es* justo!", "*That's not* fair!", "mateo:angry+cake.small sofia:happy+cake", { fits: ["eso no es"] }],
        ["*No es* difícil.", "*It's not* difficult.", "diego:juggle emma:applaud", { fits: ["no está"] }],
        ["*No es* la maleta de Tom.", "*That's not* Tom's suitcase.", "tom:refuse luggage | airport", { fits: ["esa no es"] }],
        ["*No es* un perro. ¡Es un lobo!", "*It's not* a dog. It's a wolf!", "boy:afraid wolf"],
      ],
      borrows: ["verb/114/1", "convo/58/2", "convo/60/12", "verb/156/1", "convo/40/24"],
    },
    {
      title: ["¿Es? / ¿Está?", "Is it? / Is that?"],
      narration: "In a question, too, the verb stands alone.",
      examples: [
        ["¿*Es* picante?", "*Is it* spicy?", "emma:ask+taco hot-pepper", { fits: ["está"] }],
        ["Tom, ¿*es* tu primera vez en Colombia?", "Tom, *is it* your first time in Colombia?", "woman:ask colombia tom+map"],
        ["¿*Es* el hermano de Luis?", "*Is that* Luis's brother?", "emma:ask ana:like *pablo", { fits: ["ese es", "es ese", "él es"] }],
        ["¿*Está* lejos?", "*Is it* far?", "tourist:ask+map woman:point | street", { fits: ["es", "queda"] }],
      ],
      borrows: ["convo/8/16", "convo/27/13", { sentence: "convo/24/5", fits: ["es", "queda"] }, "convo/7/14"],
    },
    {
      title: ["Es +", "It + to be"],
      narration: "For other tenses, you simply change the verb.",
      skipsHeading: true,
      examples: [
        ["Tranquilo, Luis. *Era* una broma.", "Relax, Luis. *It was* a joke.", "pablo:laugh luis:angry", { fits: ["fue"] }],
        ["*Era* muy temprano y todos dormían.", "*It was* very early, and everyone was asleep.", "man:sleep woman:sleep clock:5 | bedroom morning"],
        ["*Será* una sorpresa.", "*It will be* a surprise.", "ana:whisper gift luis:listen", { fits: ["va a ser"] }],
        ["Vamos en tren. *Será* más divertido.", "Let's go by train. *It will be* more fun.", "emma:happy ana:happy train | station", { fits: ["va a ser"] }],
      ],
    },
  ],
});

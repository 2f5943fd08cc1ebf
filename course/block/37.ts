import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  intro: [
    'Direct or indirect? It is not always easy to tell. An object that needs the word to is usually indirect: "I talk to him."',
    "[Le] can mean to him, to her or to you. [Les] can mean to them or to all of you.",
    "So Spanish often says who it is as well: [Le hablo a Ana]. The pronoun stays, even though Ana is named.",
    "Once everybody knows who is meant, the name can go. The pronoun stays: [Le hablo], I talk to him, and never just [Hablo a él].",
    "Watch how it works in the examples.",
  ],
  sections: [
    {
      title: ["Le", "To him / her / you"],
      examples: [
        [
          "*Le* leo un cuento *a Sofía*. *Le* leo uno cada noche.",
          "I read a story *to Sofía*. I read one *to* *her* every night.",
          "ana:read sofia:lie-down | bedroom night",
          { exercise: { english: "I read a story *to Sofía*. I read one *to her* every night." } },
        ],
        ["*Le* hablo *a mi perro*. *Le* hablo en español.", "I talk *to my dog*. I talk *to him* in Spanish.", "emma!spain dog", { voice: "woman" }],
        ["*Le* expliqué el problema *al mecánico*. *Le* expliqué todo con las manos.", "I explained the problem *to the mechanic*. I explained everything *to him* with my hands.", "emma:shrug car.broken mechanic"],
        ["*Le* escribí *a mi jefa*. *Le* escribí tres veces.", "I wrote *to my boss*. I wrote *to her* three times.", "luis:text 3 e-mail businesswoman"],
      ],
      borrows: [
        ["convo/74/23", "_-le_ ... -le", "her ... her"],
        ["convo/78/26", "le", "him"],
        { sentence: ["convo/57/17", "le", "her"], note: "“A ella” repeats what “le” says, to stress it." },
        { sentence: ["convo/11/14", "le", "him"], note: "“A él” repeats what “le” says, to stress it." },
        ["block/50/3", "le", "her"],
        ["convo/46/14", "le", "to him"],
      ],
    },
    {
      title: ["Les", "To them"],
      examples: [
        [
          "*Les* mandamos fotos *a los abuelos*. *Les* mandamos fotos todos los días.",
          "We send photos *to our grandparents*. We send photos *to* *them* every day.",
          "sofia:photograph arrow-right carmen:love ramon:happy",
          { exercise: { english: "We send photos *to our grandparents*. We send photos *to them* every day." } },
        ],
        ["*Les* canto *a mis vacas*. *Les* canto y dan más leche.", "I sing *to my cows*. I sing *to them*, and they give more milk.", "farmer:sing cow cow | farm"],
        [
          "*Les* servimos café *a los clientes*. *Les* servimos café hasta las once.",
          "We serve coffee *to the customers*. We serve coffee *to them* until eleven.",
          "diego:give+coffee man:take~happy clock:11 | restaurant",
          { voice: "man" },
        ],
        ["*Les* llevo dulces *a mis sobrinos*. *Les* llevo dulces cada domingo.", "I take candy *to my niece and nephew*. I take candy *to them* every Sunday.", "pablo:give+candy mateo:take~happy sofia:happy"],
      ],
      borrows: ["convo/55/3", "convo/37/15", "verb/48/4"],
    },
  ],
});

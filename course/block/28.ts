import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  sections: [
    {
      title: ["Él / Ella", "He / She"],
      heading: { foreign: "Él\nElla" },
      narration: "[Él] means he, and [ella] means she.",
      examples: [
        ["Yo hablo inglés, pero *él* no.", "I speak English, but *he* doesn't.", "emma!usa ramon:shrug!'?'", { voice: "woman" }],
        ["Yo estoy bien, gracias, pero *ella* no.", "I'm fine, thanks, but *she* isn't.", "tom:like emma:sick", { voice: "man" }],
        ["*Él* habla español y *ella* habla inglés.", "*He* speaks Spanish, and *she* speaks English.", "diego!spain emma!usa"],
      ],
      borrows: ["block/22/2", "block/5/10", "block/70/3", "block/71/3", "block/71/9", "vocab/93/7", "verb/1/8", "verb/4/8", "verb/4/7", "block/76/3", "convo/18/13", "block/5/2", "convo/59/6"],
    },
    {
      title: ["(Él / Ella)", "It"],
      heading: { foreign: "(Él)\n(Ella)" },
      narration: "For things, English has the word it. Spanish leaves it out: the verb is enough.",
      skipsHeading: true,
      examples: [
        ["*El avión* no está aquí. Está en Chicago.", "*The plane* isn't here. *It*'s in Chicago.", "tom:wait clock:9 | airport", { exercise: false }],
        ["*El baño* está aquí. Es muy grande.", "*The bathroom* is here. *It*'s very big.", "emma:greet | bathroom", { exercise: false }],
        ["*La casa* es muy grande. Es de Ana.", "*The house* is very big. *It*'s Ana's.", "house.big ana", { exercise: false }],
        ["*La luna* es muy grande. ¡No es queso!", "*The moon* is very big. *It*'s not cheese!", "mouse>cheese full-moon | night", { exercise: false }],
      ],
    },
    {
      title: ["Ellos / Ellas", "They"],
      heading: { foreign: "Ellos\nEllas" },
      narration: "[Ellos] means they. When they are all women, Spanish says [ellas].",
      examples: [
        ["¿Y *los señores*? *Ellos* también hablan inglés.", "And *the gentlemen*? *They* speak English too.", "man.suit!usa man.old.suit!usa"],
        ["*Mis hermanas* están en Chicago. *Ellas* hablan inglés y yo no.", "*My sisters* are in Chicago. *They* speak English, and I don't.", "woman!usa woman!usa man:shrug"],
        ["*Los señores* no entienden. ¡*Ellos* hablan español!", "*The gentlemen* don't understand. *They* speak Spanish!", "emma!usa man.suit!spain man.old.suit!spain"],
        ["Nosotros no entendemos, pero *ellos* sí.", "We don't understand, but *they* do.", "emma:shrug tom:shrug ana:laugh luis:laugh", { fits: ["ellas"], voice: "man" }],
      ],
      borrowedHint: { ellos: "masculine", ellas: "feminine" },
      borrows: [
        "verb/7/14",
        "block/11/5",
        "block/9/6",
        "block/39/14",
        "block/71/12",
        "block/71/6",
        "convo/2/17",
        "verb/16/14",
        "verb/2/3",
        "verb/13/14",
        "verb/19/14",
        "verb/4/14",
        "block/73/12",
        "block/41/10",
        "convo/44/1",
        "verb/1/14",
        "block/39/15",
      ],
    },
  ],
});

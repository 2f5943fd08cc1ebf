import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Yo", "I"],
      narration: "[Yo] means I. The verb alone already says it. Spanish adds [yo] for stress: I, and nobody else.",
      examples: [
        ["*Yo* soy Emma, ¿y tú?", "*I*'m Emma. And you?", "emma:me!'Emma' diego:wave", { voice: "woman" }],
        ["*Yo* no entiendo, ¿y tú?", "*I* don't understand. And you?", "tom:shrug!'?' emma:think", { voice: "man" }],
        ["*Yo* hablo inglés, ¿y usted?", "*I* speak English. And you?", "emma:me!usa man.old.suit:listen", { voice: "woman" }],
        ["*Yo* también necesito ayuda.", "*I* need help too.", "emma:sad car.broken tom:raise-hand", { voice: "man" }],
      ],
      borrows: ["block/12/3", "verb/1/2", "verb/4/3", "block/71/1", "block/5/12", "verb/7/3", "convo/1/26", "vocab/37/8", "block/6/1", "block/84/1"],
    },
    {
      title: ["Nosotros / Nosotras", "We"],
      heading: { foreign: "Nosotros\nNosotras" },
      narration: "[Nosotros] means we. When we are all women, we say [nosotras].",
      examples: [
        ["*Nosotros* no entendemos, ¿y ustedes?", "*We* don't understand. And you?", "emma:shrug!'?' tom:shrug!'?' man:listen woman:think", { fits: ["nosotras"], voice: "man" }],
        ["*Nosotras* hablamos español en casa.", "*We* speak Spanish at home.", "ana!spain sofia!spain | living-room", { fits: ["nosotros"], voice: "woman" }],
        ["*Nosotros* somos Ana y Luis, ¿y ustedes?", "*We*'re Ana and Luis. And you?", "ana:wave!'Ana' luis:wave!'Luis' emma:listen tom:listen", { voice: "man" }],
        ["*Nosotras* somos hermanas, ¿y ustedes?", "*We*'re sisters. And you?", "ana:hug lucia sofia:wave mateo:wave", { voice: "woman" }],
      ],
      borrowedHint: { nosotros: "masculine", nosotras: "feminine" },
      borrows: [
        "block/9/2",
        "block/24/3",
        "verb/1/9",
        "block/71/4",
        "verb/12/6",
        "verb/33/2",
        "verb/4/9",
        "block/6/6",
        "block/28/11",
        "block/70/4",
        "verb/40/5",
        "block/11/8",
        "vocab/92/6",
        "block/71/10",
        "vocab/94/1",
        "verb/83/2",
        "vocab/35/7",
      ],
    },
  ],
});

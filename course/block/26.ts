import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Yo", "I"],
      narration: "[Yo] means I. The verb alone already says it. Spanish adds [yo] for stress: I, and nobody else.",
      examples: [
        ["*Yo* soy Emma, ¿y tú?", "*I*'m Emma. And you?", "emma:me!'Emma' diego", { voice: "woman" }],
        ["*Yo* no rompí el vaso. ¡Fue el gato!", "*I* didn't break the glass. It was the cat!", "mateo:point glass.broken cat"],
        ["Mi esposa cocina y *yo* lavo los platos.", "My wife cooks, and *I* wash the dishes.", "ana:cook luis:wash+plate | kitchen", { voice: "man" }],
        ["Hoy pago *yo*.", "*I*'m paying today.", "emma:pay waiter | restaurant"],
      ],
      borrows: ["vocab/37/8", "block/71/1", "block/35/7", "block/72/1", "block/84/1", "verb/54/3", "block/73/1", "verb/167/2", "verb/100/5", "block/74/2"],
    },
    {
      title: ["Nosotros / Nosotras", "We"],
      sideTitle: { foreign: "Nosotros\nNosotras" },
      narration: "[Nosotros] means we. When we are all women, we say [nosotras].",
      examples: [
        ["Disculpe, *nosotros* somos los siguientes.", "Excuse me, *we*'re next.", "luis:raise-hand ana man.blond | bakery"],
        ["*Nosotras* hablamos español en casa.", "*We* speak Spanish at home.", "ana!spain sofia!spain | living-room", { fits: ["nosotros"], voice: "woman" }],
        ["Ellos quieren jugar y *nosotros* estamos muertos de sueño.", "They want to play, and *we*'re dead tired.", "sofia:jump mateo:jump ana:tired luis:tired | bedroom night"],
        ["*Nosotras* no estamos perdidas. ¡Estamos explorando!", "*We*'re not lost. We're exploring!", "emma:read+map lucia:shrug | forest", { voice: "woman" }],
      ],
      borrows: [
        "vocab/37/9",
        "block/71/4",
        "block/23/5",
        "block/70/4",
        "verb/141/4",
        "vocab/93/6",
        "verb/61/2",
        "verb/47/2",
        "verb/16/10",
        "verb/19/9",
        "block/72/4",
        "block/73/10",
        "convo/12/16",
        "verb/16/9",
        "verb/50/5",
        "block/75/5",
        "verb/95/5",
      ],
    },
  ],
});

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
    },
    {
      title: ["Nosotros / Nosotras", "We"],
      sideTitle: { foreign: "Nosotros\nNosotras" },
      narration: "[Nosotros] means we. When we are all women, we say [nosotras].",
      examples: [
        ["Disculpe, *nosotros* somos los siguientes.", "Excuse me, *we*'re next.", "luis:raise-hand ana man.blond | bakery"],
        ["*Nosotras* hablamos español en casa.", "*We* speak Spanish at home.", "ana!spain sofia!spain | living-room", { voice: "woman" }],
        ["Ellos quieren jugar y *nosotros* estamos muertos de sueño.", "They want to play, and *we*'re dead tired.", "sofia:jump mateo:jump ana:tired luis:tired | bedroom night"],
        ["*Nosotras* no estamos perdidas. ¡Estamos explorando!", "*We*'re not lost. We're exploring!", "emma:read+map lucia:shrug | forest", { voice: "woman" }],
      ],
    },
  ],
});

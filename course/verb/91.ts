import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Desde aquí puedo *oler* el pan.", "I can *smell* the bread from here.", "luis:smell+bread | bakery"],
    ["*Estas flores huelen* a chocolate.", "*These flowers smell* like chocolate.", "sofia:smell+flower chocolate-bar | garden"],
    ["*Mi mamá olió* el humo antes que nosotros.", "*My mom smelled* the smoke before we did.", "ana:smell+cloud luis:read | living-room"],
    ["*El perro olía* todas las maletas del aeropuerto.", "*The dog was smelling* every suitcase in the airport.", "3 luggage dog:walk police | airport"],
    ["Si comes ajo, yo lo *oleré* hasta mañana.", "If you eat garlic, *I will smell* it until tomorrow.", "ana:refuse~disgust luis:eat+garlic | kitchen", { voice: "woman" }],
    ["Sin ese resfriado, *usted olería* mis calcetines.", "Without that cold, *you would smell* my socks.", "ramon:laugh+sock valeria:sneeze | clinic"],
  ],
  puzzle: "emma:smell+flower sofia:smell+flower | garden sunny",
});

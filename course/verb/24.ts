import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["No puedes *acusar* al perro sin pruebas.", "You can't *accuse* the dog without proof.", "ana:accuse dog"],
    ["¿*Usted* me *está acusando* de robar un limón?", "*Are you accusing* me of stealing a lemon? (formal)", "man:accuse woman+lemon | market", { voice: "woman" }],
    ["Ayer *la vecina* me *acusó* de robarle las flores.", "Yesterday *the neighbor accused* me of stealing her flowers.", "woman:accuse man+bouquet | garden", { voice: "man" }],
    ["*Mi hermano* me *acusaba* de hacer trampa mientras escondía una carta.", "*My brother was accusing* me of cheating while he was hiding a card.", "boy:accuse+joker girl:angry", { voice: "woman" }],
    ["Cuando vean el plato vacío, *mis hermanas* me *acusarán* a mí.", "When they see the empty plate, *my sisters will accuse* me.", "girl:accuse girl:accuse boy:shy plate", { voice: "man" }],
    ["Aunque faltara dinero, *nosotros* nunca te *acusaríamos* a ti.", "Even if money were missing, *we would* never *accuse* you.", "ana luis:hug pablo no money"],
  ],
  puzzle: "mateo:accuse cat | kitchen",
});

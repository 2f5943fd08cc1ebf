import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿De verdad vas a *necesitar* siete pares de zapatos para un fin de semana?", "Are you really going *to need* seven pairs of shoes for one weekend?", "luis:shrug ana:need 4 high-heeled-shoe | bedroom"],
    ["¿*Ustedes necesitan* tres maletas para dos días?", "*Do you need* three suitcases for two days?", "taxi-driver:surprise 3 luggage ana:laugh luis:shy | street"],
    ["*El taxista necesitó* ayuda con nuestras maletas.", "*The taxi driver needed* help with our suitcases.", "taxi-driver:carry+luggage luis:carry+luggage taxi | street"],
    ["*Yo* solo *necesitaba* un cepillo de dientes, y lo olvidé.", "*I* only *needed* a toothbrush, and I forgot it.", "luis:headache>toothbrush | hotel"],
    ["*Ana necesitará* otra maleta para los regalos.", "*Ana will need* another suitcase for the gifts.", "ana+gift luggage 3 wrapped-gift | hotel"],
    ["Para cargar todo esto, *necesitaría* un burro.", "To carry all this, *I would need* a donkey.", "luis:tired donkey 3 luggage | street"],
  ],
  puzzle: "ana:happy luis:carry+luggage | hotel",
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mateo no quiere *vestirse* para la boda de su tía.", "Mateo doesn't want *to get dressed* for his aunt's wedding.", "luis.suit:dress mateo:refuse | bedroom"],
    ["*Tú te vistes* despacio, pero el taxi ya llegó.", "*You're getting dressed* slowly, but the taxi is here.", "ana:late luis:dress taxi"],
    ["*Me vestí* tan rápido que tengo dos zapatos diferentes.", "*I got dressed* so fast that I'm wearing two different shoes.", "pablo:surprise running-shoe mans-shoe | bedroom"],
    ["Nosotras ya estábamos listas, y *ellos se vestían* en el taxi.", "We were all ready, and *they were getting dressed* in the taxi.", "luis:dress mateo:dress taxi", { voice: "woman" }],
    ["La próxima vez *nos vestiremos* la noche anterior.", "Next time *we'll get dressed* the night before.", "luis.suit:sleep mateo:sleep | bedroom night"],
    ["*Mateo se vestiría* de dinosaurio para todas las bodas.", "*Mateo would get dressed* up as a dinosaur for every wedding.", "mateo:happy>t-rex bride:laugh groom:surprise"],
  ],
  puzzle: "sofia:dress mateo:dress | bedroom",
});

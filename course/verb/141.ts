import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["*Yo admiro* a los bomberos.", "*I admire* firefighters.", "mateo:like firefighter"],
    ["¿*Tú prefieres* el té o el café?", "*Do you prefer* tea or coffee?", "tea red-question-mark coffee"],
    ["*El casco* te *protege* la cabeza.", "*The helmet protects* your head.", "boy+helmet"],
    ["*Nosotros tocamos* la guitarra todos los viernes.", "*We play* the guitar every Friday.", "luis+guitar pablo+guitar | park"],
    ["¿*Ustedes recargan* las pilas?", "*Do you recharge* the batteries?", "ana:ask battery battery sofia"],
    ["*Mis padres esperan* una respuesta mañana.", "*My parents expect* an answer tomorrow.", "ana luis:think>envelope | tomorrow"],
  ],
});

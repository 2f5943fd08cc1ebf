import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Es casi imposible *atrapar* una gallina.", "It's almost impossible *to catch* a hen.", "pablo:run chicken:run sofia:carry+chicken | farm"],
    ["¡Abre la puerta! *Atrapo* esta gallina y entro.", "Open the door! *I'm catching* this hen, and then I'm coming in.", "pablo:run chicken door | farm", { voice: "man" }],
    ["*Mi abuela atrapó* la gallina en diez segundos.", "*My grandma caught* the hen in ten seconds.", "carmen:proud+chicken pablo:surprise | farm"],
    ["Mientras *atrapábamos* una gallina, las otras entraron a la cocina.", "While *we were catching* one hen, the others went into the kitchen.", "3 chicken ana:surprise | kitchen"],
    ["Si tiene hambre, *la gallina* te *atrapará* a ti.", "If it's hungry, *the hen will catch* you.", "chicken.big:run pablo:run | farm"],
    ["Con un poco de maíz, *yo atraparía* hasta un avestruz.", "With a little corn, *I would* even *catch* an ostrich.", "carmen+corn ostrich | farm"],
  ],
  puzzle: "carmen:laugh chicken pablo:run | farm",
});

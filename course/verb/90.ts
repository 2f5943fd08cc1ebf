import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El bebé no quiere *dormir*, y son las tres de la mañana.", "The baby doesn't want *to sleep*, and it's three in the morning.", "luis:sleep baby clock:3 | bedroom night"],
    ["¡Silencio! *Papá está durmiendo* en la cuna.", "Quiet! *Dad is sleeping* in the crib.", "baby luis:sleep | bedroom night"],
    ["*Las abuelas durmieron* toda la noche, con tapones en los oídos.", "*The grandmas slept* all night, with earplugs in.", "carmen:sleep grandma:sleep | bedroom night"],
    ["Antes del bebé, *mi hermano dormía* hasta las diez.", "Before the baby, *my brother used to sleep* until ten.", "luis:sleep clock:10 | bedroom past"],
    ["*Dormirás* cuando el bebé vaya a la universidad.", "*You'll sleep* when the baby goes to college. (informal)", "grandma:laugh luis:tired+baby | kitchen"],
    ["Hoy *yo dormiría* hasta en el piso.", "Today *I would* even *sleep* on the floor.", "luis:tired pillow blanket | hallway"],
  ],
  puzzle: "baby luis:sleep dog:sleep | bedroom",
});

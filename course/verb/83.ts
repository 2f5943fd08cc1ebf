import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["La doctora me dijo que tengo que *descansar*.", "The doctor told me that I have *to rest*.", "valeria:talk carmen:rest | living-room", { voice: "woman" }],
    ["*Nosotras descansamos*, y los hombres cocinan.", "*We're resting*, and the men are cooking.", "carmen:rest ana:rest luis:cook | kitchen", { voice: "woman" }],
    ["*La abuela descansó* diez minutos en todo el año.", "*Grandma rested* ten minutes all year.", "carmen:rest span:10 | living-room"],
    ["*Yo descansaba* cuando olí el humo.", "*I was resting* when I smelled the smoke.", "carmen:rest pot.burning | living-room", { voice: "woman" }],
    ["*Los cocineros descansarán* después de lavar las ollas.", "*The cooks will rest* after washing the pots.", "luis:wash pablo:wash pot | kitchen"],
    ["En un hotel *descansarías* mejor.", "In a hotel, *you would rest* better. (informal)", "ana:talk carmen>hotel | kitchen"],
  ],
  puzzle: "carmen:rest ana:rest cat:sleep | beach sunny",
});

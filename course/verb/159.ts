import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Con este tráfico, *yo* me *voy a afeitar* en el carro.", "In this traffic, *I'm going to shave* in the car.", "man:shave | car-inside", { voice: "man" }],
    ["¿*Vas a arreglar* este espejo algún día?", "*Are you going to fix* this mirror someday?", "luis:fix rear-view-mirror ana:ask | car-inside"],
    [
      "*La abuela va a tomar* café con otro chofer.",
      "*Grandma is going to drink* coffee with another driver.",
      "carmen:drink+coffee taxi-driver:drink+coffee | road",
      { note: "*Tomar* is “to take”. In much of Latin America it is also the usual word for “to drink”." },
    ],
    ["No *vamos a discutir* esto otra vez.", "*We're not going to argue* about this again.", "ana:argue luis:argue | car-inside"],
    ["*Ustedes* nunca *van a avanzar* con ese burro delante.", "*You're* never *going to move forward* with that donkey in front of you.", "donkey automobile bus | road"],
    ["Durante la noche, *los policías van a aclarar* de quién es el burro.", "During the night, *the police are going to clarify* whose donkey it is.", "police:write donkey police:ask | road night"],
  ],
});

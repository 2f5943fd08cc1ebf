import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Al aprender a patinar, es normal *caerse*.", "When you're learning to skate, it's normal *to fall*.", "girl:skate boy:skate man:fall | park"],
    ["¡Agarra la escalera, que *tu papá se cae*!", "Grab the ladder, *your dad is falling*!", "luis:fall ladder ana:shout"],
    ["*Mateo y su papá se cayeron* al lago con ropa y todo.", "*Mateo and his dad fell* into the lake, clothes and all.", "luis:fall mateo:fall | lake"],
    ["Al principio, *Sofía* siempre *se caía* de la bicicleta.", "At first, *Sofía was* always *falling* off her bike.", "sofia:fall bicycle | park"],
    ["Si subo más alto, *me caeré*.", "If I climb any higher, *I will fall*.", "mateo~afraid:climb tree"],
    ["Con esos tacones, *tú te caerías* antes de llegar a la esquina.", "In those heels, *you would fall* before reaching the corner. (informal)", "lucia+high-heels ana:fall"],
  ],
  puzzle: "sofia:laugh mateo:fall | snow",
});

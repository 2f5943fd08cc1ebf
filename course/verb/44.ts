import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Al aprender a patinar, es normal *caerse*.", "When you're learning to skate, it's normal *to fall*.", "girl:skate boy:skate man:fall | park"],
    ["¡Mira! *Pablo se cae* con mucha elegancia.", "Look! *Pablo is falling* very elegantly.", "pablo:fall ana:point | park"],
    ["Nosotras patinamos bien, pero *ellos se cayeron* diez veces durante la clase.", "We skated well, but *they fell* ten times during the class.", "lucia:skate pablo:fall luis:fall | park", { voice: "woman" }],
    ["De niña, *Lucía* siempre *se caía* de los árboles.", "As a girl, *Lucía was* always *falling* out of trees.", "girl:fall tree | park past"],
    ["No me sueltes, porque *me caeré*.", "Don't let go of me, because *I'll fall*.", "pablo:afraid lucia:skate | park", { voice: "man" }],
    ["Sin mí, *tú te caerías* cada dos minutos.", "Without me, *you would fall* every two minutes. (informal)", "lucia:laugh pablo:fall span:2 | park", { voice: "woman" }],
  ],
  puzzle: "sofia:laugh mateo:fall | snow",
});

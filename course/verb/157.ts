import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["_Ojalá_ *que yo empiece* la dieta algún día.", "_I hope_ *that I start* my diet someday.", "luis:eat+cake>green-salad | park"],
    ["_Ojalá_ *que* no *descubras* quién se comió el postre.", "_I hope_ *you don't discover* who ate the dessert. (informal)", "luis:search plate ana:shy | park"],
    [
      "_Ojalá_ *que* no *llueva* durante el pícnic.",
      "_I hope_ *it doesn't rain* during the picnic.",
      "luis:look cloud-with-rain basket | park cloudy",
      { note: "Only the weather can rain, so *llover* has just the forms of the third person." },
    ],
    ["_Ojalá_ *que almorcemos* antes que las hormigas.", "_I hope_ *we have lunch* before the ants do.", "luis:eat+sandwich 3 ant | park", { voice: "man" }],
    ["_Ojalá_ *que ustedes reciban* mi mensaje antes de salir.", "_I hope_ *you receive* my message before leaving.", "luis:text pablo:text lucia:leave | park"],
    ["_Ojalá_ *que las hormigas* no *huyan* con el pastel.", "_I hope_ *the ants don't flee* with the cake.", "ana:run cake on ant:run | park"],
  ],
});

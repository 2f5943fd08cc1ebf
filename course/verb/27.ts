import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Ya terminaron? Voy a *pedir* la cuenta.", "Are you done? I'm going *to ask* for the check.", "man:call-over>money waiter | restaurant"],
    ["Cada vez que vamos al parque, *los niños piden* helado.", "Every time we go to the park, *the children ask* for ice cream.", "sofia:ask>ice-cream mateo:ask>ice-cream ana | park"],
    ["Ayer *un turista* me *pidió* ayuda en el metro.", "Yesterday *a tourist asked* me for help on the subway.", "tom:ask+map woman | station"],
    ["Mientras *yo pedía* la cuenta, Diego nos trajo otro postre.", "While *I was asking* for the check, Diego brought us another dessert.", "diego:give+cake woman:surprised man | cafe", { voice: "woman" }],
    ["Cuando venga el mesero, *yo pediré* más pan.", "When the waiter comes, *I will ask* for more bread.", "man:think>bread | restaurant", { voice: "man" }],
    ["Si tuvieras tres deseos, ¿qué *pedirías*?", "If you had three wishes, what *would you ask* for? (informal)", "genie.big girl:think"],
  ],
  puzzle: "mateo:ask>dog ana luis | home",
});

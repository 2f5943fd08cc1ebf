import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Y", "And"],
      narration: "The word [y] means and.",
      examples: [
        ["Carmen *y* Ramón son mis abuelos.", "Carmen *and* Ramón are my grandparents.", "sofia:point *carmen *ramon"],
        ["Ella canta *y* él toca la guitarra.", "She sings *and* he plays the guitar.", "carmen:sing ramon:guitar"],
        ["Quiero dos tacos *y* un jugo de naranja.", "I'd like two tacos *and* an orange juice.", "2 taco orange-juice"],
        ["Trabajo en casa los lunes *y* los miércoles.", "I work from home on Mondays *and* Wednesdays.", "luis:work often:2 | home"],
        ["Me levanto a las seis *y* salgo a correr.", "I get up at six *and* go for a run.", "clock:6 emma:run | park morning"],
      ],
    },
    {
      title: ["O", "Or"],
      narration: "[O] means or.",
      examples: [
        ["¿Quieres café *o* té?", "Do you want coffee *or* tea?", "coffee red-question-mark tea"],
        ["¿Paga en efectivo *o* con tarjeta?", "Are you paying in cash *or* by card?", "money red-question-mark credit-card"],
        ["¿Para comer aquí *o* para llevar?", "For here *or* to go?", "fork-and-knife-with-plate red-question-mark takeout-box"],
        ["¿Qué hacemos hoy? ¿Playa *o* cine?", "What shall we do today? The beach *or* the movies?", "beach red-question-mark cinema"],
      ],
    },
    {
      title: ["También", "Also / Too / As well"],
      narration: "[También] means also, too or as well.",
      examples: [
        ["Mi hermana *también* habla inglés.", "My sister *also* speaks English.", "ana:talk!'Hello!' lucia:talk!'Hello!'", { voice: "woman" }],
        ["En la farmacia *también* venden helados.", "They *also* sell ice cream at the pharmacy.", "pharmacist+ice-cream | pharmacy"],
        ["Yo *también* tengo hambre.", "I'm hungry *too*. (I also have hunger.)", "luis:belly>hamburger emma:belly>hamburger"],
        ["¿Tu esposo es maestro *también*?", "Is your husband *also* a teacher?", "teacher man:teach"],
      ],
    },
  ],
});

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
      borrows: ["verb/43/3", "convo/25/5", "convo/24/15", "verb/37/1", "convo/1/18", "verb/89/3", "convo/39/18", "verb/52/3", "convo/18/2", "block/14/6", "verb/20/1", "verb/45/3", "verb/108/4"],
    },
    {
      title: ["O", "Or"],
      narration: "[O] means or.",
      examples: [
        ["¿Quieres café *o* té?", "Do you want coffee *or* tea?", "coffee red-question-mark tea"],
        ["¿Paga en efectivo *o* con tarjeta?", "Are you paying in cash *or* with a card?", "money red-question-mark credit-card"],
        ["¿Para comer aquí *o* para llevar?", "For here *or* to go?", "fork-and-knife-with-plate red-question-mark takeout-box"],
        ["¿Qué hacemos hoy? ¿Playa *o* cine?", "What should we do today? The beach *or* the movies?", "beach red-question-mark cinema"],
      ],
      borrows: ["vocab/89/10", "vocab/35/8", "convo/18/5", "verb/10/10", "convo/8/15", "verb/114/2", "convo/21/9", "convo/33/1", "convo/51/9"],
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
      borrows: ["verb/95/3", "verb/88/6", "convo/14/7", "verb/163/2", "convo/32/13", "convo/51/19", "verb/52/6", "verb/116/6"],
    },
  ],
});

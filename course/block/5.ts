import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Y", "And"],
      narration: "The word [y] means and. Before the sound [i] it becomes [e]: [español e inglés].",
      examples: [
        ["Carmen *y* Ramón son mis abuelos.", "Carmen *and* Ramón are my grandparents.", "sofia:point *carmen *ramon"],
        ["Ella canta *y* él toca la guitarra.", "She sings *and* he plays the guitar.", "carmen:sing ramon:guitar"],
        ["Quiero dos tacos *y* un jugo de naranja.", "I'd like two tacos *and* an orange juice.", "2 taco orange-juice"],
        ["Trabajo en casa los lunes *y* los miércoles.", "I work from home on Mondays *and* Wednesdays.", "luis:work often:2 | home"],
        ["Me levanto a las seis *y* salgo a correr.", "I get up at six *and* go for a run.", "clock:6 emma:run | park morning"],
      ],
      borrows: ["convo/3/9", "convo/20/19", "convo/46/10", "convo/15/2", "convo/1/18", "block/14/1", "vocab/36/11", "verb/7/8", "verb/90/1", "block/14/4", "convo/2/4", "block/14/5", "convo/26/16"],
    },
    {
      title: ["O", "Or"],
      narration: "[O] means or. Before the sound [o] it becomes [u]: [siete u ocho].",
      examples: [
        ["¿Ustedes quieren café *o* té?", "Do you want coffee *or* tea?", "coffee red-question-mark tea"],
        ["¿Paga en efectivo *o* con tarjeta?", "Are you paying in cash *or* with a card?", "money red-question-mark credit-card"],
        ["¿Para comer aquí *o* para llevar?", "For here *or* to go?", "fork-and-knife-with-plate red-question-mark takeout-box"],
        ["¿Qué hacemos hoy? ¿Playa *o* cine?", "What should we do today? The beach *or* the movies?", "beach red-question-mark cinema"],
      ],
      borrows: ["convo/20/24", "verb/10/10", "vocab/89/10", "verb/114/2", "convo/8/15", "convo/21/9", "convo/29/7", "verb/141/2", "convo/5/9"],
    },
    {
      title: ["También", "Also / Too / As well"],
      narration: "[También] means also, too or as well.",
      examples: [
        ["Ella *también* habla inglés.", "She *also* speaks English.", "ana:talk!'Hello!' *lucia:talk!'Hello!'"],
        ["En la farmacia *también* venden helados.", "They *also* sell ice cream at the pharmacy.", "pharmacist+ice-cream | pharmacy"],
        ["Yo *también* tengo hambre.", "I'm hungry *too*. (I also have hunger.)", "luis:belly>hamburger emma:belly>hamburger"],
        ["¿Ustedes hablan español *también*?", "Do you *also* speak Spanish?", "tom:ask!spain ana:wave luis:think | street"],
      ],
      borrows: ["convo/50/5", "convo/73/15", "convo/35/19", "convo/15/16", "convo/51/19", "convo/32/13", "convo/14/7", "convo/21/14"],
    },
  ],
});

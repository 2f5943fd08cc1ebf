import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "indigo",
  sections: [
    {
      title: ["Alguna vez", "Ever (at least once)"],
      examples: [
        ["¿*Alguna vez* has comido chocolate con chile?", "Have you *ever* (at least once) eaten chocolate with chili?", "diego:ask chocolate chili emma:surprised"],
        ["¿*Alguna vez* has visto a un maestro en pijama?", "Have you *ever* (at least once) seen a teacher in pajamas?", "sofia:ask mateo:think>teacher"],
        ["¿Te has perdido *alguna vez* en tu propia ciudad?", "Have you *ever* gotten lost in your own city?", "pablo:ask luis+map | street"],
      ],
    },
    {
      title: ["Sin embargo", "However"],
      examples: [
        ["El examen fue muy difícil. *Sin embargo*, todos aprobaron.", "The test was very hard. *However*, everybody passed.", "teacher:surprised girl:win boy:win | classroom", { fits: ["no obstante", "aun así"] }],
        ["Tiene tres relojes. *Sin embargo*, siempre llega tarde.", "He has three watches. *However*, he's always late.", "man:run watch watch watch", { fits: ["no obstante", "aun así"] }],
        ["Mi gato tiene una cama muy cara. *Sin embargo*, duerme en la caja.", "My cat has a very expensive bed. *However*, he sleeps in the box.", "cat:sleep on box bed.expensive", { fits: ["no obstante", "aun así"] }],
      ],
    },
    {
      title: ["Por supuesto", "Of course"],
      examples: [
        ["*Por supuesto* que bailo contigo, pero no sé bailar.", "*Of course* I'll dance with you, but I don't know how.", "pablo:dance emma:afraid | party", { fits: ["claro", "desde luego"] }],
        ["Sí, *por supuesto*. Te ayudo con las bolsas.", "Yes, *of course*. I'll help you with the bags.", "luis:carry+shopping-bags carmen:thank", { fits: ["claro", "claro que sí", "cómo no", "desde luego"] }],
        [
          "*Por supuesto*, señor. Le traigo la cuenta ahora mismo.",
          "*Of course*, sir. I'll bring you the check right away.",
          "waitress ramon:sit | restaurant",
          { fits: ["claro", "claro que sí", "cómo no", "desde luego"] },
        ],
      ],
      borrows: [
        { sentence: "convo/17/7", fits: ["claro", "claro que sí", "cómo no", "desde luego"] },
        { sentence: "convo/25/19", fits: ["claro", "claro que sí", "cómo no", "desde luego"] },
        { sentence: "convo/26/9", fits: ["claro", "claro que sí", "cómo no", "desde luego"] },
        { sentence: "convo/8/16", fits: ["claro", "desde luego"] },
        { sentence: "convo/18/17", fits: ["claro", "desde luego"] },
      ],
    },
    {
      title: ["Más", "Else"],
      examples: [
        ["¿Necesitas algo *más* del supermercado?", "Do you need anything *else* from the supermarket?", "luis:phone+shopping-bags | supermarket"],
        ["No hay nada *más* en el refrigerador, solo hielo.", "There's nothing *else* in the refrigerator, just ice.", "pablo:sad refrigerator ice"],
        ["Tengo que contarte algo *más*: el perro se comió tu boleto.", "I have to tell you something *else*: the dog ate your ticket.", "mateo:whisper dog+ticket luis:surprised"],
      ],
      borrows: ["convo/19/11", "convo/50/7", "convo/51/11", "convo/9/7"],
    },
    {
      title: ["Listo(s) / Lista(s)", "Ready"],
      heading: { foreign: "Listo\nLista" },
      examples: [
        ["El pastel todavía no está *listo*.", "The cake isn't *ready* yet.", "mateo:wait oven carmen:laugh | kitchen", { fits: ["preparado"] }],
        ["¿Están *listos*? El taxi llegó hace diez minutos.", "Are you *ready*? The taxi got here ten minutes ago.", "luis:ask taxi clock", { fits: ["preparados", "listas", "preparadas"] }],
        ["Los niños están *listos*, pero papá busca sus lentes.", "The children are *ready*, but Dad is looking for his glasses.", "sofia+backpack mateo+backpack luis:search", { fits: ["preparados"] }],
      ],
      borrows: [
        { sentence: ["verb/3/2", "lista", "ready"], fits: ["preparada"] },
        { sentence: ["verb/1/8", "lista", "ready"], fits: ["preparada"] },
        { sentence: "convo/50/13", fits: ["preparados"] },
        { sentence: "block/84/14", fits: ["preparados"] },
      ],
    },
  ],
});

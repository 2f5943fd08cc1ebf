import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  title: ["Los artículos indefinidos", "Indefinite articles"],
  teachesGender: true,
  sections: [
    {
      title: ["Un", "A / An (masculine)"],
      narration: "[Un] means a or an, before a masculine noun.",
      examples: [
        ["*Un* taxi", "*A* taxi", "taxi"],
        ["*Un* helado", "*An* ice cream", "ice-cream"],
        ["*Un* boleto", "*A* ticket", "ticket"],
        ["Mateo quiere *un* gato.", "Mateo wants *a* cat.", "mateo:think>cat"],
      ],
      borrowedHint: "masculine",
      borrows: ["vocab/38/6", "block/10/4", "convo/28/5", "block/22/1", "block/64/9", "block/65/8", "block/9/8", "convo/40/21", "vocab/40/6", "convo/27/1", "vocab/93/10", "vocab/40/11", "vocab/91/5", "block/5/3"],
    },
    {
      title: ["Una", "A / An (feminine)"],
      narration: "[Una] means a or an, before a feminine noun.",
      examples: [
        ["*Una* silla", "*A* chair", "chair"],
        ["*Una* naranja", "*An* orange", "tangerine"],
        ["*Una* mochila", "*A* backpack", "backpack"],
        ["¿Me trae *una* cuchara, por favor?", "Could you bring me *a* spoon, please?", "luis:raise-hand!spoon waiter | restaurant"],
      ],
      borrowedHint: "feminine",
      borrows: ["vocab/39/8", "block/35/10", "block/11/2", "vocab/88/12", "convo/35/5", "convo/3/18", "vocab/92/4", "verb/7/2", "block/65/2", "verb/86/2", "block/19/4", "convo/5/17", "convo/29/17"],
    },
    {
      title: ["Unos", "Some (masculine)"],
      narration: "[Unos] means some, before masculine nouns.\n[Unas] means some, before feminine nouns.",
      examples: [
        ["*Unos* globos", "*Some* balloons", "balloon balloon balloon", { fits: ["algunos"] }],
        ["*Unos* amigos", "*Some* friends", "emma:hug diego pablo:dance | party", { fits: ["algunos"] }],
      ],
      borrowedHint: "masculine",
      borrows: [
        { sentence: "vocab/94/11", fits: ["algunos"] },
        { sentence: "convo/45/1", fits: ["algunos"] },
        { sentence: "convo/43/20", fits: ["algunos"] },
      ],
    },
    {
      title: ["Unas", "Some (feminine)"],
      examples: [
        ["*Unas* galletas", "*Some* cookies", "cookie cookie cookie", { fits: ["algunas"] }],
        ["*Unas* frutas", "*Some* fruit(s)", "apple pineapple grapes", { fits: ["algunas"] }],
      ],
    },
  ],
});

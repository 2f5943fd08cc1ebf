import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  title: ["Los artículos indefinidos", "Indefinite articles"],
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
      loanHint: "masculine",
      borrows: ["verb/42/2", "block/64/1", "verb/167/6", "convo/28/8", "convo/40/21", "verb/68/2", "block/5/3", "convo/42/30", "verb/28/1", "verb/55/1", "verb/97/6", "verb/74/4", "convo/30/8", "verb/162/1"],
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
      loanHint: "feminine",
      borrows: ["convo/20/15", "vocab/94/6", "block/4/1", "verb/6/6", "verb/7/2", "convo/5/17", "verb/160/1", "block/82/3", "convo/38/9", "convo/42/13", "convo/70/29", "convo/59/18", "block/65/15"],
    },
    {
      title: ["Unos", "Some (masculine)"],
      narration: "[Unos] means some, before masculine nouns.\n[Unas] means some, before feminine nouns.",
      examples: [
        ["*Unos* globos", "*Some* balloons", "balloon balloon balloon", { fits: ["algunos"] }],
        ["*Unos* amigos", "*Some* friends", "emma:hug diego pablo | party", { fits: ["algunos"] }],
      ],
      loanHint: "masculine",
      borrows: [
        { loan: "vocab/94/11", fits: ["algunos"] },
        { loan: "convo/45/1", fits: ["algunos"] },
        { loan: "convo/43/20", fits: ["algunos"] },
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

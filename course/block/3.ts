import { grammarLesson } from "../forms.ts";

export default grammarLesson({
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
    },
    {
      title: ["Unos", "Some (masculine)"],
      narration: "[Unos] means some, before masculine nouns.\n[Unas] means some, before feminine nouns.",
      examples: [
        ["*Unos* globos", "*Some* balloons", "balloon balloon balloon"],
        ["*Unos* amigos", "*Some* friends", "emma:hug diego pablo | party"],
      ],
    },
    {
      title: ["Unas", "Some (feminine)"],
      examples: [
        ["*Unas* galletas", "*Some* cookies", "cookie cookie cookie"],
        ["*Unas* frutas", "*Some* fruit(s)", "apple pineapple grapes"],
      ],
    },
  ],
});

import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  intro: [
    "A possessive pronoun stands for a thing and its owner together: instead of [mi carro], my car, you say [el mío], mine.",
    "They are easy to understand, but there are many forms: [el mío], [la mía], [los míos], [las mías].",
    "It looks harder than it is. The ending follows the thing that is owned, as with adjectives.",
    "After [es] and [son] you mostly leave the article out: [Es mío], it's mine.",
  ],
  sections: [
    {
      title: ["El mío +", "Mine"],
      sideTitle: { foreign: "El mío\nLa mía\nLos míos\nLas mías" },
      examples: [
        ["Tu café está caliente. *El mío* está frío.", "Your coffee is hot. *Mine* is cold.", "coffee.hot man:cold+coffee"],
        ["Tu maleta es pequeña. *La mía* no cierra.", "Your suitcase is small. *Mine* won't close.", "luggage.small woman:pack"],
        ["Ese paraguas *es mío*.", "That umbrella *is mine*.", "man:point woman+closed-umbrella", { exercise: { foreign: "Ese paraguas _es_ *mío*." } }],
        ["Estos zapatos *son míos*.", "These shoes *are mine*.", "pablo:point 2 shoe", { exercise: { foreign: "Estos zapatos _son_ *míos*." } }],
      ],
    },
    {
      title: ["El tuyo +", "Yours (informal)"],
      sideTitle: { foreign: "El tuyo\nLa tuya\nLos tuyos\nLas tuyas", english: "Yours" },
      examples: [
        ["Mi teléfono no funciona. ¿Me prestas *el tuyo*?", "My phone isn't working. Can I borrow *yours*?", "emma:sad mobile-phone.broken ana+mobile-phone", { hint: "Informal" }],
        ["Mi bicicleta es vieja. *La tuya* es nueva.", "My bike is old. *Yours* is new.", "bicycle.dirty *bicycle", { hint: "Informal" }],
        ["¿*Son tuyos* estos guantes?", "*Are* these gloves *yours*?", "girl:give+gloves boy", { hint: "Informal", exercise: { foreign: "¿_Son_ *tuyos* estos guantes?" } }],
        ["El último pedazo de pizza *es tuyo*.", "The last slice of pizza *is yours*.", "luis:give+pizza mateo:happy", { hint: "Informal", exercise: { foreign: "El último pedazo de pizza _es_ *tuyo*." } }],
      ],
    },
    {
      title: ["El nuestro +", "Ours"],
      sideTitle: { foreign: "El nuestro\nLa nuestra\nLos nuestros\nLas nuestras" },
      examples: [
        ["Tu perro duerme de noche. *El nuestro* canta.", "Your dog sleeps at night. *Ours* sings.", "dog:sleep dog!musical-notes | night"],
        ["La mesa junto a la ventana *es nuestra*.", "The table by the window *is ours*.", "ana:point luis table window", { exercise: { foreign: "La mesa junto a la ventana _es_ *nuestra*." } }],
        ["¡Por fin la casa *es nuestra*!", "At last the house *is ours*!", "woman:jump man:jump house", { exercise: { foreign: "¡Por fin la casa _es_ *nuestra*!" } }],
        ["Las maletas verdes *son nuestras*.", "The green suitcases *are ours*.", "ana:point 2 luggage.green | airport", { exercise: { foreign: "Las maletas verdes _son_ *nuestras*." } }],
      ],
    },
    {
      title: ["El suyo +", "Varies"],
      sideTitle: { foreign: "El suyo\nLa suya\nLos suyos\nLas suyas", english: "His / Hers / Yours / Theirs" },
      examples: [
        ["Las llaves *son suyas*.", "The keys *are his*. (owner unspecified)", "key arrow-right man", { exercise: { foreign: "Las llaves _son_ *suyas*." } }],
        ["¿*Son suyas* estas botas?", "*Are* these boots *hers*? (owner unspecified)", "man:ask+boots woman", { exercise: { foreign: "¿_Son_ *suyas* estas botas?" } }],
        ["La idea *es suya*.", "The idea *is hers*. (owner unspecified)", "man:point ana:think>light-bulb", { exercise: { foreign: "La idea _es_ *suya*." } }],
        ["El gato gris *es suyo*.", "The gray cat *is theirs*. (owner unspecified)", "ramon carmen cat.gray", { exercise: { foreign: "El gato gris _es_ *suyo*." } }],
      ],
    },
  ],
});

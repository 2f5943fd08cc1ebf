import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "A possessive pronoun stands for a thing and its owner together: instead of [mi carro], my car, you say [el mío], mine.",
    "They are easy to understand, but there are many forms: [el mío], [la mía], [los míos], [las mías].",
    "It looks harder than it is. The ending follows the thing that is owned, as with adjectives.",
    "After [es] and [son] you mostly leave the article out: [Es mío], it's mine. Don't say [Es mi]: [mi] needs a noun after it.",
  ],
  sections: [
    {
      title: ["El mío +", "Mine"],
      heading: { foreign: "El mío\nLa mía\nLos míos\nLas mías" },
      examples: [
        ["El café de Ana está caliente. *El mío* está frío.", "Ana's coffee is hot. *Mine* is cold.", "ana:happy coffee.hot luis:cold+coffee"],
        ["La maleta de Tom es pequeña. *La mía* no cierra.", "Tom's suitcase is small. *Mine* won't close.", "tom:wave luggage.small emma:pack"],
        ["Este paraguas *es mío*.", "This umbrella *is mine*.", "man:point woman+closed-umbrella", { fits: ["el mío"], exercise: { foreign: "Este paraguas _es_ *mío*." } }],
        ["Estos zapatos *son míos*.", "These shoes *are mine*.", "pablo:point 2 shoe", { fits: ["los míos"], exercise: { foreign: "Estos zapatos _son_ *míos*." } }],
      ],
    },
    {
      title: ["El tuyo +", "Yours (informal)"],
      heading: { foreign: "El tuyo\nLa tuya\nLos tuyos\nLas tuyas", english: "Yours" },
      examples: [
        ["Mi celular no funciona, pero *el tuyo* sí.", "My phone isn't working, but *yours* is.", "emma:sad mobile-phone.broken ana+mobile-phone", { hint: "Informal" }],
        ["Mi bicicleta es vieja. *La tuya* es nueva.", "My bike is old. *Yours* is new.", "bicycle.dirty *bicycle", { hint: "Informal" }],
        [
          "Sofía, ¿*son tuyos* estos guantes?",
          "Sofía, *are* these gloves *yours*?",
          "mateo:give+gloves sofia:take",
          { fits: ["los tuyos"], hint: "Informal", exercise: { foreign: "Sofía, ¿_son_ *tuyos* estos guantes?" } },
        ],
        [
          "Mateo, el último pedazo de pizza *es tuyo*.",
          "Mateo, the last slice of pizza *is yours*.",
          "luis:give+pizza mateo:happy",
          { fits: ["el tuyo"], hint: "Informal", exercise: { foreign: "Mateo, el último pedazo de pizza _es_ *tuyo*." } },
        ],
      ],
      borrowedHint: "informal",
      borrows: ["block/46/5", "block/67/7"],
    },
    {
      title: ["El nuestro +", "Ours"],
      heading: { foreign: "El nuestro\nLa nuestra\nLos nuestros\nLas nuestras" },
      examples: [
        ["Tu perro duerme de noche. *El nuestro* canta.", "Your dog sleeps at night. *Ours* sings.", "dog:sleep dog!musical-notes | night", { fits: ["el de nosotros", "el de nosotras"] }],
        [
          "La mesa junto a la ventana *es nuestra*.",
          "The table by the window *is ours*.",
          "ana:point luis:happy table window",
          { fits: ["la nuestra", "de nosotros", "de nosotras"], exercise: { foreign: "La mesa junto a la ventana _es_ *nuestra*." } },
        ],
        [
          "¡Por fin esta casa *es nuestra*!",
          "At last this house *is ours*!",
          "woman:jump house man:jump",
          { fits: ["la nuestra", "de nosotros", "de nosotras"], exercise: { foreign: "¡Por fin esta casa _es_ *nuestra*!" } },
        ],
        [
          "Las maletas verdes *son nuestras*.",
          "The green suitcases *are ours*.",
          "ana:point 2 luggage.green | airport",
          { fits: ["las nuestras", "de nosotros", "de nosotras"], exercise: { foreign: "Las maletas verdes _son_ *nuestras*." } },
        ],
      ],
    },
    {
      title: ["El suyo +", "Varies"],
      heading: { foreign: "El suyo\nLa suya\nLos suyos\nLas suyas", english: "His / Hers / Yours / Theirs" },
      examples: [
        ["Las llaves *son suyas*.", "The keys *are his*. (Spanish doesn't say whose)", "key arrow-right man:happy", { fits: ["las suyas", "de él"], exercise: { foreign: "Las llaves _son_ *suyas*." } }],
        ["¿*Son suyas* estas botas?", "*Are* these boots *hers*? (Spanish doesn't say whose)", "man:ask+boots woman:think", { fits: ["las suyas", "de ella"], exercise: { foreign: "¿_Son_ *suyas* estas botas?" } }],
        ["La idea *es suya*.", "The idea *is hers*. (Spanish doesn't say whose)", "man:point ana:think>light-bulb", { fits: ["la suya", "de ella"], exercise: { foreign: "La idea _es_ *suya*." } }],
        [
          "El gato gris *es suyo*.",
          "The gray cat *is theirs*. (Spanish doesn't say whose)",
          "ramon:point carmen:love cat.gray",
          { fits: ["el suyo", "de ellos", "de ellas"], exercise: { foreign: "El gato gris _es_ *suyo*." } },
        ],
      ],
    },
  ],
});

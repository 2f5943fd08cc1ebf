import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "indigo",
  intro: ["[El suyo] and its other forms are the same for his, hers, yours and theirs. So whose is it?", "To make it clear, say [de] and the person: [Es de él], it's his. [Es de ella], it's hers."],
  sections: [
    {
      title: ["De él / De ella", "His / Hers"],
      heading: { foreign: "De él\nDe ella" },
      examples: [
        ["Pregúntale a Ramón. El sombrero es *de él*.", "Ask Ramón. The hat is *his*. (of him)", "hat arrow-right ramon", { fits: ["suyo"] }],
        ["La guitarra no es mía. Es *de él*.", "The guitar isn't mine. It's *his*. (of him)", "ana:point luis+guitar", { fits: ["suya"] }],
        ["No es el carro de Luis. Es *de ella*.", "It isn't Luis's car. It's *hers*. (of her)", "luis:shrug car.red arrow-right ana:happy", { fits: ["suyo", "el de ella", "el suyo"] }],
        ["Estos libros son *de ella*.", "These books are *hers*. (of her)", "3 book arrow-right sofia:happy", { fits: ["suyos"] }],
      ],
    },
    {
      title: ["De usted / De ustedes", "Yours"],
      heading: { foreign: "De usted\nDe ustedes" },
      examples: [
        ["Señora, ¿esta bolsa es *de usted*?", "Ma'am, is this purse *yours*? (of you)", "boy:give+handbag woman.old:thank", { fits: ["suya"], exercise: { english: "Ma'am, is this purse *yours*? (of you, formal)" } }],
        [
          "Señor, este asiento es *de usted*.",
          "Sir, this seat is *yours*. (of you)",
          "flight-attendant:point chair businessman:thank",
          { fits: ["suyo"], exercise: { english: "Sir, this seat is *yours*. (of you, formal)" } },
        ],
        [
          "El perro que está en mi cocina, ¿es *de usted*?",
          "The dog in my kitchen, is it *yours*? (of you)",
          "man:ask dog woman:surprised | kitchen",
          { fits: ["suyo"], exercise: { english: "The dog in my kitchen, is it *yours*? (of you, formal)" } },
        ],
        ["Niños, ¿la pelota es *de ustedes*?", "Kids, is the ball *yours*? (of you)", "woman:ask+ball sofia:happy mateo:happy", { fits: ["suya"], exercise: { english: "Kids, is the ball *yours*? (of you, plural)" } }],
      ],
    },
    {
      title: ["De ellos / De ellas", "Theirs"],
      heading: { foreign: "De ellos\nDe ellas" },
      examples: [
        ["Nuestro carro es viejo, pero el *de ellos* es más viejo.", "Our car is old, but *theirs* is older. (of them)", "car car.dirty arrow-right ramon carmen", { fits: ["suyo", "de ellas"] }],
        ["Mi casa es pequeña y la *de ellos* es enorme.", "My house is small, and *theirs* is huge. (of them)", "woman:think house.small man:happy woman:wave house.big", { fits: ["suya", "de ellas"] }],
        ["Nuestros hijos duermen. Los *de ellos* bailan.", "Our kids are asleep. *Theirs* are dancing. (of them)", "girl:sleep boy:dance girl:dance | night", { fits: ["suyos", "de ellas"] }],
        ["El restaurante es *de ellas*.", "The restaurant is *theirs*. (of them)", "woman:cook woman:wave | restaurant", { fits: ["suyo"], exercise: { english: "The restaurant is *theirs*. (of them, feminine)" } }],
      ],
    },
  ],
});

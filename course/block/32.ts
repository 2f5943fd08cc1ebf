import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Nosotros / Nosotras", "Us"],
      heading: { foreign: "Nosotros\nNosotras" },
      examples: [
        ["El mesero se olvidó de *nosotros*.", "The waiter forgot about *us*.", "luis:belly>hamburger ana:bored waiter | restaurant", { fits: ["nosotras"] }],
        ["¿Quieres comer con *nosotros*?", "Do you want to eat with *us*?", "ana:dine emma:come", { fits: ["nosotras"] }],
        ["El perro duerme en la cama, entre *nosotros*.", "The dog sleeps on the bed, between *us*.", "dog:sleep on luis:sleep ana:sleep | bedroom night", { fits: ["nosotras"] }],
      ],
      borrowedHint: "masculine",
      borrows: ["block/9/1", "block/16/9", "verb/94/2", "block/80/2"],
    },
    {
      title: ["Ustedes", "You (plural)"],
      examples: [
        [
          "La casa está muy tranquila sin *ustedes*.",
          "The house is very quiet without *you*.",
          "carmen:phone>people-holding-hands | living-room",
          { exercise: { foreign: "La casa está muy tranquila sin *ustedes*. (plural)" } },
        ],
        ["Preparé algo especial para *ustedes*.", "I made something special for *you*.", "diego:give+cake ana:happy luis:happy", { exercise: { foreign: "Preparé algo especial para *ustedes*. (plural)" } }],
        ["¿Puedo sentarme con *ustedes*?", "Can I sit with *you*?", "emma:ask+coffee man:sit woman:sit", { exercise: { foreign: "¿Puedo sentarme con *ustedes*? (plural)" } }],
        ["¿Quién de *ustedes* sabe manejar?", "Which one of *you* can drive?", "luis:ask+key pablo:think emma:raise-hand car", { exercise: { foreign: "¿Quién de *ustedes* sabe manejar? (plural)" } }],
      ],
      borrowedHint: "plural",
      borrows: ["verb/84/6"],
    },
    {
      title: ["Ellos / Ellas", "Them"],
      heading: { foreign: "Ellos\nEllas" },
      examples: [
        ["Mis tías son famosas. Todo el barrio habla de *ellas*.", "My aunts are famous. The whole neighborhood talks about *them*.", "*woman:wave *woman:wave man:photograph"],
        ["Los niños duermen y el perro duerme con *ellos*.", "The children are asleep, and the dog is sleeping with *them*.", "dog:sleep on sofia:sleep mateo:sleep | bedroom night"],
        ["¡Hay toros! No pases cerca de *ellos*.", "There are bulls! Don't go near *them*.", "ox ox emma:afraid"],
        ["Mis amigas corren rápido. Siempre llego después de *ellas*.", "My friends run fast. I always finish after *them*.", "man:tired emma:run woman:run | park"],
      ],
      borrows: [{ sentence: "verb/13/9", fits: ["ellas"] }],
    },
  ],
});

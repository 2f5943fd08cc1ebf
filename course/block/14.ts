import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Después", "Then"],
      narration: "[Después] means then: what comes next.",
      examples: [
        ["Primero me baño y *después* desayuno.", "First I take a shower, and *then* I have breakfast.", "pablo:shower arrow-right pablo:drink+coffee"],
        ["Es todo derecho y *después* a la izquierda.", "It's straight ahead and *then* left.", "arrow-straight turn-left"],
        ["Lava las papas y *después* córtalas.", "Wash the potatoes, and *then* cut them.", "diego:wash+potato arrow-right knife.big"],
        ["Sofía se comió el postre y *después* la sopa.", "Sofía ate her dessert and *then* her soup.", "sofia:eat+cake arrow-right soup.big"],
      ],
    },
    {
      title: ["Luego", "Then (Later)"],
      narration: "[Luego] means then, in the sense of later. You can mostly say [después] as well.",
      examples: [
        ["Este autobús va al aeropuerto y *luego* al centro.", "This bus goes to the airport and *then* downtown.", "bus arrow-right airplane arrow-right street"],
        ["Vamos a la playa y *luego* a cenar.", "We're going to the beach and *then* to dinner.", "beach arrow-right spaghetti"],
        ["Mis papás vivieron en Chile y *luego* en Perú.", "My parents lived in Chile and *then* in Peru.", "chile arrow-right peru"],
        ["Primero la tarea, *luego* la tele.", "Homework first, *then* TV.", "sofia:write arrow-right television", { fits: ["después", "y luego", "y después"] }],
      ],
    },
    {
      title: ["Entonces", "Then (Therefore)"],
      narration: "[Entonces] means then, in the sense of so: it gives a result. In a story it also means at that moment.",
      examples: [
        ["¿*Entonces* no vienes a la fiesta?", "You're not coming to the party, *then*?", "luis:sad+phone | party", { fits: ["así que"] }],
        ["¿*Entonces* quieres tu café con leche?", "Do you want your coffee with milk, *then*?", "coffee plus milk red-question-mark", { fits: ["así que"] }],
        ["Si no te gusta, *entonces* no lo compres.", "If you don't like it, *then* don't buy it.", "ana:refuse dress | clothes-shop", { fits: ["pues"] }],
        ["El restaurante está cerrado. ¿*Entonces* dónde comemos?", "The restaurant is closed. Where do we eat, *then*?", "ana:belly>hamburger sign:'CERRADO'", { fits: ["así que"] }],
      ],
      borrows: [
        { sentence: "convo/1/23", fits: ["luego", "después", "pues"] },
        { sentence: "convo/8/18", fits: ["así que", "pues"] },
        { sentence: "convo/9/17", fits: ["luego", "después", "pues"] },
        { sentence: "convo/15/20", fits: ["así que", "pues"] },
        { sentence: "convo/2/23", fits: ["luego", "después", "pues"] },
        { sentence: "convo/25/7", fits: ["así que", "y"] },
        { sentence: "convo/61/8", fits: ["pues"] },
      ],
    },
  ],
});

import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Sobre", "On"],
      narration: "[Sobre] means on, in the sense of on top of.",
      examples: [
        ["Pon las flores *sobre* la mesa.", "Put the flowers *on* the table.", "bouquet on table", { fits: ["encima de", "en", "arriba de"] }],
        ["El gato está dormido *sobre* mi teclado.", "The cat is asleep *on* my keyboard.", "cat:sleep on computer-keyboard", { fits: ["encima de", "en", "arriba de"] }],
        ["¿Quién dejó sus zapatos *sobre* la cama?", "Who left their shoes *on* the bed?", "carmen:angry shoe on bed", { fits: ["encima de", "en", "arriba de"] }],
      ],
      borrows: [
        { sentence: "verb/36/2", fits: ["en", "encima de", "arriba de"] },
        { sentence: "verb/89/2", fits: ["en", "encima de", "arriba de"] },
      ],
    },
    {
      title: ["En", "On"],
      narration: "[En] means on as well, and you hear it more often: on a chair, on a wall, on any surface.",
      examples: [
        ["Hay una araña *en* tu sombrero.", "There's a spider *on* your hat.", "spider on hat", { fits: ["encima de", "sobre", "arriba de"] }],
        ["Mateo dibujó un dinosaurio *en* la pared.", "Mateo drew a dinosaur *on* the wall.", "sauropod on wall mateo:paint"],
        ["No te sientes *en* esa silla. Está rota.", "Don't sit *on* that chair. It's broken.", "man:fall chair.broken"],
      ],
      borrows: [
        { sentence: "block/64/1", fits: ["sobre"] },
        { sentence: "block/71/3", fits: ["sobre"] },
        { sentence: "verb/59/3", fits: ["sobre", "encima de", "arriba de"] },
        { sentence: "convo/7/6", fits: ["sobre", "encima de", "arriba de"] },
        { sentence: "block/32/3", fits: ["sobre", "encima de", "arriba de"] },
        { sentence: "verb/54/3", fits: ["sobre", "encima de"] },
        { sentence: "block/31/1", fits: ["sobre", "encima de", "arriba de"] },
        { sentence: "convo/42/23", fits: ["por"] },
        { sentence: "convo/53/4", fits: ["por"] },
        "verb/17/5",
        { sentence: "convo/5/13", fits: [] },
      ],
    },
    {
      title: ["Debajo de", "Underneath"],
      narration: "[Debajo de] means under or underneath.",
      examples: [
        ["Tu pelota está *debajo de*l carro.", "Your ball is *underneath* the car.", "ball under car", { fits: ["abajo de"], note: "De + El = Del", exercise: { foreign: "Tu pelota está *debajo de*_l_ carro." } }],
        ["El perro se esconde *debajo de* la cama cuando hay tormenta.", "The dog hides *under* the bed when there's a storm.", "dog under bed | storm", { fits: ["abajo de", "bajo"] }],
        ["Dejé la llave *debajo de* la maceta.", "I left the key *underneath* the flowerpot.", "key under potted-plant", { fits: ["abajo de", "bajo"] }],
        ["La vaca duerme *debajo de* un árbol.", "The cow is sleeping *under* a tree.", "cow:sleep under tree | field", { fits: ["abajo de", "bajo"] }],
        ["Sofía puso su diente *debajo de* la almohada.", "Sofía put her tooth *underneath* her pillow.", "tooth under pillow", { fits: ["abajo de", "bajo"] }],
      ],
      borrows: [{ sentence: "verb/2/5", fits: ["abajo de", "bajo"] }],
    },
    {
      title: ["Al lado de", "Beside"],
      narration: "[Al lado de] means beside, or next to.",
      examples: [
        ["¿Puedo sentarme *al lado de* la ventana?", "Can I sit *beside* the window?", "man:sit | plane", { fits: ["junto a"] }],
        ["Ellos viven *al lado de*l mar.", "They live *beside* the sea.", "man:wave woman:happy house | beach", { fits: ["junto a"], exercise: { foreign: "Ellos viven *al lado de*_l_ mar." } }],
        ["La farmacia está *al lado de* la panadería.", "The pharmacy is *beside* the bakery.", "pharmacy bakery", { fits: ["junto a"] }],
        ["Dejé mis lentes *al lado de*l teléfono.", "I left my glasses *beside* the phone.", "glasses beside phone", { fits: ["junto a"], exercise: { foreign: "Dejé mis lentes *al lado de*_l_ teléfono." } }],
        ["Estaciónate *al lado de*l carro rojo.", "Park *beside* the red car.", "car.red car.blue", { fits: ["junto a"], exercise: { foreign: "Estaciónate *al lado de*_l_ carro rojo." } }],
      ],
      borrows: [{ sentence: ["convo/66/34", "al lado de", "next to"], fits: ["junto a"] }],
    },
  ],
});

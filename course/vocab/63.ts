import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "indigo",
  topic: ["Los juguetes", "Toys", "teddy-bear ball kite"],
  words: [
    ["Los bloques", "Blocks", "blocks", { fits: ["cubos"] }],
    ["El ajedrez", "Chess", "boy:play-chess", { offered: false }],
    ["El juego de mesa", "Board game", "game-die chess-pawn", { asked: false }],
    ["La muñeca", "Doll", "doll"],
    ["La pelota", "Ball", "ball", { fits: ["bola", "el balón"] }],
    ["El oso de peluche", "Teddy bear", "teddy-bear", { fits: ["osito de peluche", "osito", "peluche"] }],
    ["El rompecabezas", "Jigsaw puzzle", "puzzle-piece"],
    ["Las cartas", "Cards", "playing-cards", { fits: ["barajas", "la baraja", "los naipes"] }],
    ["El ajedrez", "Chess set", "chess-set", { offered: false }],
    ["El yoyo", "Yo-yo", "yo-yo", { fits: ["yoyó"] }],
    ["La piñata", "Piñata", "pinata"],
    ["La cometa", "Kite", "kite", { fits: ["el {papalote|barrilete|volantín|papagayo}"] }],
    ["El robot", "Robot", "robot"],
    ["La pistola de agua", "Water gun", "water-pistol"],
    ["El boliche", "Bowling", "bowling", { fits: ["bowling", "los bolos"] }],
    ["La patineta", "Skateboard", "skateboard", { fits: ["tabla", "el skate", "el monopatín"] }],
    ["La cuerda", "Jump rope", "jump-rope", { fits: ["soga", "cuerda {de|para} saltar", "comba"] }],
  ],
  questions: [
    {
      answer: ["Mi abuelo tiene un *ajedrez* de madera.", "My grandfather has a wooden chess set."],
      picture: "ramon:play-chess",
    },
    {
      answer: ["Hay viento. Vamos a volar la *cometa*.", "It's windy. Let's fly the kite."],
      picture: "sofia:run kite:fly | park wind",
    },
    {
      answer: ["El perro quiere jugar con la *pelota*.", "The dog wants to play with the ball."],
      picture: "ball dog | garden",
    },
    {
      answer: ["Pablo va a la universidad en *patineta*.", "Pablo goes to college on his skateboard."],
      picture: "pablo:skate | street",
    },
    {
      answer: ["Las niñas saltan la *cuerda* en el recreo.", "The girls jump rope at recess."],
      picture: "girl:jump jump-rope girl:jump | school-yard",
    },
  ],
});

import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Las interjecciones (Interjections)",
  words: [
    ["¡Ay!", "Ouch!", "boy:point~pain cactus"],
    ["¡Vaya!", "Wow!", "emma:surprise fireworks", { fits: ["¡Guau!"] }],
    ["¡Oye!", "Hey!", "ana:shout!'!' luis:walk", { fits: ["¡Eh!", "¡Oiga!"] }],
    ["¡Uy!", "Oops!", "diego~surprise vase.broken.big", { fits: ["¡Ups!"] }],
    ["¡Uf!", "Phew!", "face-exhaling"],
    ["¡Qué rico!", "Yum!", "emma:eat+taco~love"],
    ["¡Qué asco!", "Gross!", "mateo~disgust sandwich.dirty"],
    ["¡Qué bien!", "Great!", "sofia:jump thumbs-up", { fits: ["¡Qué bueno!", "¡Genial!"] }],
    ["¡Qué lástima!", "What a shame!", "mateo~sad ice-cream:fall", { fits: ["¡Qué pena!"] }],
    ["¡Qué susto!", "What a scare!", "woman:afraid mouse"],
    ["¡Qué suerte!", "How lucky!", "man:happy+money-bag four-leaf-clover"],
    ["¡Bravo!", "Bravo!", "2 man:applaud singer bouquet | theater"],
    ["¡Ánimo!", "Cheer up!", "emma:sad lucia:like"],
    ["¡Felicidades!", "Congratulations!", "congratulations", { fits: ["¡Felicitaciones!"] }],
    ["¡Salud!", "Cheers!", "cheers"],
    ["¡Feliz cumpleaños!", "Happy birthday!", "happy-birthday"],
    ["¡Buena suerte!", "Good luck!", "crossed-fingers four-leaf-clover", { fits: ["¡Suerte!"] }],
    ["¡Adelante!", "Come in!", "woman:enter diego:greet", { fits: ["¡Pase!", "¡Pasa!", "¡Pasen!", "¡Entra!", "¡Entre!"] }],
    ["¡Silencio!", "Quiet!", "shushing-face"],
    ["¡Basta!", "That's enough!", "woman:stop", { fits: ["¡Ya basta!", "¡Es suficiente!"] }],
    ["¡Claro que sí!", "Of course!", "woman:like!check-mark-button", { fits: ["¡Claro!", "¡Por supuesto!", "¡Cómo no!", "¡Desde luego!"] }],
  ],
});

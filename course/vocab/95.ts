import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Las interjecciones (Interjections)",
  words: [
    ["¡Ay!", "Ouch!", "boy:point~pain cactus", { fits: ["¡Auch!"] }],
    ["¡Vaya!", "Wow!", "emma:surprise fireworks", { fits: ["¡Guau!", "¡Wow!", "¡Increíble!"] }],
    ["¡Oye!", "Hey!", "ana:shout!'!' luis:walk", { fits: ["¡Eh!", "¡Oiga!", "¡{Ey|Hey}!"] }],
    ["¡Uy!", "Oops!", "diego~surprise vase.broken.big", { fits: ["¡Ups!", "¡{Ay|Huy}!"] }],
    ["¡Uf!", "Phew!", "face-exhaling", { fits: ["¡Uff!"] }],
    ["¡Qué rico!", "Yum!", "emma:eat+taco~love", { fits: ["¡{Qué |}{delicioso|sabroso}!", "¡{Rico|Mmm}!"] }],
    ["¡Qué asco!", "Gross!", "mateo~disgust sandwich.dirty", { fits: ["¡{Guácala|Puaj|Asqueroso}!"] }],
    ["¡Qué bien!", "Great!", "sofia:jump thumbs-up", { fits: ["¡Qué bueno!", "¡Genial!", "¡{Excelente|Estupendo|Magnífico|Fantástico|Perfecto}!"] }],
    ["¡Qué lástima!", "What a shame!", "mateo~sad ice-cream:fall", { fits: ["¡Qué pena!"] }],
    ["¡Qué susto!", "What a scare!", "woman:afraid mouse"],
    ["¡Qué suerte!", "How lucky!", "man:happy+money-bag four-leaf-clover"],
    ["¡Bravo!", "Bravo!", "2 man:applaud singer bouquet | theater"],
    ["¡Ánimo!", "Cheer up!", "emma:sad lucia:like", { fits: ["¡{Anímate|Arriba el ánimo}!"] }],
    ["¡Felicidades!", "Congratulations!", "congratulations", { fits: ["¡Felicitaciones!", "¡Enhorabuena!"] }],
    ["¡Salud!", "Cheers!", "cheers"],
    ["¡Feliz cumpleaños!", "Happy birthday!", "happy-birthday"],
    ["¡Buena suerte!", "Good luck!", "crossed-fingers four-leaf-clover", { fits: ["¡Suerte!", "¡Mucha suerte!"] }],
    ["¡Adelante!", "Come in!", "woman:enter diego:greet", { fits: ["¡Pase!", "¡Pasa!", "¡Pasen!", "¡Entra!", "¡Entre!"] }],
    ["¡Silencio!", "Quiet!", "shushing-face", { fits: ["¡{Cállate|Cállense|Cállese|Shh}!"] }],
    ["¡Basta!", "That's enough!", "woman:stop", { fits: ["¡Ya basta!", "¡Es suficiente!", "¡{Ya|Suficiente|Ya es suficiente}!"] }],
    ["¡Claro que sí!", "Of course!", "woman:like!check-mark-button", { fits: ["¡Claro!", "¡Por supuesto!", "¡Cómo no!", "¡Desde luego!"] }],
  ],
});

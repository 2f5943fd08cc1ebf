import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Las interjecciones (Interjections)",
  words: [
    ["¡Ay!", "Ouch!", "boy:point~pain cactus"],
    ["¡Vaya!", "Wow!", "emma:surprise fireworks"],
    ["¡Oye!", "Hey!", "ana:shout!'!' luis:walk"],
    ["¡Uy!", "Oops!", "diego~surprise vase.broken.big"],
    ["¡Uf!", "Phew!", "face-exhaling"],
    ["¡Qué rico!", "Yum!", "emma:eat+taco~love"],
    ["¡Qué asco!", "Gross!", "mateo~disgust sandwich.dirty"],
    ["¡Qué bien!", "Great!", "sofia:jump thumbs-up"],
    ["¡Qué lástima!", "What a shame!", "mateo~sad ice-cream:fall"],
    ["¡Qué susto!", "What a scare!", "woman:afraid mouse"],
    ["¡Qué suerte!", "How lucky!", "man:happy+money-bag four-leaf-clover"],
    ["¡Bravo!", "Bravo!", "2 man:applaud singer bouquet | theater"],
    ["¡Ánimo!", "Cheer up!", "emma:sad lucia:like"],
    ["¡Felicidades!", "Congratulations!", "congratulations"],
    ["¡Salud!", "Cheers!", "cheers"],
    ["¡Feliz cumpleaños!", "Happy birthday!", "happy-birthday"],
    ["¡Buena suerte!", "Good luck!", "crossed-fingers four-leaf-clover"],
    ["¡Adelante!", "Come in!", "woman:enter diego:greet"],
    ["¡Silencio!", "Quiet!", "shushing-face"],
    ["¡Basta!", "That's enough!", "woman:stop"],
    ["¡Claro que sí!", "Of course!", "woman:like!check-mark-button"],
  ],
});

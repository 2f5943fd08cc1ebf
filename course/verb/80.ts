import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["No me puedo *recordar* de su nombre.", "I can't *remember* his name.", "woman:think man:greet | party"],
    ["¡Claro que *nos recordamos* de ti!", "Of course *we remember* you!", "carmen:hug pablo ramon:happy"],
    ["*Mi tía se recordó* de mi cumpleaños.", "*My aunt remembered* my birthday.", "lucia:give+gift sofia:happy"],
    ["Sonreías porque *te recordabas* de la playa.", "You were smiling because *you were remembering* the beach. (informal)", "woman:smile>beach | office"],
    ["*Los niños* siempre *se recordarán* de este viaje.", "*The children will* always *remember* this trip.", "sofia:photograph mateo:happy | mountains"],
    ["¿*Te recordarías* de mí después de tantos años?", "*Would you remember* me after so many years? (informal)", "grandma:ask grandpa:think"],
  ],
  puzzle: "carmen:hug sofia | living-room",
});

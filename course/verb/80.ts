import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No me puedo *acordar* de su nombre.", "I can't *remember* his name.", "woman:forget man:greet ana:remember | party"],
    ["¡Claro que *nos acordamos* de ti!", "Of course *we remember* you!", "carmen:hug pablo ramon:happy"],
    ["*Mi tía se acordó* de mi cumpleaños.", "*My aunt remembered* my birthday.", "lucia:give+gift sofia:happy"],
    ["Sonreías porque *te acordabas* de esa playa.", "You were smiling because *you were remembering* that beach. (informal)", "woman:smile>beach | office"],
    ["*Los niños* siempre *se acordarán* de este viaje.", "*The children will* always *remember* this trip.", "sofia:photograph mateo:happy | mountains"],
    ["¿*Te acordarías* de mí después de tantos años?", "*Would you remember* me after so many years? (informal)", "grandma:ask grandpa:think"],
  ],
  puzzle: "carmen:hug sofia | living-room",
});

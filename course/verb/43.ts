import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Disculpe, ¿se puede *entrar* con el perro?", "Excuse me, is it OK *to enter* with the dog?", "woman:ask dog waiter | restaurant"],
    ["Distrae a la abuela mientras *yo entro* con el pastel.", "Distract Grandma while *I am entering* with the cake.", "luis:enter+cake carmen:talk"],
    ["Anoche *un murciélago entró* por la ventana.", "Last night *a bat entered* through the window.", "bat:fly window | night"],
    ["Saqué esta foto mientras *ustedes entraban* a la iglesia.", "I took this photo while *you were entering* the church. (plural)", "ana:photograph bride man church"],
    ["Cuando apaguemos la luz, *los ratones entrarán* a la cocina.", "When we turn off the light, *the mice will enter* the kitchen.", "3 mouse | kitchen night"],
    ["Si tuviéramos la llave, *nosotros entraríamos* por la puerta.", "If we had the key, *we would enter* through the door.", "man:climb woman house no key", { voice: "man" }],
  ],
  puzzle: "emma:enter+gift carmen:happy | home",
});

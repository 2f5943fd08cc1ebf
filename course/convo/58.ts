import { conversation } from "../forms.ts";

export default conversation({
  title: "Un sonido imposible",
  speakers: ["sam", "emma"],
  picture: "sam~surprised emma:laugh dog | kitchen",
  lines: [
    ["Emma, el español tiene un sonido imposible.", "Emma, Spanish has an impossible sound."],
    ["No es imposible, Sam. Lo hacen hasta los bebés.", "It's not impossible, Sam. Even babies can do it."],
    ["A ver, ¿cómo se llama ese animal?", "Let's see, what's that animal called?"],
    ["Perro.", "Dog."],
    ["Pero. Ya ves. Yo solo digo: pero, pero, pero.", "But. You see? All I can say is: but, but, but."],
    ["Más fuerte. Tu lengua es un motor.", "Harder. Your tongue is an engine."],
    ["No arranca.", "It won't start.", { offered: false }],
    ["Entonces practica con otra palabra: ferrocarril.", "Then practice with another word: railroad."],
    ["¿Ferrocarril? ¿Quién inventó esa palabra?", "Railroad? Who invented that word?"],
    ["Alguien con mucho tiempo libre. ¿Quieres descansar?", "Somebody with a lot of free time. Do you want to take a break?"],
    ["Sí, y tengo sed. ¿Qué hay de tomar?", "Yes, and I'm thirsty. What is there to drink?"],
    ["Agua con hielo. ¡Cuidado, se te cae!", "Ice water. Careful, you're spilling it!"],
    ["¡Brrr! ¡Me cayó en los pies!", "Brrr! It landed on my feet!"],
    ["¡Sam! ¿Qué acabas de decir?", "Sam! What did you just say?", { wantsReply: false }],
    ["Que tengo los pies mojados. ¿Por qué sonríes?", "That my feet are wet. Why are you smiling?"],
    ["Porque ese brrr es una erre perfecta.", "Because that brrr is a perfect R."],
    ["¡Brrr! ¡Perro! ¡Ferrocarril!", "Brrr! Dog! Railroad!"],
    ["¡Lo lograste!", "You did it!"],
    ["Pero solo funciona con los pies helados.", "But it only works with freezing feet."],
    ["Entonces en Chicago vas a hablar perfecto.", "Then you'll speak perfectly in Chicago."],
  ],
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo me he suscrito* a una revista de cocina.", "*I have subscribed* to a cooking magazine.", "mailman:give+magazine luis:happy | kitchen", { voice: "man" }],
    ["¿*Has sacado* el pastel del horno?", "*Have you taken* the cake *out* of the oven?", "ana:ask stove luis:carry+birthday-cake | kitchen"],
    ["*Emma ha traducido* la receta del francés.", "*Emma has translated* the recipe from French.", "emma:write book france | kitchen"],
    ["Esta vez *hemos medido* la puerta antes de hacer el pastel.", "This time *we have measured* the door before making the cake.", "luis:measure door birthday-cake.huge"],
    ["*Ustedes han mejorado* mucho desde el último pastel.", "*You have improved* a lot since the last cake.", "carmen:applaud luis:proud emma:happy birthday-cake | kitchen"],
    ["*Los perros del barrio* nos *han seguido* a casa.", "*The neighborhood dogs have followed* us home.", "luis:run+birthday-cake dog:run dog:run | street"],
  ],
});

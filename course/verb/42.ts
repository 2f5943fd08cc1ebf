import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Qué quieres *comer* hoy?", "What do you want *to eat* today?", "diego:ask sofia:think | cafe"],
    ["*Estoy comiendo*, te llamo en diez minutos.", "*I am eating*, I'll call you in ten minutes.", "man:eat+pizza mobile-phone:ring", { voice: "man" }],
    ["Ayer *nosotros comimos* tacos en la playa.", "Yesterday *we ate* tacos on the beach.", "ana:eat+taco luis:eat+taco | beach"],
    ["Mientras *los novios comían*, el perro se llevó el pastel.", "While *the newlyweds were eating*, the dog took off with the cake.", "bride:eat man:eat dog:carry+cake"],
    ["Cuando tengan hambre, *los niños comerán* hasta verduras.", "When they get hungry, *the children will* even *eat* vegetables.", "sofia:eat+broccoli mateo:eat+carrot"],
    ["Si la dejaras, *Sofía comería* helado en el desayuno.", "If you let her, *Sofía would eat* ice cream for breakfast.", "sofia:eat+ice-cream | kitchen morning"],
  ],
  puzzle: "carmen:eat+watermelon mateo:eat+watermelon | garden",
});

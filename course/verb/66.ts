import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Este regalo le va a *gustar* a tu mamá.", "Your mom is going *to like* this gift.", "luis:show+gift sofia>ana"],
    ["*Me gusta* el olor del café en la mañana.", "*I like* the smell of coffee in the morning.", "ana:smell+coffee | kitchen morning"],
    ["*Nos gustó* el hotel, pero no la comida.", "*We liked* the hotel, but not the food.", "man:like woman:like | hotel"],
    ["Antes, a mi abuelo *le gustaba* correr; ahora le gusta la siesta.", "*My grandfather used to like* running; now he likes naps.", "ramon:sleep>running-shoe"],
    ["Prueba la sopa, *te gustará*.", "Try the soup, *you will like* it. (informal)", "carmen:give+soup tom | kitchen"],
    ["A mi mamá *le gustaría* vivir cerca del mar.", "*My mom would like* to live near the sea.", "woman>sea | office"],
  ],
  puzzle: "mateo:eat+ice-cream sofia:eat+ice-cream | park sunny",
});

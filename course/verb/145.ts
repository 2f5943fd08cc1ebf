import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo me acerqué* a la parrilla.", "*I moved closer* to the grill.", "mateo:walk barbecue | garden"],
    ["¿*Tú revisaste* la carne?", "*Did you check* the meat?", "luis:look barbecue ana:ask | garden"],
    ["*El abuelo luchó* contra el humo con una toalla.", "*Grandpa fought* the smoke with a towel.", "ramon:hit+towel barbecue.burning | garden"],
    ["*Quemamos* todo, menos la lechuga.", "*We burned* everything but the lettuce.", "luis:shy steak.burning leafy-green | garden", { voice: "man" }],
    ["¿*Ustedes quitaron* la parte negra de la carne?", "*Did you remove* the black part of the meat?", "carmen:ask luis:cut pablo:shy steak.dirty | garden"],
    ["Al final, *mis padres* nos *sirvieron* ensalada.", "In the end, *my parents served* us salad.", "luis:give+green-salad sofia:laugh ana:laugh | garden"],
  ],
});

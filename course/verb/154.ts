import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["_Es mejor_ *que yo* te *acompañe* a la casa de la vecina.", "_It's better_ *that I accompany* you to the neighbor's house.", "luis:walk mateo:walk house | street", { voice: "man" }],
    ["_Es imposible_ *que* le *ocultes* esto a tu mamá.", "_It's impossible_ *for you to hide* this from your mom.", "sofia:point mateo:hide+soccer-ball | garden"],
    [
      "Rompieron la ventana, pero _es posible_ *que la vecina* los *perdone*.",
      "They broke the window, but _it's possible_ *that the neighbor will forgive* them.",
      "grandma:hug mateo:sad sofia:sad window.broken | garden",
    ],
    ["_Es justo_ *que limpiemos* el jardín: está lleno de vidrios.", "_It's only fair_ *that we clean up* the garden. It's full of glass.", "mateo:sweep window.broken sofia:sweep | garden"],
    [
      "_Es bueno_ *que ustedes pasen* la tarde con la vecina.",
      "_It's good_ *that you're spending* the afternoon with the neighbor.",
      "grandma:happy mateo:play-cards sofia:play-cards | living-room afternoon",
      { note: "*Pasar* means to spend only when it is about time. To spend money is *gastar*." },
    ],
    [
      "_Es increíble_ *que los vecinos* nos *apoyen*: ¡nos compraron otra pelota!",
      "_It's incredible_ *that the neighbors support* us. They bought us another ball!",
      "grandma:give+soccer-ball mateo:happy grandpa:wave | garden",
    ],
  ],
});

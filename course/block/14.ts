import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Después", "Then"],
      narration: "[Después] means then: what comes next.",
      examples: [
        ["Primero me baño y *después* desayuno.", "First I take a shower, and *then* I have breakfast.", "pablo:shower arrow-right pablo:drink+coffee"],
        ["Siga derecho y *después* doble a la izquierda.", "Go straight, and *then* turn left.", "arrow-straight turn-left"],
        ["Lava las papas y *después* córtalas.", "Wash the potatoes, and *then* cut them.", "diego:wash+potato arrow-right knife.big"],
        ["Sofía hizo la tarea y *después* salió a jugar.", "Sofía did her homework and *then* went out to play.", "sofia:write arrow-right sofia:kick"],
      ],
    },
    {
      title: ["Luego", "Then (Later)"],
      narration: "[Luego] means then, in the sense of later.",
      examples: [
        ["Tengo clase hasta las cinco, *luego* te llamo.", "I have class until five, *then* I'll call you.", "luis:phone clock:5 | classroom"],
        ["Comemos algo y *luego* vemos la película.", "We'll eat something and *then* watch the movie.", "pizza arrow-right television"],
        ["Mis papás vivieron en Chile y *luego* se mudaron a Perú.", "My parents lived in Chile and *then* moved to Peru.", "chile arrow-right peru"],
        ["Piensa primero, *luego* habla.", "Think first, *then* speak.", "luis:think arrow-right luis:talk"],
      ],
    },
    {
      title: ["Entonces", "Then (Therefore)"],
      narration: "[Entonces] means then, in the sense of so or therefore.",
      examples: [
        ["¿*Entonces* no vienes a la fiesta?", "You're not coming to the party, *then*?", "luis:sad+phone | party"],
        ["¿*Entonces* quieres tu café con leche?", "Do you want your coffee with milk, *then*?", "coffee plus milk red-question-mark"],
        ["Si no te gusta, *entonces* no lo compres.", "If you don't like it, *then* don't buy it.", "ana:refuse dress | clothes-shop"],
        ["El restaurante está cerrado. ¿*Entonces* dónde comemos?", "The restaurant is closed. Where do we eat, *then*?", "ana:belly>hamburger sign:'CERRADO'"],
      ],
    },
  ],
});

import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Para", "For"],
      narration: "[Para] means for.",
      examples: [
        ["Este regalo es *para* ti.", "This gift is *for* you.", "ana:give+gift sofia"],
        ["Una mesa *para* cuatro, por favor.", "A table *for* four, please.", "luis:talk!'4' waiter | restaurant"],
        ["Estas pastillas son *para* el dolor de cabeza.", "These pills are *for* headaches.", "man:headache pill.big pill.big"],
        ["Sofía tiene tarea *para* mañana.", "Sofía has homework *for* tomorrow.", "sofia:write | study tomorrow"],
      ],
      borrows: [
        "block/65/3",
        ["vocab/40/11", "para", "for"],
        "convo/17/20",
        "convo/28/18",
        "verb/146/4",
        "block/32/5",
        "verb/74/5",
        "convo/11/22",
        "verb/114/5",
        "verb/167/2",
        "convo/13/19",
        "block/86/4",
        "convo/61/23",
        "block/74/5",
        "convo/36/9",
        "convo/65/25",
        "convo/21/20",
        "convo/68/6",
        "convo/10/12",
      ],
    },
    {
      title: ["En", "In"],
      narration: "[En] means in: in a place, in a month, in a language.",
      examples: [
        ["Mi hermano vive *en* Perú.", "My brother lives *in* Peru.", "man:wave!peru", { fits: [] }],
        ["Nuestro aniversario es *en* agosto.", "Our anniversary is *in* August.", "ana:kiss luis month:august", { fits: [] }],
        ["¿Cómo se dice esto *en* español?", "How do you say this *in* Spanish?", "emma:point+spoon diego:talk!'¡Cuchara!'", { fits: [] }],
        ["Salimos *en* diez minutos.", "We're leaving *in* ten minutes.", "span:10 luis+luggage", { fits: ["dentro de"] }],
        ["Hablen *en* voz baja, por favor.", "Speak *in* a low voice, please.", "woman:whisper man:listen | library", { fits: [] }],
      ],
      borrows: [
        { loan: "verb/68/2", fits: [] },
        { loan: "verb/42/3", fits: [] },
        { loan: "block/4/1", fits: [] },
        { loan: "verb/114/4", fits: [] },
        { loan: "verb/55/5", fits: [] },
      ],
    },
    {
      title: ["En", "In (Inside)"],
      narration: "[En] also means in when one thing is inside another.",
      skipTitle: true,
      examples: [
        ["La leche está *en* el refrigerador.", "The milk is *in* (inside) the refrigerator.", "milk in fridge", { fits: [] }],
        ["¡Dejé las llaves *en* el carro!", "I left the keys *in* (inside) the car!", "emma:surprise key in car", { fits: [] }],
        ["¿Qué tienes *en* la mochila?", "What do you have *in* (inside) your backpack?", "luis:ask backpack.big", { fits: ["dentro de"] }],
        ["El gato se durmió *en* la caja.", "The cat fell asleep *in* (inside) the box.", "cat in box", { fits: ["dentro de"] }],
      ],
    },
  ],
});

import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["*Expresiones esenciales*", "Essential phrases", "emma:talk diego:listen", { mark: "" }],
  words: [
    ["Por favor", "Please", "mateo:pray>cookie ana"],
    ["Gracias", "Thank you", "ana:give+gift carmen:thank!folded-hands", { fits: ["Muchas gracias"] }],
    ["De nada", "You're welcome", "diego!'¡Gracias!' emma:like", { fits: ["Con gusto", "No hay de qué", "Por nada"] }],
    ["Disculpe", "Excuse me", "emma:raise-hand!'!' waiter | restaurant", { fits: ["Disculpa", "Perdón", "Perdone", "Perdona", "Con permiso"] }],
    ["Con permiso", "May I get by?", "emma:push woman man | shop", { fits: ["Permiso", "¿Me permite{|s}?", "¿Puedo pasar?"] }],
    ["Lo siento", "I'm sorry", "mateo:pray~sad vase.broken.big ana~angry", { fits: ["Perdón", "Lo lamento", "Disculp{e|a}", "Perdon{e|a}", "Lo siento mucho"] }],
    ["Señor", "Sir, Mr.", "sign:'Sr.' man.suit", { mark: "" }],
    ["*Señora*", "Ma'am, Mrs.", "sign:'Sra.' woman.old.skirt", { mark: "" }],
    ["*Señorita*", "Miss", "sign:'Srta.' woman.young.long-hair.dress", { mark: "" }],
    ["Sí", "Yes", "luis:nod | close-up"],
    ["No", "No", "ana:shake-head | close-up"],
    ["No sé", "I don't know", "emma:shrug", { fits: ["{|Yo }no {|lo }sé"] }],
    ["No entiendo", "I don't understand", "man:talk!'Bla, bla, bla' emma!'?'", { fits: ["{|Yo }no {|lo }{entiendo|comprendo}"] }],
    ["¿Habla inglés?", "Do you speak English?", "emma:talk!usa", { fits: ["¿Hablas inglés?", "¿{Usted habla|Tú hablas|Habla usted} inglés?"] }],
    [
      "¿Puede repetir, por favor?",
      "Could you repeat that, please?",
      "emma:talk!clockwise-vertical-arrows",
      {
        fits: [
          "¿{|Me }{puede|puedes|podría|podrías} repetir{| eso}, por favor?",
          "¿{Lo|Me lo} {puede|puedes|podría|podrías} repetir, por favor?",
          "¿{Puede|Puedes|Podría|Podrías} repetirlo, por favor?",
          "{Repita|Repite}{| eso}, por favor",
        ],
      },
    ],
    ["Más despacio, por favor", "More slowly, please", "emma:talk!turtle", { fits: ["Más {lento|lentamente}, por favor", "{Hable|Habla} más {despacio|lento}, por favor"] }],
    ["¿Dónde está el baño?", "Where is the bathroom?", "emma:talk!toilet", { fits: ["¿Dónde queda el baño?", "¿Dónde hay un baño?", "¿Dónde están los baños?"] }],
    ["¿Cuánto cuesta?", "How much is it?", "emma:point!'$?' t-shirt.big", { fits: ["¿Cuánto {es|vale|sale|cuesta eso|cuesta esto}?", "¿Qué precio tiene?"] }],
    ["Necesito ayuda", "I need help", "emma:sad!'SOS' car.broken", { fits: ["Yo necesito ayuda"] }],
    [
      "¿Cómo se dice ____ en español?",
      "How do you say ____ in Spanish?",
      "emma:point!'butterfly = ¿?' butterfly.big",
      { fits: ["¿Cómo {se dice|dices|digo|decimos}{| esto| butterfly| “butterfly”| mariposa| perro| casa} en español?"] },
    ],
  ],
});

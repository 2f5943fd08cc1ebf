import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["*Expresiones esenciales*", "Essential phrases", "emma:talk diego:listen", { mark: "" }],
  words: [
    ["Por favor", "Please", "mateo:pray>cookie ana"],
    ["Gracias", "Thank you", "ana:give+gift carmen:thank!folded-hands"],
    ["De nada", "You're welcome", "diego!'¡Gracias!' emma:like"],
    ["Disculpe", "Excuse me", "emma:raise-hand!'!' waiter | restaurant"],
    ["Con permiso", "May I get by?", "emma:push woman man | shop"],
    ["Lo siento", "I'm sorry", "mateo:pray~sad vase.broken ana~angry"],
    ["Señor", "Sir, Mr.", "sign:'Mr.' man.suit", { mark: "" }],
    ["*Señora*", "Ma'am, Mrs.", "sign:'Mrs.' woman.old.skirt", { mark: "" }],
    ["*Señorita*", "Miss", "sign:'Miss' woman.young.long-hair.dress", { mark: "" }],
    ["Sí", "Yes", "check-mark-button"],
    ["No", "No", "cross-mark"],
    ["No sé", "I don't know", "emma:shrug"],
    ["No entiendo", "I don't understand", "man:talk!'Bla, bla, bla' emma!'?'"],
    ["¿Habla inglés?", "Do you speak English?", "emma:talk!usa"],
    ["¿Puede repetir, por favor?", "Could you repeat that, please?", "emma:talk!clockwise-vertical-arrows"],
    ["Más despacio, por favor", "More slowly, please", "emma:talk!turtle"],
    ["¿Dónde está el baño?", "Where is the bathroom?", "emma:talk!toilet"],
    ["¿Cuánto cuesta?", "How much is it?", "emma:point!'$?' t-shirt.big"],
    ["Necesito ayuda", "I need help", "emma:sad!'SOS' car.broken"],
    ["¿Cómo se dice ____ en español?", "How do you say ____ in Spanish?", "emma:point!'butterfly = ¿?' butterfly.big"],
  ],
});

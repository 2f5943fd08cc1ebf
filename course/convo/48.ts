import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "red",
  title: "En la gasolinera",
  speakers: ["architect.casual.old:greet", "taxi-driver"],
  picture: "architect.casual.old:point piano taxi-driver | gas-station",
  lines: [
    ["Buenas tardes. ¿Le lleno el tanque?", "Good afternoon. Should I fill it up?"],
    ["Sí, por favor, y revise el aceite.", "Yes, please, and check the oil.", { offeredAsReply: false }],
    ["Ahora mismo. ¿Por qué están tan bajas las llantas?", "Right away. Why are the tires so low?"],
    ["Por el piano.", "Because of the piano."],
    ["¡Un piano negro, con una tecla rota! ¿De quién es?", "A black piano with a broken key! Whose is it?"],
    ["De una veterinaria. Ahora busca un pianista.", "It belongs to a vet. Now she's looking for a pianist."],
    ["Yo conozco ese piano. ¿Puedo tocarlo un momento?", "I know that piano. May I play it for a moment?", { alsoAnsweredBy: [16] }],
    ["Claro. ¡Oiga, usted toca como un ángel!", "Of course. Hey, you play like an angel!", { offeredAsReply: false }],
    ["Antes era mío.", "It used to be mine."],
    ["¿Y por qué ya no?", "So why isn't it anymore?"],
    ["Mi cuarto es muy pequeño para el piano y para mí.", "My room is too small for the piano and me."],
    ["¡Qué lástima!", "What a shame!", { offeredAsReply: false }],
    ["¿Y adónde va?", "And where's it going?"],
    ["A la calle Luna.", "To Luna Street."],
    ["¡Al cuarto detrás del armario!", "To the room behind the wardrobe!"],
    ["¿Cómo lo sabe? Bueno, ¿cuánto le debo?", "How do you know? Anyway, how much do I owe you?", { alsoAnsweredBy: [7, 9] }],
    ["Para usted es gratis, si me lleva con el piano.", "For you it's free, if you take me along with the piano."],
  ],
});

import { conversation } from "../forms.ts";

export default conversation({
  title: "Una fiesta de cumpleaños",
  speakers: ["pablo+gift", "lucia+gift"],
  picture: "pablo~surprised+gift lucia~surprised+gift | street evening",
  lines: [
    ["¡Hola, Lucía!", "Hi, Lucía!"],
    ["¡Hola, Pablo! ¿Qué le traes a Diego?", "Hi, Pablo! What did you get Diego?"],
    ["Un despertador.", "An alarm clock."],
    ["¡No me digas! ¿De qué color es?", "You're kidding! What color is it?"],
    ["Rojo, con dos campanas. ¿Y qué le traes tú?", "Red, with two bells. And what did you get him?", { offered: false }],
    ["Un despertador rojo, con dos campanas.", "A red alarm clock, with two bells."],
    ["¿Y ahora qué hacemos con dos?", "So what do we do with two of them?", { alsoAnsweredBy: [18] }],
    ["Dárselos, por supuesto. Él llega tarde por dos.", "Give them to him, of course. He's late enough for two.", { offered: false }],
    ["Hoy no. Le dijimos que la fiesta es a las siete, no a las ocho.", "Not today. We told him the party's at seven, not at eight."],
    ["Buena idea. ¿Y qué hora es?", "Good idea. And what time is it?"],
    ["Faltan cinco para las ocho. Somos los primeros.", "It's five to eight. We're the first ones here."],
    ["¿Entonces quién está adentro, con un gorro de fiesta?", "Then who's that inside, in a party hat?"],
    ["¡Es Diego!", "It's Diego!"],
    ["¡Llegó a las siete en punto! ¿Qué le pasó?", "He got here at seven sharp! What happened to him?"],
    ["Inés le adelantó todos los relojes.", "Inés set all his clocks ahead."],
    ["Pobrecito. Lleva una hora solo en su fiesta.", "Poor thing. He's been alone at his own party for an hour."],
    ["Muy solo no está. Baila con el pastel.", "He's not that alone. He's dancing with the cake."],
    ["¡Y ya sopló las velas! No necesita estos relojes.", "And now he's blown out the candles! He doesn't need these clocks."],
    ["¿Y para quién son?", "So who are they for?"],
    ["Uno para ti y otro para mí. Hoy llegamos tarde nosotros.", "One for you and one for me. Today we're the ones who are late.", { offered: false }],
  ],
});

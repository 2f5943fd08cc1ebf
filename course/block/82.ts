import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Sobre", "About"],
      examples: [
        ["Es un libro *sobre* un pirata que le tiene miedo al agua.", "It's a book *about* a pirate who is afraid of water.", "mateo:read pirate-flag", { fits: ["de", "acerca de"] }],
        ["¿Qué sabes *sobre* el nuevo vecino?", "What do you know *about* the new neighbor?", "luis:ask ana:think>man", { fits: [] }],
        ["Hicimos una película *sobre* la vida de nuestro gato.", "We made a movie *about* our cat's life.", "sofia:photograph cat:sleep mateo:point", { fits: ["de", "acerca de"] }],
      ],
    },
    {
      title: ["Casi", "Almost"],
      examples: [
        ["¡Ya *casi* llegamos! Solo faltan seis horas.", "We're *almost* there! Only six hours to go.", "luis:smile sofia:bored mateo:bored | in-the-car"],
        ["*Casi* todos mis calcetines tienen un agujero.", "*Almost* all my socks have a hole in them.", "pablo:sad sock.broken sock.broken"],
        ["*Casi* me caigo de la silla cuando vi el precio.", "I *almost* fell off my chair when I saw the price.", "carmen:surprised price:900 | restaurant", { fits: ["por poco"] }],
      ],
      borrows: ["convo/4/3", "vocab/35/9"],
    },
    {
      title: ["Incluso", "Even"],
      examples: [
        [
          "*Incluso* mi abuela tiene más seguidores que yo.",
          "*Even* my grandma has more followers than I do.",
          "pablo:sad carmen:photograph",
          { fits: ["hasta", "aun"], exercise: { english: "*Even* my grandma has more followers than me." } },
        ],
        ["Vamos a la playa, *incluso* si llueve.", "We're going to the beach, *even* if it rains.", "ana+umbrella luis+ball | beach rain", { fits: ["hasta", "aun"] }],
        ["Todos bailaron en la fiesta, *incluso* la jefa.", "Everybody danced at the party, *even* the boss.", "businesswoman:dance man:dance woman:dance | party", { fits: ["hasta", "aun"] }],
      ],
    },
    {
      title: ["en: [Aun] (without accent)", "Even"],
      narration: "Without an accent, [aun] also means even. It means the same as [incluso], but you will read it more often than you hear it.",
      examples: [
        ["*Aun* el hombre más rico del mundo duerme en una sola cama.", "*Even* the richest man in the world sleeps in just one bed.", "man:sleep money money | bedroom", { fits: ["hasta", "incluso"] }],
        ["*Aun* los mejores cocineros queman el arroz a veces.", "*Even* the best cooks burn the rice sometimes.", "cook:sad pot.black", { fits: ["hasta", "incluso"] }],
        ["*Aun* corriendo, perdí el autobús.", "*Even* running, I missed the bus.", "emma:run bus:leave | street", { fits: ["hasta", "incluso"] }],
      ],
    },
    {
      title: ["en: [Aún] (with accent)", "Still"],
      narration: "With an accent, [aún] is often translated as still.",
      examples: [
        ["Es mediodía, y mi hermano *aún* está en pijama.", "It's noon, and my brother is *still* in his pajamas.", "pablo:wake-up clock:12 | bedroom", { fits: ["todavía"] }],
        ["Mi abuelo *aún* maneja su primer carro.", "My grandpa *still* drives his first car.", "ramon:drive | street", { fits: ["todavía"] }],
        ["Son las dos de la mañana, y los vecinos *aún* están cantando.", "It's two in the morning, and the neighbors are *still* singing.", "man:sing woman:sing clock:2 | night", { fits: ["todavía"] }],
      ],
      borrows: [{ sentence: "convo/45/18", fits: ["todavía"] }],
    },
  ],
});

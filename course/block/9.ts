import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Con", "With"],
      narration: "[Con] means with.",
      examples: [
        ["¿Vienes *con* nosotros al cine?", "Are you coming to the movies *with* us?", "ana:come luis:walk emma:walk | cinema"],
        ["Nosotras hablamos español *con* Diego.", "We speak Spanish *with* Diego.", "emma:talk!'¡Hola!' valeria:talk diego:listen", { voice: "woman" }],
        ["Corta el pan *con* este cuchillo.", "Cut the bread *with* this knife.", "knife bread"],
        ["Mi abuela cocina *con* mucho amor.", "My grandma cooks *with* a lot of love.", "carmen:cook heart | kitchen"],
        ["Nosotros queremos un hotel *con* piscina.", "We want a hotel *with* a pool.", "hotel swimming-pool"],
        ["Ellos juegan *con* el perro.", "They're playing *with* the dog.", "mateo:throw+ball dog:jump sofia:run | garden"],
      ],
      borrows: [
        "verb/16/2",
        "block/14/10",
        "block/40/9",
        "block/41/3",
        "convo/25/4",
        "verb/104/2",
        "verb/59/3",
        "vocab/39/1",
        "block/32/9",
        "block/18/6",
        "verb/37/4",
        "verb/47/6",
        "block/41/8",
        "block/40/14",
        "verb/48/5",
        "verb/147/5",
        "convo/1/12",
        "verb/160/2",
        "block/80/2",
      ],
    },
    {
      title: ["Sin", "Without"],
      narration: "[Sin] means without.",
      examples: [
        ["No salgas *sin* desayunar.", "Don't leave *without* having breakfast.", "carmen:talk!croissant pablo:run"],
        ["Un café *sin* azúcar, por favor.", "A coffee *without* (any) sugar, please.", "coffee no sugar"],
        ["No puede entrar *sin* su boleto.", "You can't go in *without* your ticket.", "police:stop man:shrug no ticket.big", { voice: "man" }],
        ["Mi abuelo no ve nada *sin* lentes.", "My grandpa can't see a thing *without* (his) glasses.", "man.old:search glasses", { fits: ["sin sus"] }],
        ["Hoy nadie sale *sin* paraguas.", "Nobody is going out *without* (an) umbrella today.", "man:umbrella woman:umbrella emma:umbrella | street rain"],
      ],
      borrows: ["block/31/2", "verb/7/7", "verb/3/4", "verb/104/3", "verb/36/5", "verb/87/3", "block/32/4"],
    },
  ],
});

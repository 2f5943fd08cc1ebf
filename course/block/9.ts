import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Con", "With"],
      narration: "[Con] means with.",
      examples: [
        ["¿Vienes *con* nosotros al cine?", "Are you coming to the movies *with* us?", "ana:come luis emma | cinema"],
        ["Emma practica español *con* Diego.", "Emma practices Spanish *with* Diego.", "emma:talk!'¡Hola!' diego:listen"],
        ["Corta el pan *con* este cuchillo.", "Cut the bread *with* this knife.", "knife bread"],
        ["Mi abuela cocina *con* mucho amor.", "My grandma cooks *with* a lot of love.", "carmen:cook heart | kitchen"],
        ["Buscamos un hotel *con* piscina.", "We're looking for a hotel *with* a pool.", "hotel swimming-pool"],
        ["Los niños juegan *con* el perro.", "The children are playing *with* the dog.", "mateo:throw+ball dog sofia | garden"],
      ],
    },
    {
      title: ["Sin", "Without"],
      narration: "[Sin] means without.",
      examples: [
        ["No salgas *sin* desayunar.", "Don't leave *without* having breakfast.", "carmen:talk!croissant pablo:run"],
        ["Un café *sin* azúcar, por favor.", "A coffee *without* (any) sugar, please.", "coffee no sugar"],
        ["No puede entrar *sin* su boleto.", "You can't go in *without* your ticket.", "police:stop man no ticket.big", { voice: "man" }],
        ["Mi abuelo no ve nada *sin* lentes.", "My grandpa can't see a thing *without* (his) glasses.", "ramon:search glasses"],
        ["Hoy nadie sale *sin* paraguas.", "Nobody is going out *without* (an) umbrella today.", "man:umbrella woman:umbrella emma:umbrella | street rain"],
      ],
    },
  ],
});

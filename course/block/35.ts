import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    'An object pronoun takes the place of a person or thing: "I know Ana" becomes "I know her".',
    "In Spanish it stands before the verb: [Ana me llama], Ana calls me. Don't say [Ana llama me]. But a command to do something has it at the end: [¡Llámame!], call me!",
    'The hard part is telling a direct object from an indirect one. "I give you the book": the book is what I give, the direct object. You get it, so you are the indirect object.',
    "Let's begin with the easy ones: [me], [te] and [nos] are the same in both cases.",
  ],
  sections: [
    {
      title: ["Me", "Me"],
      examples: [
        ["¿*Me* pasas la sal, por favor?", "Could you pass *me* the salt, please?", "luis:give+salt ana:dine"],
        ["Los vecinos *me* prestaron su escalera.", "The neighbors lent *me* their ladder.", "man:carry+ladder luis:thank"],
        ["Nadie *me* entiende a las seis de la mañana.", "Nobody understands *me* at six in the morning.", "emma:tired!'...' clock:6"],
        ["Ese perro *me* está mirando.", "That dog is looking at *me*.", "dog pablo:eat+hamburger"],
        ["Mi abuela *me* llama todos los días.", "My grandma calls *me* every day.", "carmen:phone sofia:phone"],
      ],
      borrows: ["block/10/6", "verb/27/3", "block/3/8", "verb/100/1", "convo/25/14", "verb/27/4", "verb/24/1", "vocab/90/1", "convo/72/23", "block/49/5", "convo/56/8"],
    },
    {
      title: ["Te", "You"],
      examples: [
        ["*Te* quiero mucho, mamá.", "I love *you* very much, Mom.", "mateo:hug ana", { hint: "Informal" }],
        ["Yo *te* traje un café.", "I brought *you* a coffee.", "emma:give+coffee ana:work", { hint: "Informal" }],
        ["No *te* escucho porque hay mucho ruido.", "I can't hear *you* because it's too noisy.", "man:phone loudspeaker.loud", { hint: "Informal" }],
        ["¿Quién *te* enseñó a cocinar así?", "Who taught *you* to cook like that?", "emma:love diego:cook | kitchen", { hint: "Informal" }],
      ],
      borrowedHint: "informal",
      borrows: ["convo/41/1", "block/83/8", "verb/161/3", "convo/42/1", "convo/26/4", "convo/44/6", "verb/87/5", "vocab/36/9", "convo/52/18"],
    },
    {
      title: ["Nos", "Us"],
      examples: [
        ["¿*Nos* toma una foto, por favor?", "Could you take a picture of *us*, please?", "man:photograph ana:hug luis"],
        ["El taxi *nos* espera afuera.", "The taxi is waiting for *us* outside.", "taxi ana+luggage luis+luggage"],
        ["Mi tío *nos* contó un chiste malísimo.", "My uncle told *us* a terrible joke.", "pablo:laugh sofia:bored mateo:bored"],
        ["Los abuelos *nos* invitaron a cenar.", "Our grandparents invited *us* to dinner.", "carmen:come ramon:carry+soup sofia:run mateo:run"],
      ],
      borrows: ["vocab/88/14", "verb/30/3", ["verb/16/6", "-nos", "us"], ["convo/34/22", "-nos", "us"]],
    },
  ],
});

import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "These pronouns stand after a preposition, a short word such as [para], [con] or [sin]: [para ti], for you.",
    'English uses the same word in "I see him" and "for him". Spanish uses two: [Lo veo], but [para él].',
    "This lesson and the next two show you every one of them.",
    "There is little to learn: they are the pronouns you know, [usted], [él], [ella] and so on. Only [yo] and [tú] change, to [mí] and [ti]: for me is [para mí], never [para yo].",
  ],
  sections: [
    {
      title: ["Mí", "Me"],
      examples: [
        ["¿Hay una carta para *mí* en la mesa?", "Is there a letter for *me* on the table?", "emma:ask envelope on table"],
        ["¡No empiecen sin *mí*!", "Don't start without *me*!", "pablo:run carmen:dine"],
        ["Mi gato duerme encima de *mí*.", "My cat sleeps on top of *me*.", "cat:sleep on emma:lie-down | bedroom night"],
      ],
      borrows: ["verb/76/1", "convo/48/11", "block/56/8", "verb/168/6", "convo/46/20"],
    },
    {
      title: ["Ti", "You (informal)"],
      examples: [
        ["Esta canción es para *ti*.", "This song is for *you*.", "luis:guitar ana:love", { hint: "Informal" }],
        ["Ven, tengo algo para *ti*.", "Come here. I have something for *you*.", "carmen:give+gift sofia:run"],
        ["Guardé un pedazo de pastel para *ti*.", "I saved a piece of cake for *you*.", "pablo:give+cake emma:happy", { hint: "Informal" }],
      ],
      borrowedHint: "informal",
      borrows: ["vocab/40/11", "verb/3/5", "verb/101/6", "convo/53/13"],
    },
    {
      title: ["Usted", "You (formal)"],
      narration: "These pronouns are the same as the subject pronouns, except for [mí] and [ti].",
      examples: [
        ["Hay una llamada para *usted*.", "There's a call for *you*.", "woman:give+telephone businessman:take | office", { hint: "Formal" }],
        ["Doctora, el hospital no es lo mismo sin *usted*.", "Doctor, the hospital isn't the same without *you*.", "nurse:cry valeria+luggage | hospital", { hint: "Formal", voice: "woman" }],
        ["Estoy de acuerdo con *usted*.", "I agree with *you*.", "woman:like boss:talk | meeting-room", { hint: "Formal" }],
      ],
      borrowedHint: "formal",
      borrows: ["convo/9/19", "convo/35/10", "convo/48/17", "convo/68/6", "convo/37/9"],
    },
    {
      title: ["Él / Ella", "Him / Her"],
      examples: [
        ["No te preocupes por *él*. Sabe nadar.", "Don't worry about *him*. He can swim.", "mateo:swim ana:afraid | pool"],
        ["¿Qué sabes de *él*?", "What do you know about *him*?", "emma:whisper ana:listen *man"],
        ["Hoy cocinamos para *ella* porque es su cumpleaños.", "Today we're cooking for *her* because it's her birthday.", "luis:cook mateo:carry+cake ana:happy"],
        ["Vivo muy cerca de *ella*.", "I live very close to *her*.", "emma house.small *woman house.small"],
        ["Los niños corren hacia *ella*.", "The children are running toward *her*.", "sofia:run mateo:run carmen:happy"],
      ],
      borrows: ["block/71/2", "verb/61/3", "verb/55/4", "verb/75/6", "convo/47/19"],
    },
  ],
});

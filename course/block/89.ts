import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["Los diminutivos y superlativos", "Diminutives & Superlatives"],
  intro: [
    "Spanish loves to put *-ito* or *-ita* at the end of a word.",
    "Mostly this says that something is small or young, or that you are fond of it.",
    "It works like the ending of dogg*y* or pigg*y* in English, but grown-ups use it all day long: [Un momentito] is not baby talk.",
    "A word that ends in O or A loses that letter first: [hermano], [hermanito], little brother; [hermana], [hermanita], little sister. The consonant before it keeps its sound, so its spelling may change: [poco], [poquito]; [amigo], [amiguito].",
  ],
  sections: [
    {
      title: ["en: Add [-ito]", "Masculine"],
      narration: "Use [ito] for masculine words.",
      skipsHeading: true,
      examples: [
        ["Gat*o* / Gat*ito*", "Cat / Kitten", "cat.big cat.small"],
        ["Abuel*o* / Abuel*ito*", "Grandfather / Grandpa (with love)", "ramon:love"],
        ["Perr*o* / Perr*ito*", "Dog / Puppy", "dog.big dog.small"],
        ["Moment*o* / Moment*ito*", "Moment / Just a moment", "span:1 woman:phone"],
      ],
    },
    {
      title: ["en: Add [-ita]", "Feminine"],
      narration: "Use [ita] for feminine words.",
      skipsHeading: true,
      examples: [
        ["Cas*a* / Cas*ita*", "House / Little house", "house.big house.small"],
        ["Abuel*a* / Abuel*ita*", "Grandmother / Grandma (with love)", "carmen:love"],
        ["Mes*a* / Mes*ita*", "Table / Little table", "table.big table.small"],
      ],
    },
    {
      title: ["en: Add [-cito] or [-cita]", "Masc. / Fem."],
      heading: { english: "Masculine / Feminine" },
      narration: "When the word ends in E, N or R, mostly use [cito] and [cita] instead.",
      skipsHeading: true,
      examples: [
        ["Caf*é* / Cafe*cito*", "Coffee / A nice little coffee", "coffee diego:smile"],
        ["Rató*n* / Raton*cito*", "Mouse / Little mouse", "mouse.big mouse.small"],
        ["Nub*e* / Nube*cita*", "Cloud / Little cloud", "cloud.big cloud.small"],
        ["Amo*r* / Amor*cito*", "Love / Sweetheart", "luis:love ana:love"],
      ],
    },
    {
      title: ["-ísimo(s) / -ísima(s)", "Superlative"],
      heading: { foreign: "-ísimo(s)\n-ísima(s)" },
      narration: "Add [ísimo] or [ísima] to make a word stronger, like very in English. For example:",
      skipsHeading: true,
      examples: [
        ["Car*o* / Car*ísimo*", "Expensive / *Very* expensive", "watch.expensive price:900"],
        ["Cansad*o* / Cansad*ísimo*", "Tired / *Very* tired", "man:tired"],
        ["Grand*e* / Grand*ísimo*", "Big / *Very* big", "boy elephant", { fits: ["ísima", "ote", "ota"] }],
        ["Barat*o* / Barat*ísimo*", "Cheap / *Very* cheap", "shoe.cheap price:2"],
        ["Buen*a* / Buen*ísima*", "Good / *Very* good", "mateo:eat+soup"],
        ["Much*as* gracias / Much*ísimas* gracias", "Thank you very much / Thank you very, *very* much", "woman:thank man:give+flowers"],
      ],
    },
  ],
});

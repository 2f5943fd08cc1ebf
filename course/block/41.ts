import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "ochre",
  intro: [
    "[Su] and its plural, [sus], are short words with many meanings. The plural follows the things, not their owners: their house is [su casa], never [sus casa].",
    "They can mean his, her, your or their. Who is meant? The rest of the sentence tells you.",
  ],
  sections: [
    {
      title: ["Su / Sus", "His / Her"],
      heading: { foreign: "Su _(singular)_\nSus _(plural)_" },
      examples: [
        ["Diego ama *su* trabajo.", "Diego loves *his* job.", "diego:love+coffee | restaurant"],
        ["Carmen no le da *su* receta a nadie.", "Carmen doesn't give anyone *her* recipe.", "carmen:cook woman:ask>page | kitchen"],
        ["Mateo juega con *sus* verduras.", "Mateo is playing with *his* vegetables.", "mateo:throw+broccoli carrot | kitchen"],
        ["Ana escribe todo en *sus* cuadernos.", "Ana writes everything in *her* notebooks.", "ana:write 3 notebook"],
      ],
      borrows: [
        "block/24/4",
        "verb/43/1",
        "verb/67/1",
        "verb/60/1",
        "block/66/2",
        "verb/20/2",
        "block/84/5",
        "verb/54/1",
        "verb/59/3",
        "block/24/5",
        "block/4/6",
        "verb/103/4",
        "verb/101/4",
        "verb/26/4",
        "verb/23/1",
        "verb/167/7",
        "verb/49/1",
        "block/16/6",
        "verb/152/3",
        "verb/58/6",
      ],
    },
    {
      title: ["Su / Sus", "Your"],
      heading: { foreign: "Su _(singular)_\nSus _(plural)_", english: "Your (plural / formal)" },
      skipsHeading: true,
      examples: [
        ["Señor, ¿este es *su* paraguas?", "Sir, is this *your* umbrella?", "girl:give+closed-umbrella businessman:thank", { hint: "Formal" }],
        ["¡Niños, *su* cena está lista!", "Kids, *your* dinner is ready!", "luis:carry+soup sofia:run mateo:run | kitchen", { hint: "Plural", voice: "man" }],
        ["¿Me muestra *sus* documentos, por favor?", "Can I see *your* documents, please?", "police-officer woman:give+passport", { hint: "Formal" }],
        ["Doctora, ¿viaja con *sus* hijos?", "Doctor, are you traveling with *your* children?", "flight-attendant:ask valeria.casual:travel boy:walk girl:walk | airport", { hint: "Formal" }],
      ],
      borrowedHint: "formal",
      borrows: ["verb/18/2", "convo/20/19", "verb/25/5", "convo/6/7", "convo/47/2", "block/9/9", "convo/29/15", "verb/102/2", "verb/9/1", "convo/32/1", "convo/34/23", "verb/23/5"],
    },
    {
      title: ["Su / Sus", "Their"],
      heading: { foreign: "Su _(singular)_\nSus _(plural)_" },
      skipsHeading: true,
      examples: [
        ["Mis abuelos venden *su* casa.", "My grandparents are selling *their* house.", "ramon:wave carmen:wave house sign:'SE VENDE'"],
        ["Ellos buscan *sus* pasaportes.", "They're looking for *their* passports.", "tourist:search>passport tourist:search | airport"],
        ["Ellas abren *su* tienda a las nueve.", "They open *their* store at nine.", "woman:wave woman:wave clock:9 | shop"],
        ["Los vecinos pintaron *su* puerta de amarillo.", "The neighbors painted *their* door yellow.", "man:paint door.yellow woman:happy"],
      ],
      borrows: ["verb/30/1", "block/35/2", "block/4/5", "block/72/4", "block/75/7", "vocab/87/1", "block/68/8", "verb/42/4", "verb/7/13"],
    },
  ],
});

import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  intro: ["[Su] and its plural, [sus], are short words with many meanings.", "They can mean his, her, your or their. Who is meant? The rest of the sentence tells you."],
  sections: [
    {
      title: ["Su / Sus", "His / Her"],
      sideTitle: { foreign: "Su _(singular)_\nSus _(plural)_" },
      examples: [
        ["Diego ama *su* trabajo.", "Diego loves *his* job.", "diego:love+coffee | restaurant"],
        ["Carmen no le da *su* receta a nadie.", "Carmen doesn't give anyone *her* recipe.", "carmen:cook woman:ask>page | kitchen"],
        ["Mateo juega con *sus* verduras.", "Mateo is playing with *his* vegetables.", "mateo:smile broccoli carrot on table"],
        ["Ana escribe todo en *sus* cuadernos.", "Ana writes everything in *her* notebooks.", "ana:write 3 notebook"],
      ],
    },
    {
      title: ["Su / Sus", "Your"],
      sideTitle: { foreign: "Su _(singular)_\nSus _(plural)_", english: "Your (plural / formal)" },
      skipTitle: true,
      examples: [
        ["Señor, ¿este es *su* paraguas?", "Sir, is this *your* umbrella?", "girl:give+closed-umbrella businessman", { hint: "Formal" }],
        ["¡Niños, *su* cena está lista!", "Kids, *your* dinner is ready!", "luis:carry+soup sofia:run mateo:run | kitchen", { hint: "Plural", voice: "man" }],
        ["¿Me muestra *sus* documentos, por favor?", "Can I see *your* documents, please?", "police-officer woman:give+passport", { hint: "Formal" }],
        ["Doctora, ¿viaja con *sus* hijos?", "Doctor, are you traveling with *your* children?", "flight-attendant:ask valeria.casual boy girl | airport", { hint: "Formal" }],
      ],
    },
    {
      title: ["Su / Sus", "Their"],
      sideTitle: { foreign: "Su _(singular)_\nSus _(plural)_" },
      skipTitle: true,
      examples: [
        ["Mis abuelos venden *su* casa.", "My grandparents are selling *their* house.", "ramon carmen house sign:'SE VENDE'"],
        ["Los turistas buscan *sus* pasaportes.", "The tourists are looking for *their* passports.", "tourist:search>passport tourist:search | airport"],
        ["Ellas abren *su* tienda a las nueve.", "They open *their* store at nine.", "woman:wave woman:wave clock:9 | shop"],
        ["Los vecinos pintaron *su* puerta de amarillo.", "The neighbors painted *their* door yellow.", "man:paint woman:happy door.yellow"],
      ],
    },
  ],
});

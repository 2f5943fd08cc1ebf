import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  intro: [
    "In this course you meet three words for you. To one person you say [tú] or [usted]: [tú] to family, friends and children, [usted] to people you treat with respect.",
    "To more than one person you say [ustedes]. In Argentina and much of Central America friends say *vos* instead of [tú]; in Spain several friends are *vosotros*.",
  ],
  sections: [
    {
      title: ["Tú", "You (informal)"],
      narration: "[Tú] means you. It is for family, friends and children.",
      examples: [
        ["¡Ah, eres *tú*! Pasa.", "Oh, it's *you*! Come in.", "carmen:greet open-door pablo:wave"],
        ["¿Y *tú*, de dónde eres?", "And *you*, where are you from?", "diego:ask emma>usa"],
        ["*Tú* siempre tienes hambre.", "*You*'re always hungry.", "sofia:point *pablo:belly>hamburger", { hint: "Informal" }],
        ["Yo pongo la música y *tú* traes los tacos.", "I'll bring the music, and *you* bring the tacos.", "pablo:guitar emma+taco | party"],
      ],
    },
    {
      title: ["Usted", "You (formal)"],
      narration: "[Usted] also means you. It is polite: for older people, for strangers, at work.",
      examples: [
        ["Buenos días, doctora. ¿Cómo está *usted*?", "Good morning, Doctor. How are *you*?", "woman:greet valeria | hospital"],
        ["Pase *usted*, por favor.", "After *you*, please.", "open-door pablo:greet carmen:walk", { hint: "Formal" }],
        ["¿*Usted* también espera el autobús?", "Are *you* waiting for the bus too?", "emma:ask ramon:wait | bus-stop-place", { hint: "Formal" }],
        ["¿Es *usted* la nueva maestra?", "Are *you* the new teacher?", "luis:ask teacher:teach | classroom", { hint: "Formal" }],
      ],
    },
    {
      title: ["Ustedes", "You (plural)"],
      narration: "[Ustedes] means you when you talk to more than one person.",
      examples: [
        ["¿*Ustedes* son hermanos?", "Are *you* brother and sister?", "emma:ask sofia mateo"],
        ["Niños, ¿*ustedes* se comieron el pastel?", "Kids, did *you* eat the cake?", "luis:angry sofia:lie mateo:eat+cake"],
        ["¿Cuándo vienen *ustedes* a visitarnos?", "When are *you* coming to visit us?", "carmen:phone>calendar ramon"],
      ],
    },
  ],
});

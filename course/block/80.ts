import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["Los verbos: El subjuntivo", "Verbs: Subjunctive"],
  intro: [
    "The subjunctive is for what isn't a plain fact: wishes, feelings, doubts, and what is necessary or uncertain.",
    "Native speakers use it without thinking. For learners it is an advanced subject, so take your time.",
    "It joins two people, each with a verb, by the word *that*: [Quiero que comas], I want that you eat.",
    "English says I want you to eat. Don't copy that: [Quiero tú comer] is wrong.",
    "English often leaves out *that*. Spanish keeps its [que].",
    "In this lesson the translations keep it, too, so they won't always sound natural.",
    "What calls for the subjunctive is shown in green.",
    "The word WEIRDO helps you remember the six cases: its letters are their initials.",
    "You'll find more examples in the express verb lessons and in the lessons on verb endings.",
  ],
  sections: [
    {
      title: ["en: W", "Wishes"],
      heading: { foreign: "en: *W*.E.I.R.D.O.", say: "en: Wishes" },
      narration: "Wishes: when you want somebody else to do something, the second verb is in the subjunctive.",
      skipsHeading: true,
      examples: [
        ["_Quiero_ *que* (tú) me *digas* la verdad.", "_I want_ *that you tell* me the truth.", "luis:ask mateo:lie+cookie"],
        ["_Esperamos_ *que ustedes cenen* con nosotros.", "_We hope_ *that you have dinner* with us.", "ana:come luis:carry+soup emma:happy tom:happy"],
      ],
    },
    {
      title: ["en: E", "Emotions"],
      heading: { foreign: "en: W.*E*.I.R.D.O.", say: "en: Emotions" },
      narration: "Emotions: it also follows what you feel about something that somebody does.",
      skipsHeading: true,
      examples: [
        ["_Me alegra_ *que* (ustedes) *hablen* otra vez.", "_I'm happy_ *that you're talking* again.", "ramon:happy luis:hug pablo"],
        ["_Me molesta_ *que* (él) no *lave* su taza.", "_It bothers me_ *that he doesn't wash* his cup.", "valeria:angry cup.dirty man:walk | office"],
      ],
    },
    {
      title: ["en: I", "Impersonal expressions"],
      heading: { foreign: "en: W.E.*I*.R.D.O.", say: "en: Impersonal expressions" },
      narration: "Impersonal expressions, such as 'it's important' or 'it's better', need the subjunctive when they are about somebody, but 'it's true' and 'it's certain' don't.",
      skipsHeading: true,
      examples: [
        ["_Es importante_ *que ella duerma* ocho horas.", "_It's important_ *that she sleep* eight hours.", "valeria:sleep span:8 | bedroom night"],
        ["_Es mejor_ *que yo cocine*. La última vez vinieron los bomberos.", "_It's better_ *that I cook*. Last time the firefighters came.", "ana:cook luis:sad firefighter | kitchen"],
      ],
    },
    {
      title: ["en: R", "Recommendations"],
      heading: { foreign: "en: W.E.I.*R*.D.O.", say: "en: Recommendations" },
      narration: "Recommendations: use it for what you advise, suggest or ask somebody to do.",
      skipsHeading: true,
      examples: [
        ["_Te recomiendo_ *que* (tú) *comas* algo antes de la cena de mi tía.", "_I recommend_ *that you eat* something before my aunt's dinner.", "luis:whisper emma:listen woman.old:cook"],
        ["_La doctora sugiere_ *que él trabaje* menos.", "_The doctor suggests_ *that he work* less.", "valeria:talk businessman:tired | hospital"],
      ],
    },
    {
      title: ["en: D", "Doubt or denial"],
      heading: { foreign: "en: W.E.I.R.*D*.O.", say: "en: Doubt or denial" },
      narration: "Doubt or denial: it follows what you doubt or don't believe, but not [creo que], I believe that.",
      skipsHeading: true,
      examples: [
        ["_Dudo_ *que* (ellos) me *inviten* otra vez.", "_I doubt_ *that they'll invite* me again.", "pablo:sad plate.broken woman:angry man:angry"],
        ["_No creo_ *que* (ustedes) *canten* mejor que el perro.", "_I don't believe_ *that you sing* better than the dog.", "emma:laugh ramon:sing carmen:sing dog:sing"],
      ],
    },
    {
      title: ["en: O", "Ojalá"],
      heading: { foreign: "en: W.E.I.R.D.*O*.", say: "Ojalá" },
      narration: "[Ojalá] means 'hopefully' and always calls for the subjunctive.",
      examples: [
        ["_Ojalá_ *que usted gane* la lotería y me invite a cenar.", "_Hopefully_ *(that) you win* the lottery and invite me to dinner.", "emma:pray ramon:happy+ticket"],
        ["_Ojalá_ *que nosotros lleguemos* antes que la lluvia.", "_Hopefully_ *(that) we get there* before the rain.", "ana:run luis:run | street cloudy"],
      ],
    },
  ],
});

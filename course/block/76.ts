import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  title: ["Los verbos: El futuro simple", "Verbs: Simple Future"],
  sections: [
    {
      title: ["El futuro simple", "The simple future"],
      narration: "[El futuro simple] = the simple future = what will happen (will + infinitive).",
      skipsHeading: true,
      examples: [
        ["Este año *yo cocinaré* más y pediré menos pizza.", "This year *I'll cook* more and order less pizza.", "pablo:cook no pizza"],
        ["*Te dormirás* antes de las once. ¡Lo prometiste!", "*You'll go to sleep* before eleven. You promised!", "ana:point luis:watch-tv clock:11 | living-room night"],
        ["*Él hablará* menos y escuchará más.", "*He'll talk* less and listen more.", "pablo:listen emma:talk"],
        ["*Nosotros comeremos* verduras todos los días, menos los domingos.", "*We'll eat* vegetables every day, except on Sundays.", "luis:eat+carrot ana:eat+broccoli"],
        ["*Ustedes lavarán* el carro una vez al mes.", "*You'll wash* the car once a month.", "carmen:point sofia:paint+sponge mateo+bucket car"],
        ["*Ellas cantarán* en la ducha, pero más bajo.", "*They'll sing* in the shower, but more quietly.", "woman:shower!musical-note woman:shower!musical-note | bathroom"],
      ],
    },
  ],
});

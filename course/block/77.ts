import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  title: ["Los verbos: El condicional", "Verbs: The conditional"],
  intro: [
    "The conditional tells what would happen. It isn't certain, because it depends on an if.",
    "English adds would. Spanish has an ending for each person instead: [comería], I would eat. But for old habits, as in every summer we would swim, Spanish says [nadábamos], not [nadaríamos].",
  ],
  sections: [
    {
      title: ["El condicional", "The conditional"],
      skipsHeading: true,
      examples: [
        ["Si ganara la lotería, *cocinaría* solo por gusto.", "If I won the lottery, *I would cook* just for fun.", "emma:cook ticket money"],
        ["Si tuvieras un millón de dólares, ¿*hablarías* conmigo?", "If you had a million dollars, *would you talk* to me?", "pablo:ask emma+money"],
        ["Si mi hermano fuera rico, *dormiría* hasta el mediodía.", "If my brother were rich, *he would sleep* until noon.", "man:sleep money clock:12 | bedroom"],
        ["Si fuéramos ricos, *nos compraríamos* una isla sin vecinos.", "If we were rich, *we would buy ourselves* an island without neighbors.", "ana:think>island luis:think>island"],
        ["Si ustedes fueran millonarios, ¿*lavarían* sus propios platos?", "If you were millionaires, *would you wash* your own dishes?", "sofia:ask man:wash+plate woman+money"],
        ["Si nadie escuchara, *ellos cantarían* mucho mejor.", "If nobody were listening, *they would sing* much better.", "ramon:sing cat:sleep carmen:sing"],
      ],
    },
  ],
});

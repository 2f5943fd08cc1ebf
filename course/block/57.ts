import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "ochre",
  intro: [
    "Many questions begin with a question word: when, why, where, how. A word such as [de] goes in front of it, not at the end: Where are you from? is [¿De dónde eres?], never [¿Dónde eres de?]",
    "This lesson and the next ones show the question words that you need every day. All of them are written with an accent.",
  ],
  sections: [
    {
      title: ["Cuándo", "When"],
      examples: [
        ["¿*Cuándo* es el cumpleaños de Carmen?", "*When* is Carmen's birthday?", "sofia:ask mateo:think>birthday-cake"],
        ["¿*Cuándo* abre el museo?", "*When* does the museum open?", "tourist:ask museum clock", { fits: ["a qué hora"] }],
        ["¿*Cuándo* vamos a comer?", "*When* are we going to eat?", "sofia:belly>hamburger luis:cook | kitchen", { fits: ["a qué hora"] }],
        ["¿*Cuándo* regresa Emma de su viaje?", "*When* is Emma coming back from her trip?", "ana:ask luis:think>emma"],
      ],
      borrows: ["vocab/36/1", "convo/15/11", "convo/36/13", "convo/16/8", "convo/7/3", "convo/5/5", "convo/56/15"],
    },
    {
      title: ["Por qué", "Why"],
      examples: [
        ["¿*Por qué* llora Mateo?", "*Why* is Mateo crying?", "luis:ask mateo:cry"],
        ["¿*Por qué* está cerrada la farmacia?", "*Why* is the pharmacy closed?", "man:ask sign:'CERRADO'"],
        ["Emma, ¿*por qué* estudias español?", "Emma, *why* are you studying Spanish?", "diego:ask spain emma:read"],
        ["¿*Por qué* no me llamaste?", "*Why* didn't you call me?", "woman:angry+mobile-phone man:shrug"],
      ],
      borrows: ["convo/28/7", "verb/89/2", "convo/48/3", "verb/102/2", "convo/44/1", "convo/31/9", "verb/143/5", "convo/72/15", "block/49/5"],
    },
    {
      title: ["Dónde", "Where"],
      narration: "[Dónde] means where.",
      examples: [
        ["¿*Dónde* está el baño?", "*Where* is the bathroom?", "man:ask toilet", { fits: ["en dónde"] }],
        ["¿*Dónde* vive usted?", "*Where* do you live?", "emma:ask woman:think>house", { fits: ["en dónde"] }],
        ["¿*Dónde* compraste esos zapatos?", "*Where* did you buy those shoes?", "woman:ask pablo:happy shoe shoe", { fits: ["en dónde"] }],
      ],
      borrows: [
        { sentence: ["block/40/2", "dónde", "where"], fits: ["en dónde"] },
        { sentence: "convo/2/10", fits: ["en dónde"] },
        { sentence: ["convo/34/8", "dónde", "where"], fits: ["en dónde"] },
        { sentence: "verb/48/2", fits: ["en dónde"] },
        { sentence: "convo/18/18", fits: ["en dónde"] },
        { sentence: "block/14/12", fits: ["en dónde"] },
        { sentence: "convo/27/4", fits: ["en dónde"] },
        { sentence: "convo/70/17", fits: ["en dónde"] },
        { sentence: ["convo/13/17", "dónde", "where"], fits: ["en dónde"] },
      ],
    },
    {
      title: ["Adónde", "Where"],
      narration: "[Adónde] means where to.",
      examples: [
        ["¿*Adónde* va este autobús?", "*(To) where* does this bus go?", "emma:ask bus | street", { fits: ["dónde", "para dónde", "hacia dónde"] }],
        ["¿*Adónde* va Pablo tan temprano?", "*Where* is Pablo going so early?", "ana:ask pablo:walk clock:6", { fits: ["dónde", "para dónde", "hacia dónde"] }],
        ["¿*Adónde* quieren ir de vacaciones Ana y Luis?", "*Where* do Ana and Luis want to go on vacation?", "emma:ask ana:think>beach luis:think>mountain", { fits: ["dónde"] }],
      ],
      borrows: [
        { sentence: "vocab/39/1", fits: ["dónde", "para dónde", "hacia dónde"] },
        { sentence: "convo/29/1", fits: ["dónde", "para dónde", "hacia dónde"] },
        { sentence: "convo/54/2", fits: ["dónde"] },
        { sentence: "convo/72/19", fits: ["dónde"] },
      ],
    },
  ],
});

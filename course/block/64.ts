import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  title: ["Hay", "There is / There are"],
  sections: [
    {
      title: ["Hay", "There is"],
      heading: { english: "There is / There are" },
      narration: "[Hay] means there is, and also there are. But when you point at somebody, say [ahí está]: [Ahí está Ana], there's Ana.",
      examples: [
        ["*Hay* un gato en el techo.", "*There's* a cat on the roof.", "cat on house"],
        ["*Hay* café en la cocina.", "*There's* coffee in the kitchen.", "coffee on table | kitchen"],
        ["*Hay* dos farmacias en esta calle.", "*There are* two drugstores on this street.", "sign:'FARMACIA' sign:'FARMACIA' | street"],
        ["En la clase de Sofía *hay* ocho estudiantes.", "*There are* eight students in Sofía's class.", "sofia 4 boy 3 girl | classroom"],
      ],
      borrows: [
        "convo/28/8",
        "block/16/9",
        "convo/40/21",
        "block/84/7",
        "convo/29/17",
        "verb/162/5",
        "vocab/38/8",
        "verb/35/5",
        "convo/49/18",
        "block/10/13",
        { sentence: "convo/54/18", fits: ["habrá"] },
        "block/19/8",
        "convo/7/6",
        "verb/160/6",
        "convo/72/1",
      ],
    },
    {
      title: ["No hay", "There isn't"],
      heading: { english: "There isn't / There aren't" },
      examples: [
        ["*No hay* nada en el refrigerador de Pablo.", "*There's nothing* in Pablo's refrigerator.", "pablo:sad refrigerator"],
        ["*No hay* nada mejor que el café de Diego.", "*There's nothing* better than Diego's coffee.", "emma:love+coffee diego:proud | restaurant"],
        ["*No hay* clases los sábados.", "*There are*n't any classes on Saturdays.", "boy:jump girl:jump day:saturday"],
        ["Hoy *no hay* tren.", "*There is*n't a train today.", "emma:sad no train"],
      ],
      borrows: [
        "block/83/11",
        ["vocab/38/7", "no hay", "there is nothing"],
        ["verb/43/2", "no hay", "there's nobody"],
        ["convo/16/16", "no hay", "there's nobody"],
        ["vocab/88/11", "no hay", "there's no"],
        ["block/54/2", "no hay", "there's no"],
      ],
    },
    {
      title: ["¿Hay?", "Is there?"],
      heading: { english: "Is there? / Are there?" },
      narration: "[¿Hay?] means is there? and are there?",
      examples: [
        ["¿*Hay* un banco cerca de aquí?", "*Is there* a bank near here?", "tourist:ask>bank woman:point | street"],
        ["¿*Hay* leche en el refrigerador?", "*Is there* milk in the refrigerator?", "pablo:think>milk refrigerator"],
        ["¿*Hay* preguntas?", "*Are there* any questions?", "teacher:ask girl:raise-hand | classroom"],
        ["¿*Hay* tiburones en esta playa?", "*Are there* sharks at this beach?", "emma:afraid>shark | beach"],
      ],
      borrows: ["vocab/39/8", "vocab/8/6", "convo/42/14", "convo/17/6"],
    },
    {
      title: ["Hay +", "Other tenses"],
      heading: { foreign: "Hay (haber)" },
      narration: "[Hay] comes from a verb ([haber]), so it has other tenses too. It has no plural: [había] is there was and there were.",
      skipsHeading: true,
      examples: [
        ["*Había* mucha gente en la fiesta de Pablo.", "*There were* a lot of people at Pablo's party.", "pablo:happy man:dance woman:dance woman:dance | party", { fits: ["hubo"] }],
        ["Antes *había* un cine aquí.", "*There used to be* a movie theater here.", "ramon:think>popcorn | street"],
        ["Esta noche *habrá* una tormenta.", "*There will be* a storm tonight.", "house | storm night", { fits: ["va a haber"] }],
        ["*Habrá* pizza para todos.", "*There will be* pizza for everyone.", "diego:carry+pizza sofia:happy mateo:happy", { fits: ["va a haber"] }],
      ],
      borrows: ["convo/37/14", { sentence: ["block/10/8", "había", "there was"], fits: ["hubo"] }, { sentence: ["convo/54/8", "había", "there was"], fits: ["hubo"] }],
    },
  ],
});

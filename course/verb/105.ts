import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    [
      "Tienes que *tratar* de no reírte.",
      "You have *to try* not to laugh. (informal)",
      "ana:whisper mateo:shy~laugh | church",
      { note: "To try to do something is *tratar de*. Without *de*, *tratar* is to treat somebody." },
    ],
    ["*Tú* siempre *tratas* de cantar más alto que todos.", "*You* always *try* to sing louder than everyone.", "sofia:point carmen:sing | church"],
    ["*Traté* de parecer serio, pero vi a la abuela.", "*I tried* to look serious, but then I saw Grandma.", "luis:laugh carmen:sing | church", { voice: "man" }],
    ["*El cura trataba* de hablar, pero la abuela todavía cantaba.", "*The priest was trying* to speak, but Grandma was still singing.", "priest:talk carmen:sing | church"],
    ["*Mis hijos tratarán* de cantar así toda la semana.", "*My kids will try* to sing like that all week.", "sofia:sing mateo:sing ana:headache | living-room"],
    ["*Yo trataría* de cantar, pero la abuela no me deja.", "*I would try* to sing, but Grandma won't let me.", "luis:shrug carmen:sing | church", { voice: "man" }],
  ],
  puzzle: "carmen:sing luis:laugh sofia:laugh | church",
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi loro quiere *hablar* con todo el mundo.", "My parrot wants *to talk* to everybody.", "parrot!'¡Hola!' man:laugh | hallway"],
    ["No puedo oírte: *estoy hablando* con el loro.", "I can't hear you. *I'm talking* to the parrot.", "emma:phone parrot:talk | living-room"],
    ["Anoche *el loro habló* durante toda la película.", "Last night *the parrot talked* during the whole movie.", "parrot:talk emma:angry television | living-room night"],
    ["*Los vecinos hablaban* de nosotros, y el loro lo repitió todo.", "*The neighbors were talking* about us, and the parrot repeated everything.", "man:whisper parrot:talk woman:listen | hallway"],
    ["Desde hoy *hablaremos* en voz baja.", "From today on, *we'll talk* quietly.", "emma:whisper parrot ana:listen | living-room", { voice: "woman" }],
    ["Por una galleta, *ese loro hablaría* hasta en chino.", "For a cookie, *that parrot would* even *speak* Chinese.", "cookie parrot:talk emma:laugh | living-room"],
  ],
  puzzle: "parrot:talk emma:laugh ana:laugh | living-room",
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Admiro* a tu abuela: toca la batería.", "*I admire* your grandma. She plays the drums.", "carmen:play-drums emma:applaud | garage-room", { voice: "woman" }],
    ["¿*Tú prefieres* la guitarra o el violín?", "*Do you prefer* the guitar or the violin?", "guitar emma:choose violin"],
    ["*El casco* me *protege* los oídos.", "*The helmet protects* my ears.", "carmen:play-drums pablo.helmet:happy | garage-room"],
    ["*Nosotros tocamos* la guitarra en el garaje todos los viernes.", "*We play* the guitar in the garage every Friday.", "luis:guitar pablo:guitar day:friday | garage-room", { voice: "man" }],
    ["¿*Ustedes recargan* las pilas del micrófono?", "*Do you recharge* the microphone's batteries?", "carmen:ask luis+battery electric-plug microphone | garage-room"],
    ["*Los vecinos esperan* un poco de silencio.", "*The neighbors expect* a little silence.", "man:wait woman:headache musical-notes | hallway"],
  ],
});

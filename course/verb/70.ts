import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Es fácil *perder* las llaves en esta casa.", "It's easy *to lose* your keys in this house.", "ana:walk key:fall | living-room"],
    ["Siempre *pierdo* un calcetín en la lavadora.", "*I* always *lose* a sock in the washing machine.", "luis:surprise+sock | bathroom"],
    ["*Mis hijos perdieron* la tortuga en la sala.", "*My kids lost* the turtle in the living room.", "sofia:search turtle mateo:search | living-room"],
    ["*Perdíamos* tres a cero cuando la tortuga entró a la cancha.", "*We were losing* three to nothing when the turtle came onto the field.", "mateo:surprise turtle soccer-ball | stadium"],
    ["Con esos zapatos, *tú perderás* la carrera contra la tortuga.", "In those shoes, *you'll lose* the race against the turtle.", "ana:run+high-heeled-shoe turtle:run | park"],
    ["Por una tortuga tan rápida, *yo perdería* la cabeza.", "*I would lose* my head over such a fast turtle.", "pablo:love turtle | park"],
  ],
  puzzle: "turtle sofia:happy mateo:happy | garden",
});

import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Quiero *encontrarme* con Diego, pero siempre llega tarde.", "I want *to meet* Diego, but he's always late.", "ana:wait diego:run | square"],
    ["*Diego* siempre *encuentra* a otros amigos por el camino.", "*Diego* always *meets* other friends along the way.", "diego:wave man:wave woman:wave | street"],
    ["¿A quién *encontraste* en el mercado?", "Who *did you meet* at the market? (informal)", "ana:ask diego+shopping-bags | market"],
    ["Cuando te llamé, *tú* te *encontrabas* con Ana en el parque.", "When I called you, *you were meeting* Ana in the park.", "diego:phone ana:wave | park"],
    ["*Ustedes* se *encontrarán* en la plaza a las ocho.", "*You'll meet* in the square at eight.", "carmen:point ana luis clock:8 | square"],
    ["Sin celulares, *mis amigos* nunca se *encontrarían*.", "Without cell phones, *my friends would* never *meet*.", "man:search woman:search phone | square"],
  ],
  puzzle: "diego:hug ana luis:wave | square",
});

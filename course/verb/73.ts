import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    [
      "Quiero *encontrarme* con Diego, pero siempre llega tarde.",
      "I want *to meet* Diego, but he's always late.",
      "luis:greet diego:late | square",
      { note: "*Encontrarse con* is to meet people you know. *Encontrar* alone is to find, and *conocer* is to meet for the first time." },
    ],
    ["*Diego* siempre se *encuentra* con otros amigos por el camino.", "*Diego* always *meets* other friends along the way.", "diego:wave man:wave woman:wave | street"],
    ["¿Con quién te *encontraste* en el mercado?", "Who *did you meet* at the market? (informal)", "ana:ask diego+shopping-bags | market"],
    ["Antes, *tú* te *encontrabas* con Ana en el parque todos los días.", "*You used to meet* Ana in the park every day.", "diego:greet ana:greet | park past"],
    ["*Ustedes* se *encontrarán* en la plaza a las ocho.", "*You'll meet* in the square at eight.", "ana:shake luis clock:8 | square"],
    ["Sin celulares, *mis amigos* nunca se *encontrarían*.", "Without cell phones, *my friends would* never *meet*.", "man:search woman:search phone | square"],
  ],
  puzzle: "diego:hug ana luis:wave | square",
});

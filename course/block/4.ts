import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Porque", "Because"],
      narration: "[Porque] means because.",
      examples: [
        ["No puedo hablar *porque* estoy en una reunión.", "I can't talk *because* I'm in a meeting.", "luis:shake-head+phone boss:talk | meeting-room", { fits: ["ya que", "pues"] }],
        ["Mateo está feliz *porque* hoy no hay clases.", "Mateo is happy *because* there's no school today.", "mateo:jump no school", { fits: ["ya que", "pues"] }],
        ["Abrimos la ventana *porque* hace calor.", "We're opening the window *because* it's hot.", "ana:hot open-window luis:hot", { fits: ["ya que", "pues"] }],
        ["Llevo el paraguas *porque* va a llover.", "I'm taking my umbrella *because* it's going to rain.", "emma:walk+closed-umbrella | street cloudy", { fits: ["ya que", "pues"] }],
        ["Mis vecinos no duermen *porque* su bebé llora mucho.", "My neighbors don't sleep *because* their baby cries a lot.", "man:tired baby:cry!'¡Buaaa!' woman:tired | bedroom night", { fits: ["ya que", "pues"] }],
        ["Emma estudia español *porque* su jefa es de México.", "Emma is learning Spanish *because* her boss is from Mexico.", "emma:read businesswoman!mexico | office", { fits: ["ya que", "pues"] }],
      ],
      borrows: [
        "convo/53/16",
        { sentence: "convo/4/4", fits: ["ya que", "pues"] },
        { sentence: "verb/10/8", fits: ["ya que", "pues"] },
        "convo/6/6",
        { sentence: "block/33/6", fits: ["ya que", "pues"] },
        { sentence: "block/31/12", fits: ["ya que", "pues"] },
        { sentence: "block/35/8", fits: ["ya que", "pues"] },
        { sentence: "verb/116/3", fits: ["ya que", "pues"] },
        { sentence: "verb/113/3", fits: ["ya que", "pues"] },
        { sentence: "block/24/2", fits: ["ya que", "pues"] },
        { sentence: "verb/35/2", fits: ["ya que", "pues"] },
      ],
    },
    {
      title: ["Por eso", "Therefore / So"],
      narration: "[Por eso] means therefore, or simply so.",
      examples: [
        [
          "Hoy es domingo, *por eso* el banco está cerrado.",
          "Today is Sunday; *therefore*, the bank is closed.",
          "day:sunday bank sign:'CERRADO'",
          { fits: ["así que", "por lo que", "por lo tanto", "por tanto", "entonces"] },
        ],
        [
          "Valeria es doctora, *por eso* a veces trabaja de noche.",
          "Valeria is a doctor; *therefore*, she sometimes works nights.",
          "valeria:examine man:lie-down | hospital night",
          { fits: ["así que", "por lo que", "por lo tanto", "por tanto", "entonces"] },
        ],
        [
          "El ascensor no funciona, *por eso* subimos por la escalera.",
          "The elevator is out of order; *therefore*, we're taking the stairs.",
          "no elevator.big luis:go-up",
          { fits: ["así que", "por lo que", "por lo tanto", "por tanto", "entonces"] },
        ],
        [
          "El gato es el rey de la casa, *por eso* duerme en mi cama.",
          "The cat is the king of the house; *therefore*, he sleeps in my bed.",
          "cat:sleep on bed crown",
          { fits: ["así que", "por lo que", "por lo tanto", "por tanto", "entonces"] },
        ],
        [
          "Me duele la cabeza, *por eso* no voy a la fiesta.",
          "My head hurts, *so* I'm not going to the party.",
          "luis:headache>party-popper",
          { fits: ["así que", "por lo que", "por lo tanto", "por tanto", "entonces"] },
        ],
        [
          "El tren sale a las seis, *por eso* nos levantamos temprano.",
          "The train leaves at six, *so* we're getting up early.",
          "ana:wake-up>train luggage clock:6 | bedroom morning",
          { fits: ["así que", "por lo que", "por lo tanto", "por tanto", "entonces"] },
        ],
      ],
    },
  ],
});

import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Look-Alike Words (-ive = -ivo)",
  mark: "",
  words: [
    ["Activo", "Active", "woman:run man:exercise"],
    ["Creativo", "Creative", "artist"],
    ["Positivo", "Positive", "thumbs-up plus"],
    ["Negativo", "Negative", "thumbs-down minus"],
    ["Agresivo", "Aggressive", "mailman:afraid *dog:bark"],
    ["Atractivo", "Attractive", "man.suit heart"],
    ["Competitivo", "Competitive", "boy:run girl:run chequered-flag"],
    ["Explosivo", "Explosive", "bomb"],
    ["Defensivo", "Defensive", "gladiator+shield"],
    ["Exclusivo", "Exclusive", "sign:'VIP'"],
    ["Festivo", "Festive", "party-popper balloon"],
    ["Decorativo", "Decorative", "vase framed-picture candle"],
    ["Informativo", "Informative", "information"],
    ["Repetitivo", "Repetitive", "clockwise-vertical-arrows"],
    ["Digestivo", "Digestive", "stomach intestines"],
    ["Adhesivo", "Adhesive", "tape"],
  ],
});

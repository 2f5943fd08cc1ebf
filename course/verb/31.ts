import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["El gato quiere *atrapar* la mosca.", "The cat wants *to catch* the fly.", "cat:run fly.small"],
    ["Cierra la puerta mientras *yo atrapo* al conejo.", "Close the door while *I am catching* the rabbit.", "lucia:catch+rabbit | home", { voice: "woman" }],
    ["En la boda de ayer, *mi tía atrapó* el ramo.", "At yesterday's wedding, *my aunt caught* the bouquet.", "bride woman:catch+bouquet"],
    ["Mientras *nosotros atrapábamos* una gallina, se escaparon las otras.", "While *we were catching* one hen, the others escaped.", "luis:catch+hen 2 hen:run | farm"],
    ["*La policía atrapará* al ladrón tarde o temprano.", "*The police will catch* the thief sooner or later.", "police:run thief:run | street"],
    ["Si fuera más alto, *yo atraparía* todas las pelotas.", "If I were taller, *I would catch* every ball.", "mateo:jump ball | park", { voice: "man" }],
  ],
  puzzle: "mateo:catch+ball dog:jump | park",
});

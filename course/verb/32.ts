import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Es difícil *escoger* un solo sabor.", "It's hard *to choose* just one flavor.", "girl:think 4 ice-cream"],
    ["Todos esperan mientras *la abuela escoge* un melón.", "Everybody is waiting while *Grandma is choosing* a melon.", "carmen:think melon man:wait | market"],
    ["Ayer *yo escogí* la película, así que hoy te toca a ti.", "Yesterday *I chose* the movie, so today it's your turn.", "ana:watch-tv luis:watch-tv"],
    ["La tienda cerró mientras *nosotros escogíamos* un sofá.", "The store closed while *we were choosing* a couch.", "man:think woman:think couch sign:'CERRADO'"],
    ["Cuando crezcan, *tus hijas escogerán* su propio camino.", "When they grow up, *your daughters will choose* their own path.", "girl:think>doctor girl:think>guitar"],
    ["Si fuera tú, *yo escogería* el rojo.", "If I were you, *I would choose* the red one.", "lucia:point dress.red dress.blue", { voice: "woman" }],
  ],
  puzzle: "mateo:think cake donut ice-cream",
});

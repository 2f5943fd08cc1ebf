import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "¿Cuántos? - ¿Cuántas? (How many?)",
  heading: ["¿Cuántos? ¿*Cuántas*?", "How many?", "waiter:ask!'1, 2, 3...?' ana luis | restaurant", { mark: "" }],
  words: [
    ["¿*Cuántas* personas son?", "*How many* of you are there?"],
    ["Más", "More", "more"],
    ["¿Quieres *más* sopa?", "Do you want *more* soup?"],
    ["Muchos / Muchas", "Many", "emma books books books books", { asked: false }],
    ["Emma tiene *muchos* libros.", "Emma has *many* books."],
    ["Menos", "Less", "less"],
    ["Quiero *menos* arroz, por favor.", "I'd like *less* rice, please."],
    ["Demasiado", "Too much", "mateo.fat:belly~sick 5 hamburger"],
    ["Ay, comí *demasiado*.", "Oh, I ate *too much*."],
    ["Un poco", "A little", "tom:talk!'Hola...' percent:5", { mark: "/", fits: ["poquito"] }],
    ["Hablo *un poco* de español.", "I speak *a little* Spanish."],
    ["Nada", "Nothing", "nothing"],
    ["No hay *nada* en esa caja.", "There is *nothing* in that box."],
    ["Pocos / Pocas", "Few", "*penguin *penguin penguin-colony", { asked: false }],
    ["Hoy hay *pocas* personas en el cine.", "There are *few* people at the movies today."],
    ["Suficiente", "Enough", "2 dollar-banknote price:2 check-mark-button", { fits: ["Bastante"] }],
    ["¿Tenemos *suficiente* dinero?", "Do we have *enough* money?"],
    ["Más o menos", "About, more or less", "t-shirt sign:'$19 – $21'", { fits: ["Aproximadamente", "Alrededor de", "Como", "Unos", "Cerca de"] }],
    ["Cuesta *más o menos* veinte dólares.", "It costs *about* twenty dollars."],
    ["Tanto", "So much", "paperwork valeria:work~tired paperwork"],
    ["Valeria, no trabajes *tanto*.", "Valeria, don't work *so much*."],
  ],
});

import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Tampoco", "Neither (not either)"],
      examples: [
        ["Yo *tampoco* hablo francés.", "I do*n't* speak French *either*.", "emma:shrug france pablo:shrug"],
        ["A mí *tampoco* me gusta eso.", "I do*n't* like that *either*.", "sofia:sad broccoli mateo:sad"],
        ["El perro no quiere salir, y el gato *tampoco*.", "The dog doesn't want to go out, and the cat does*n't* *either*.", "dog:lie cat:sleep open-door | rain"],
        ["No traje dinero, y *tampoco* encuentro mi tarjeta.", "I didn't bring any money, and I ca*n't* find my card *either*.", "woman:search waiter | restaurant"],
      ],
    },
    {
      title: ["Cada", "Each / Every"],
      examples: [
        ["*Cada* abuela tiene su receta secreta.", "*Every* grandma has her secret recipe.", "carmen:cook woman.old:cook", { fits: ["toda"] }],
        ["*Cada* día aprendo diez palabras y olvido ocho.", "*Every* day I learn ten words and forget eight.", "emma:read book book"],
        ["Solo hay una galleta para *cada* niño.", "There's only one cookie for *each* child.", "girl+cookie boy+cookie girl+cookie"],
      ],
      borrows: ["convo/17/7", "block/73/7", "verb/75/2", "verb/116/2", "block/12/4"],
    },
    {
      title: ["Todo(s) / Toda(s)", "All"],
      heading: { foreign: "Todo(s)\nToda(s)" },
      examples: [
        ["Trabajé *todo* el día y solo escribí un correo.", "I worked *all* day and only wrote one email.", "woman:tired laptop email | office"],
        ["Pablo se comió *todo* el helado.", "Pablo ate *all* the ice cream.", "pablo:belly ice-cream mateo:angry"],
        ["*Todos* mis primos se llaman José.", "*All* my cousins are named José.", "man!'José' boy!'José' man.old!'José'"],
      ],
      borrows: [
        "block/72/1",
        "vocab/36/3",
        "convo/9/16",
        "convo/15/13",
        "block/72/5",
        "verb/96/6",
        "convo/12/13",
        "block/7/4",
        ["verb/2/2", "toda", "all"],
        ["convo/41/4", "toda", "all"],
        ["verb/90/3", "toda", "all"],
        ["verb/167/2", "toda", "all"],
      ],
    },
    {
      title: ["Muchos / Muchas", "Many"],
      heading: { foreign: "Muchos\nMuchas" },
      examples: [
        ["Vivimos en esa casa por *muchos* años.", "We lived in that house for *many* years.", "ramon:hug carmen house"],
        ["*Muchos* turistas se pierden en este mercado.", "*Many* tourists get lost in this market.", "tourist+map tourist+map | market"],
        ["Tengo *muchos* libros y poco tiempo.", "I have *many* books and little time.", "luis:shrug 8 book clock"],
      ],
      borrows: ["vocab/38/3", "verb/5/4", "verb/8/2", "verb/25/4", ["convo/13/9", "muchas", "many"], ["convo/49/18", "muchas", "many"]],
    },
    {
      title: ["Ambos / Ambas", "Both"],
      heading: { foreign: "Ambos\nAmbas" },
      examples: [
        ["*Ambos* equipos están listos.", "*Both* teams are ready.", "woman.red:kick man.blue:kick | stadium", { fits: ["los dos"] }],
        ["*Ambos* hermanos quieren la última galleta.", "*Both* brothers want the last cookie.", "boy:want cookie boy:want", { fits: ["los dos"] }],
        ["No sé qué vestido elegir. Me gustan *ambos*.", "I don't know which dress to choose. I like *both*.", "emma:think dress.red dress.blue", { fits: ["los dos"] }],
      ],
    },
  ],
});

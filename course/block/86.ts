import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "indigo",
  sections: [
    {
      title: ["Pocos / Pocas", "Few"],
      heading: { foreign: "Pocos\nPocas" },
      examples: [
        ["Muy *pocas* personas llegan a los cien años.", "Very *few* people live to be a hundred.", "woman.old:happy birthday-cake 100"],
        ["Quedan muy *pocas* galletas. ¿Quién fue?", "There are very *few* cookies left. Who was it?", "carmen:ask 2 cookie mateo:smile"],
        ["Mi tío habla mucho, pero tiene muy *pocas* ideas.", "My uncle talks a lot, but he has very *few* ideas.", "man:talk sofia:bored"],
      ],
    },
    {
      title: ["Algunos / Algunas", "A few / Some"],
      heading: { foreign: "Algunos\nAlgunas" },
      examples: [
        ["Compré *algunos* libros para el viaje.", "I bought *a few* books for the trip.", "emma+suitcase 3 book", { fits: ["unos", "unos pocos", "unos cuantos"] }],
        ["*Algunos* días no quiero hablar con nadie antes del café.", "*Some* days I don't want to talk to anybody before coffee.", "tom:tired+coffee ana:talk | morning", { fits: ["ciertos", "unos"] }],
        ["Tengo *algunas* preguntas sobre esto.", "I have *a few* questions about this.", "ana:ask vase.broken pablo:lie", { fits: ["unas", "unas pocas", "unas cuantas"] }],
      ],
      borrows: [
        { sentence: "verb/144/6", fits: ["unos", "unos pocos", "unos cuantos"] },
        { sentence: "verb/18/6", fits: ["unos", "unos pocos", "unos cuantos"] },
        { sentence: "convo/7/5", fits: ["unas", "unas pocas", "unas cuantas"] },
        { sentence: "convo/17/21", fits: ["unas", "unas pocas", "unas cuantas"] },
        { sentence: ["convo/45/2", "algunas", "some"], fits: ["unas"] },
      ],
    },
    {
      title: ["Otro(s) / Otra(s)", "Other"],
      heading: { foreign: "Otro(s)\nOtra(s)" },
      examples: [
        ["¿Tiene estos zapatos en *otros* colores?", "Do you have these shoes in *other* colors?", "woman:ask shoe.red | shoe-shop"],
        ["Los *otros* niños ya están en la piscina.", "The *other* children are already in the pool.", "girl:wait boy:swim girl:swim | pool", { fits: ["demás"] }],
        ["Necesito *otra* bota. El perro se comió esta.", "I need an*other* boot. The dog ate this one.", "tom+boot dog:lie"],
      ],
      borrows: [
        "convo/1/17",
        "verb/73/2",
        ["convo/28/11", "otro", "-other"],
        "verb/77/5",
        { sentence: "verb/167/13", fits: ["demás"] },
        ["convo/31/13", "otras", "other"],
        { sentence: ["convo/35/10", "otras", "other"], fits: ["demás"] },
      ],
    },
    {
      title: ["Cualquier cosa", "Anything"],
      examples: [
        ["Mi perro se come *cualquier cosa*.", "My dog will eat (just about) *anything*.", "dog:eat+shoe", { fits: ["lo que sea", "todo"] }],
        [
          "Puedes preguntarme *cualquier cosa*, pero de mi edad no digo nada.",
          "You can ask me *anything*, but I'm not saying anything about my age.",
          "sofia:ask ramon:laugh",
          { fits: ["lo que sea", "todo", "lo que quieras"] },
        ],
        ["Haría *cualquier cosa* por una siesta.", "I would do *anything* for a nap.", "valeria:tired>bed | hospital", { fits: ["lo que sea", "lo que fuera", "todo"] }],
      ],
      borrows: [{ sentence: "vocab/93/14", fits: ["todo"] }],
    },
    {
      title: ["Cualquier parte", "Anywhere"],
      examples: [
        ["Puedes sentarte en *cualquier parte*.", "You can sit *anywhere*.", "diego:greet emma:think chair chair chair", { fits: ["cualquier lugar", "cualquier lado", "cualquier sitio", "donde sea", "donde quieras"] }],
        ["Mi abuelo se duerme en *cualquier parte*.", "My grandpa can fall asleep *anywhere*.", "ramon:nap | cinema", { fits: ["cualquier lugar", "cualquier lado", "cualquier sitio", "donde sea"] }],
      ],
    },
    {
      title: ["Cualquiera", "Anyone"],
      examples: [
        ["*Cualquiera* puede aprender a cocinar.", "*Anyone* can learn to cook.", "boy:cook man:cook woman.old:cook", { fits: ["cualquier persona"] }],
        ["No te preocupes. Eso le pasa a *cualquiera*.", "Don't worry. That can happen to *anyone*.", "ana:hug mateo:sad glass.broken", { fits: ["cualquier persona"] }],
        ["Pregúntale a *cualquiera* del pueblo.", "Ask *anyone* in town.", "tourist:ask+map woman:point", { fits: ["cualquier persona"] }],
      ],
    },
  ],
});

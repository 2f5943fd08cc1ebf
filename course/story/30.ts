import { story } from "../forms.ts";

export default story({
  title: ["Buenas noches, Julia", "Good Night, Julia"],
  picture: "writer:phone cat | home night",
  lines: [
    ["Todas las noches, a las nueve en punto, un hombre me llama y pregunta por Julia. Yo no soy Julia.", "Every night, at nine on the dot, a man calls me and asks for Julia. I'm not Julia."],
    [
      "«Número equivocado», le digo. «Perdone, señorita», dice él, y cuelga. Al día siguiente, a las nueve, llama otra vez.",
      "“Wrong number,” I tell him. “I'm sorry, miss,” he says, and hangs up. The next day, at nine, he calls again.",
    ],
    ["Es una voz vieja y muy amable. Por lo menos es una voz. En este edificio no se oye nada más.", "It's an old voice, and a very kind one. At least it's a voice. There's nothing else to hear in this building."],
    ["Escribo novelas, y el silencio me mata. Necesito gritos, tambores, niños con trompetas.", "I write novels, and silence is killing me. I need shouting, drums, children with trumpets."],
    [
      "Pero al lado solo vive un señor mayor que camina en calcetines. A veces pongo la oreja en la pared. Nada.",
      "But the only person next door is an old man who walks around in his socks. Sometimes I put my ear to the wall. Nothing.",
    ],
    ["Mi máquina de escribir es más vieja que yo y suena como un tren. Lleva un mes callada.", "My typewriter is older than I am, and it sounds like a train. It hasn't made a sound for a month."],
    ["La quinta noche, el hombre llama otra vez. «¿Está Julia?» Miro mi hoja blanca. Miro a mi gato.", "On the fifth night the man calls again. “Is Julia there?” I look at my blank page. I look at my cat."],
    ["«Sí», le digo. «Soy yo.»", "“Yes,” I say. “Speaking.”"],
    ["Por un momento no se oye nada. «Ah», dice él. «Qué bueno. ¿Y cómo estás, Julia?»", "For a moment there's no sound. “Ah,” he says. “That's good. And how are you, Julia?”"],
    ["Una escritora nunca dice solo «bien». «Un poco enferma», le digo. «Es que me mojé mucho en el barco.»", "A writer never just says “fine.” “A little sick,” I tell him. “I got soaked on the boat, you see.”"],
    ["«¿En qué barco?», pregunta él. Yo tampoco lo sé. Pero a las diez, Julia ya es capitana.", "“What boat?” he asks. I don't know either. But by ten o'clock, Julia is a captain."],
    ["«Toma limón con miel», me dice al final. «Y ponte calcetines. Buenas noches, Julia.»", "“Have some lemon and honey,” he tells me at the end. “And put on some socks. Good night, Julia.”"],
    [
      "Por la mañana hay una bolsa en mi puerta, con tres limones y un frasco de miel. ¡Cómo me quieren mis lectores!",
      "In the morning there's a bag at my door, with three lemons and a jar of honey. How my readers love me!",
    ],
    ["Desde entonces hablamos todas las noches. Julia tiene un perro que no sabe nadar y un novio en cada puerto.", "From then on we talk every night. Julia has a dog that can't swim and a boyfriend in every port."],
    [
      "«Deja al de Lima», dice él. «Ese hombre no es para ti.» Después cuelgo, y escribo hasta las tres de la mañana.",
      "“Leave the one in Lima,” he says. “That man isn't right for you.” Then I hang up, and I write until three in the morning.",
    ],
    ["En un mes tengo doscientas páginas. Ya dejé al de Lima.", "In a month I have two hundred pages. I've left the one in Lima."],
    ["Un martes son las nueve, y el teléfono no suena.", "One Tuesday it's nine o'clock, and the phone doesn't ring."],
    [
      "Son las nueve y diez. Levanto el teléfono para ver si funciona. Funciona. Cuelgo muy rápido, por si acaso.",
      "It's ten past nine. I pick up the phone to see if it's working. It is. I hang up very quickly, just in case.",
    ],
    ["El miércoles tampoco llama. Julia está sola en medio del mar, y yo no sé qué hacer con ella.", "He doesn't call on Wednesday either. Julia is alone in the middle of the sea, and I don't know what to do with her."],
    [
      "No tengo su número. No sé ni su nombre. Solo sé que le gustan los perros, y que no le gusta Lima.",
      "I don't have his number. I don't even know his name. All I know is that he likes dogs, and that he doesn't like Lima.",
    ],
    [
      "El jueves llamo yo. El número de la otra Julia debe ser casi igual al mío, así que cambio el último cuatro por un cinco.",
      "On Thursday I'm the one who calls. The other Julia's number must be almost the same as mine, so I change the last four to a five.",
    ],
    ["«Buenas noches. Busco a un señor que busca a Julia.» «Número equivocado», dice una mujer, y cuelga.", "“Good evening. I'm looking for a man who's looking for Julia.” “Wrong number,” says a woman, and hangs up."],
    ["Cambio el cinco por un seis. Cambio el seis por un siete. Un niño me dice que Julia es él.", "I change the five to a six. I change the six to a seven. A little boy tells me that he's Julia."],
    ["El viernes no escribo ni una palabra. La máquina y yo nos miramos hasta muy tarde.", "On Friday I don't write a single word. The typewriter and I sit up late, looking at each other."],
    ["El sábado, a las nueve en punto, suena el teléfono.", "On Saturday, at nine on the dot, the phone rings."],
    ["«¿Dónde estaba usted?», le grito. «En la cama», dice él. Casi no tiene voz. «Un poco enfermo.»", "“Where have you been?” I shout at him. “In bed,” he says. He hardly has any voice. “A little sick.”"],
    [
      "«¡Tome limón con miel! ¡Y póngase calcetines!» «Los calcetines ya los tengo», dice. «Limones no me quedan.»",
      "“Have some lemon and honey! And put on some socks!” “I already have the socks,” he says. “I'm all out of lemons.”",
    ],
    [
      "«¿Y Julia?», le pregunto. «La otra. La de verdad.» «No hay otra», dice. «Usted me dijo que era ella.»",
      "“And Julia?” I ask him. “The other one. The real one.” “There is no other one,” he says. “You told me you were her.”",
    ],
    ["Después tose un poco. «Buenas noches, Irene», dice, y cuelga.", "Then he coughs a little. “Good night, Irene,” he says, and hangs up."],
    ["Yo nunca le dije mi nombre.", "I never told him my name."],
    ["«Y escriba un rato, por favor», dice la pared. «Sin su máquina no me duermo.»", "“And please write for a while,” says the wall. “I can't fall asleep without your typewriter.”"],
  ],
});

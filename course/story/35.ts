import { story } from "../forms.ts";

export default story({
  title: ["Una carta al año", "One Letter a Year"],
  picture: "lawyer.casual.old:read+letter | kitchen",
  lines: [
    [
      "Mi hermana y yo nos peleamos desde hace once años, y en todo ese tiempo solo nos dijimos diez frases.",
      "My sister and I have been having a fight for eleven years, and in all that time we've only said ten sentences to each other.",
    ],
    [
      "Es que ella vive al otro lado del mar, y nos peleamos por carta. Yo contesto una vez al año. Ella también.",
      "You see, she lives on the other side of the ocean, and we fight by mail. I answer once a year. So does she.",
    ],
    ["No es por el correo. Es que una buena respuesta necesita tiempo.", "It isn't the mail's fault. It's just that a good answer needs time."],
    [
      "Cada carta tiene catorce páginas. Trece hablan del clima, de los nietos y de las rodillas. La pelea está siempre al final, en una sola frase.",
      "Every letter has fourteen pages. Thirteen are about the weather, the grandchildren, and our knees. The fight is always at the end, in a single sentence.",
    ],
    ["El primer año, ella escribe: «Pilar, a tu sopa le falta limón».", "The first year, she writes, “Pilar, your soup needs lemon.”"],
    ["¡Limón! Rompo un plato. Salgo a caminar. Pienso la respuesta durante todo el invierno.", "Lemon! I break a plate. I go out for a walk. I think about my answer all winter long."],
    ["El segundo año le contesto: «¿A cuál sopa?»", "The second year, I answer, “Which soup?”"],
    ["Tercer año: «A la de pollo».", "Third year: “The chicken soup.”"],
    ["Ahora que lo pienso, ahí perdimos un poco de tiempo.", "Now that I think about it, we lost a little time there."],
    ["Cuarto año, yo: «Esa es la sopa de mamá, Carmen, y mamá nunca le puso limón».", "Fourth year, me: “That's Mom's soup, Carmen, and Mom never put lemon in it.”"],
    ["Quinto año, ella: «Siempre». Sexto año, yo: «Nunca».", "Fifth year, her: “Always.” Sixth year, me: “Never.”"],
    ["Séptimo año: «Tú no lo viste, porque siempre estabas en el jardín».", "Seventh year: “You didn't see it, because you were always in the garden.”"],
    [
      "Esa me dolió. Es verdad que yo estaba en el jardín. Ella cocinaba con mamá, y a mí me mandaban afuera.",
      "That one hurt. It's true that I was in the garden. She used to cook with Mom, and they would send me outside.",
    ],
    ["Octavo año: «Claro que estaba en el jardín. Alguien tenía que recoger los limones».", "Eighth year: “Of course I was in the garden. Somebody had to pick the lemons.”"],
    ["Mandé la carta un lunes. El martes, en la ducha, entendí lo que había escrito.", "I mailed the letter on a Monday. On Tuesday, in the shower, I understood what I had written."],
    ["Corrí al correo con el pelo mojado. La carta ya estaba en un avión.", "I ran to the post office with wet hair. The letter was already on a plane."],
    [
      "Noveno año. Abro el sobre con los ojos cerrados. Trece páginas de clima. Y al final: «¿Qué limones, Pilar?»",
      "Ninth year. I open the envelope with my eyes closed. Thirteen pages of weather. And at the end: “What lemons, Pilar?”",
    ],
    ["Décimo año. Mi respuesta más corta: «Eran para el té».", "Tenth year. My shortest answer: “They were for the tea.”"],
    ["Y así llegamos a hoy. Hoy cumplo setenta y cuatro años, y estoy haciendo una sopa de pollo. Sin limón.", "And that brings us to today. Today I turn seventy-four, and I'm making chicken soup. Without lemon."],
    [
      "Tocan a la puerta. Es un cartero, pero no es el mío. Lleva una gorra de otro país y está perdido.",
      "There's a knock at the door. It's a mailman, but he isn't mine. He's wearing a cap from another country, and he's lost.",
    ],
    ["«Me subí al avión equivocado», dice, «y tengo una carta para usted.» Es la letra de mi hermana.", "“I got on the wrong plane,” he says, “and I have a letter for you.” It's my sister's handwriting."],
    [
      "Le sirvo un plato de sopa y me siento con el sobre. Me salto el clima. Me salto las rodillas. Busco el final.",
      "I give him a plate of soup and sit down with the envelope. I skip the weather. I skip the knees. I look for the end.",
    ],
    ["«En casa nunca hubo té.»", "“We never had any tea at home.”"],
    ["Es verdad. Papá decía que el té era agua triste.", "It's true. Dad used to say that tea was sad water."],
    [
      "Busco papel. Tengo un año para contestar, y la voy a destruir. «¿Cómo está mi hermana?», le pregunto al cartero, solo por hablar.",
      "I look for some paper. I have a year to answer, and I'm going to destroy her. “How is my sister?” I ask the mailman, just to say something.",
    ],
    [
      "«Muy bien», dice él. «Va a cumplir setenta y uno. Los domingos pone un plato de más. Nadie sabe para quién.»",
      "“Very well,” he says. “She's almost seventy-one. On Sundays she sets one plate too many. Nobody knows who it's for.”",
    ],
    ["Yo me quedo con el lápiz en la mano.", "I sit there with the pencil in my hand."],
    ["Mamá vivió hasta los noventa. Si yo también llego, me quedan dieciséis años.", "Mom lived to be ninety. If I get there, too, I have sixteen years left."],
    ["Dieciséis años, y una carta cada dos. Lo escribo en el sobre, para estar segura. Ocho.", "Sixteen years, and one letter every two. I write it on the envelope, to be sure. Eight."],
    ["Me quedan ocho frases con mi hermana.", "I have eight sentences left with my sister."],
    [
      "Pienso en la primera. Pienso en la segunda. Para lo del vestido azul necesito por lo menos tres. Ocho no me alcanzan ni para empezar.",
      "I think about the first one. I think about the second one. For the matter of the blue dress I need at least three. Eight aren't even enough to begin.",
    ],
    [
      "El cartero va por el cuarto plato. «Está perfecta, señora», dice. «Solo le falta...» Me ve la cara y se calla.",
      "The mailman is on his fourth plate. “It's perfect, ma'am,” he says. “It just needs...” He sees my face and stops.",
    ],
    ["«¿Qué le falta?» «Nada, nada.» «Dígalo, joven.»", "“What does it need?” “Nothing, nothing.” “Say it, young man.”"],
    ["Lo dice.", "He says it."],
    [
      "Apago la sopa. Me quito el delantal y lo pongo en una maleta. «¿A qué hora sale su avión?» El cartero mira el reloj. «Hace media hora», dice.",
      "I turn off the soup. I take off my apron and put it in a suitcase. “What time does your plane leave?” The mailman looks at his watch. “Half an hour ago,” he says.",
    ],
    ["Antes de cerrar la casa, salgo un momento al jardín. Vuelvo con el abrigo muy pesado.", "Before I lock up the house, I go out to the garden for a moment. I come back with a very heavy coat."],
    ["En el aeropuerto, una señorita muy seria mira los bolsillos de mi abrigo. Están muy redondos.", "At the airport a very serious young lady looks at the pockets of my coat. They're very round."],
    ["«Señora», pregunta, «¿lleva usted fruta?»", "“Ma'am,” she asks, “are you carrying any fruit?”"],
  ],
});

import { story } from "../lesson-format.ts";

export default story({
  title: ["Cuarenta zapatos", "Forty Shoes"],
  length: "Long",
  picture: "emma~surprised+suitcase high-heeled-shoe.red running-shoe.blue mans-shoe | bedroom night",
  lines: [
    [
      "En la maleta de Emma había cuarenta zapatos. Ninguno era suyo, y todos eran del pie izquierdo.",
      "There were forty shoes in Emma's suitcase. None of them was hers, and all of them were for the left foot.",
      { alone: true },
    ],
    [
      "Era medianoche, y ella acababa de llegar a un hotel donde no conocía a nadie. Cerró la maleta. La abrió otra vez. Cuarenta.",
      "It was midnight, and she had just arrived at a hotel where she didn't know anybody. She closed the suitcase. She opened it again. Forty.",
    ],
    [
      "Había zapatos de hombre y de mujer, botas, sandalias, unas pantuflas de seda. Bueno, una pantufla.",
      "There were men's shoes and women's shoes, boots, sandals, a pair of silk slippers. Well, one slipper.",
      { alone: true },
    ],
    [
      "«¿Quién viaja con cuarenta zapatos izquierdos?», pensó. Y después pensó algo peor: «¿Y dónde están los cuarenta pies?»",
      "“Who travels with forty left shoes?” she thought. And then she thought something worse: “And where are the forty feet?”",
    ],
    [
      "Puso la maleta en el pasillo. A la una la metió otra vez, porque le daba más miedo no verla.",
      "She put the suitcase out in the hallway. At one she brought it back in, because it scared her more when she couldn't see it.",
    ],
    [
      "Su maleta era igual: negra, vieja, con una cinta roja. Alguien se la había llevado del tren por error. O no había sido un error.",
      "Her suitcase was just the same: black, old, with a red ribbon. Somebody had taken it off the train by mistake. Or it hadn't been a mistake.",
    ],
    [
      "Por la mañana llovía, y sus zapatos, los únicos que tenía, seguían mojados. Emma miró la maleta mucho rato.",
      "In the morning it was raining, and her shoes, the only ones she had, were still wet. Emma looked at the suitcase for a long time.",
    ],
    [
      "Encontró un zapato café de su número. Para el otro pie eligió uno azul. Los dos eran izquierdos, claro.",
      "She found a brown shoe in her size. For the other foot she chose a blue one. They were both left shoes, of course.",
    ],
    [
      "Así salió a buscar su maleta. Caminaba como un barco con viento, siempre un poco hacia la izquierda.",
      "That was how she set out to look for her suitcase. She walked like a boat in the wind, always a little to the left.",
    ],
    [
      "En la estación, un hombre de traje gris estaba sentado junto a una maleta negra con una cinta roja. Tenía cara de no haber dormido.",
      "At the station a man in a gray suit was sitting next to a black suitcase with a red ribbon. He looked as if he hadn't slept.",
    ],
    [
      "Vio la maleta de Emma. Luego le vio los pies, y se puso de pie de un salto. «¡El café!», gritó. «¡Lleva puesto el café!»",
      "He saw Emma's suitcase. Then he saw her feet, and he jumped up. “The brown one!” he shouted. “You're wearing the brown one!”",
    ],
    ["Emma levantó la maleta con las dos manos, para defenderse. «¿De quién eran estos pies?», preguntó.", "Emma raised the suitcase with both hands, to defend herself. “Whose feet were these?” she asked."],
    ["«¿Qué pies? Soy vendedor, señorita», dijo él. «Vendo zapatos».", "“What feet? I'm a salesman, miss,” he said. “I sell shoes.”"],
    ["«¿Y quién compra solo el izquierdo?» «Nadie. Yo los muestro en las tiendas, y la fábrica manda el par».", "“And who buys just the left one?” “Nobody. I show them in the stores, and the factory sends the pair.”"],
    [
      "Se llamaba Ignacio. Le explicó que la fábrica no daba pares a sus vendedores, desde que uno se fue a Brasil con cuarenta.",
      "His name was Ignacio. He explained that the factory didn't give its salespeople pairs, ever since one of them had run off to Brazil with forty.",
    ],
    [
      "«Un zapato solo no se lo roba nadie», dijo. «Bueno, hasta anoche». Emma se miró los pies y pidió perdón.",
      "“Nobody steals a single shoe,” he said. “Well, not until last night.” Emma looked at her feet and apologized.",
    ],
    ["«¿Y los derechos?», preguntó. «¿Quién los tiene?»", "“And the right ones?” she asked. “Who has those?”"],
    [
      "Ignacio se arregló la corbata. «Una colega», dijo. Lo dijo de tal manera que Emma dejó la maleta en el piso y se sentó.",
      "Ignacio straightened his tie. “A colleague,” he said. He said it in such a way that Emma put the suitcase down and took a seat.",
    ],
    [
      "«¿Cómo es?» «No sé. Nunca la vi». Era la regla: los izquierdos viajaban en el tren de las ocho, y los derechos, en el de las once.",
      "“What's she like?” “I don't know. I've never seen her.” That was the rule: the left shoes traveled on the eight o'clock train, and the right ones on the eleven o'clock.",
    ],
    ["Nunca juntos. Once años en las mismas ciudades, en las mismas tiendas, y siempre con tres horas en medio.", "Never together. Eleven years in the same towns, in the same stores, and always three hours apart."],
    ["«Entonces no la conoce», dijo Emma. Él sonrió un poco. «Conozco la mitad», dijo.", "“So you don't know her,” said Emma. He smiled a little. “I know half of her,” he said."],
    [
      "En diciembre, la fábrica juntaba los pares para limpiarlos. Ahí estaban los zapatos de ella, al lado de los de él.",
      "Every December the factory put the pairs together to clean them. There were her shoes, next to his.",
    ],
    [
      "«Los míos llegan sucios», dijo Ignacio. «Los de ella brillan. Hace un nudo doble, muy pequeño, como para un niño».",
      "“Mine come in dirty,” said Ignacio. “Hers shine. She ties a double knot, a very small one, as if it were for a child.”",
    ],
    [
      "Un año encontró arena en una sandalia. «Ese verano ella fue al mar», dijo. «Me alegré toda una semana».",
      "One year he found sand in a sandal. “That summer she went to the sea,” he said. “It made me happy for a whole week.”",
    ],
    [
      "«¿Y nunca le escribió una carta?» Ignacio miró el piso. «Una vez metí un papel en una bota. Pero vendieron la bota».",
      "“And you never wrote her a letter?” Ignacio looked at the floor. “I once put a note in a boot. But they sold the boot.”",
    ],
    [
      "Emma miró el reloj de la estación. Faltaban diez para las once. «¿A qué hora sale su tren?», preguntó, muy despacio.",
      "Emma looked at the station clock. It was ten to eleven. “What time is your train?” she asked, very slowly.",
    ],
    [
      "«A las ocho», dijo él. «Lo perdí por esperarla a usted. Tengo que tomar el...» No terminó la frase. Se puso blanco.",
      "“At eight,” he said. “I missed it because I was waiting for you. I have to take the...” He didn't finish the sentence. He turned white.",
    ],
    ["Puso la mano en su maleta. «Me voy a pie», dijo.", "He put his hand on his suitcase. “I'm going on foot,” he said."],
    ["«¡Son doscientos kilómetros!» «Es la regla, señorita. Me quitan el trabajo. Y además, míreme».", "“It's two hundred kilometers!” “It's the rule, miss. I'll lose my job. And besides, look at me.”"],
    ["Emma lo miró. Tenía la corbata torcida, cuarenta y tantos años y los zapatos muy sucios.", "Emma looked at him. His tie was crooked, he was forty-something, and his shoes were very dirty."],
    ["«Once años», dijo él. «¿Y si no le gusta la otra mitad?»", "“Eleven years,” he said. “What if she doesn't like the other half?”"],
    [
      "Emma no sabía qué decirle. Así que se sentó encima de la maleta de los zapatos, y ahí se quedó.",
      "Emma didn't know what to tell him. So she sat down on top of the suitcase with the shoes in it, and there she stayed.",
    ],
    ["«Señorita, por favor». «Estoy muy cansada», dijo ella. «Es difícil caminar con dos izquierdos».", "“Miss, please.” “I'm very tired,” she said. “It's hard to walk in two left shoes.”"],
    ["Faltaban tres para las once. El tren entró en la estación, y el andén se llenó de gente.", "Three minutes to eleven. The train pulled in, and the platform filled with people."],
    [
      "Ignacio les miraba los pies a todas las mujeres. Zapatos negros. Botas. Tacones. «No es», decía. «No es. No es».",
      "Ignacio looked at every woman's feet. Black shoes. Boots. High heels. “That's not her,” he said. “Not her. Not her.”",
    ],
    [
      "Bajaron unos. Subieron otros. El andén quedó casi vacío, y él respiró. Emma no sabía si de alivio.",
      "Some people got off. Others got on. The platform was almost empty, and he let out his breath. Emma couldn't tell if he was relieved.",
    ],
    ["Entonces, por la puerta de la estación, entró corriendo una mujer empapada, con una maleta negra.", "Then, through the station door, a woman came running, soaked to the skin, with a black suitcase."],
    ["Corría muy raro. Corría como Emma, pero hacia el otro lado.", "She ran very strangely. She ran like Emma, but pulling to the other side."],
    [
      "Ignacio le miró los pies. En uno llevaba un zapato café. En el otro, uno azul. Los dos tenían un nudo doble, muy pequeño.",
      "Ignacio looked at her feet. On one there was a brown shoe. On the other, a blue one. Both of them had a double knot, a very small one.",
    ],
    ["La mujer también se detuvo. Miró los zapatos de Emma. Miró los suyos.", "The woman stopped, too. She looked at Emma's shoes. She looked at her own."],
    ["Sonó el silbato del tren. Nadie se subió.", "The train whistle blew. Nobody got on."],
    ["Ella levantó los ojos, muy despacio, hasta la corbata torcida. «¿Izquierdo?», preguntó.", "She raised her eyes, very slowly, as far as the crooked tie. “Left?” she asked."],
  ],
});

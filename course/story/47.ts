import { story } from "../lesson-format.ts";

export default story({
  title: ["Mil quinientos escalones", "Fifteen Hundred Steps"],
  length: "Long",
  picture: "man.old+closed-umbrella.red tom~afraid | mountains rain",
  lines: [
    [
      "A las nueve de la mañana lo iba a esperar una mujer en lo alto de la montaña, y Henry todavía estaba abajo.",
      "At nine in the morning a woman would be waiting for him at the top of the mountain, and Henry was still at the bottom.",
    ],
    [
      "Tenía setenta y cuatro años, el corazón enfermo y un paraguas rojo debajo del brazo. El teleférico estaba cerrado por la niebla.",
      "He was seventy-four, he had a bad heart, and there was a red umbrella under his arm. The cable car was closed because of the fog.",
    ],
    ["«También hay escalones», dijo un vendedor de café. «¿Cuántos?», preguntó Tom, su hijo. «Mil quinientos».", "“There are steps, too,” said a man selling coffee. “How many?” asked Tom, his son. “Fifteen hundred.”"],
    ["«Papá, ni lo pienses», dijo Tom. Pero Henry ya iba por el cuarto.", "“Dad, don't even think about it,” said Tom. But Henry was already on the fourth."],
    [
      "Faltaban diez para las ocho y llovía con ganas. En el escalón cien, Henry tenía el sombrero lleno de agua, y el paraguas seguía cerrado.",
      "It was ten to eight, and it was pouring. By step one hundred Henry's hat was full of water, and the umbrella was still closed.",
    ],
    [
      "«¡Ábrelo! ¡Para eso sirve!», le gritó Tom. «No es mío», dijo Henry. Era un hombre del desierto, y también ahorraba palabras.",
      "“Open it! That's what it's for!” shouted Tom. “It isn't mine,” said Henry. He was a man from the desert, and he didn't waste words either.",
    ],
    [
      "Ya se lo había mandado a su dueña una vez. Ella se lo había devuelto por correo, con una nota: «Tráigamelo usted mismo».",
      "He had already sent it to its owner once. She had mailed it back to him with a note: “Bring it to me yourself.”",
    ],
    [
      "En el escalón trescientos se puso una mano en el pecho. La quitó enseguida, para que su hijo no la viera.",
      "On step three hundred he put a hand to his chest. He took it away at once, so that his son wouldn't see.",
    ],
    [
      "Tom la vio. «El doctor te prohibió hasta la escalera de la cocina», dijo. «Ella va a entender». Henry subió otro escalón.",
      "Tom saw it. “The doctor won't even let you climb the kitchen stairs,” he said. “She'll understand.” Henry climbed another step.",
    ],
    [
      "En el quinientos había una silla de piedra. «Aquí descansan todos», les avisó una señora que bajaba. Henry pasó sin mirarla.",
      "At five hundred there was a stone seat. “Everybody rests here,” said a lady who was coming down. Henry went past it without a look.",
    ],
    [
      "«¿Adónde va con tanta prisa?», preguntó ella. «Tiene una cita a las nueve», dijo Tom. «A su edad, ¡qué lindo!», dijo la señora.",
      "“Where is he going in such a hurry?” she asked. “He has a date at nine,” said Tom. “At his age! How sweet!” said the lady.",
    ],
    [
      "A las ocho y veinte, en el escalón setecientos, a Henry se le dobló una pierna. Se sentó en el agua. Tenía la boca gris.",
      "At eight twenty, on step seven hundred, one of Henry's legs gave way. He sat down in the water. His lips were gray.",
    ],
    [
      "Tom sacó el celular. «Se acabó, papá. Voy a llamar a una ambulancia». Henry le tapó la pantalla con la mano.",
      "Tom took out his phone. “That's it, Dad. I'm calling an ambulance.” Henry covered the screen with his hand.",
    ],
    ["«Por favor», dijo. Tom tenía treinta y ocho años y nunca le había oído esas dos palabras a su padre.", "“Please,” he said. Tom was thirty-eight years old, and he had never heard that word from his father."],
    [
      "Guardó el celular. Le dio una pastilla, se puso de rodillas delante de él y le ofreció la espalda. «Súbete», dijo.",
      "He put the phone away. He gave him a pill, got down on his knees in front of him, and offered him his back. “Climb on,” he said.",
    ],
    [
      "Su padre pesaba menos que la maleta. De todo lo que pasó esa mañana, eso fue lo que más asustó a Tom.",
      "His father weighed less than their suitcase. Of all the things that happened that morning, that was what scared Tom most.",
    ],
    [
      "Subieron así cien escalones. Doscientos. Un grupo de niños que bajaba con su maestra se hizo a un lado y empezó a contar en voz alta.",
      "They climbed a hundred steps like that. Two hundred. A class of children on their way down moved aside and began to count out loud.",
    ],
    [
      "«¡Mil ciento uno! ¡Mil ciento dos!» A Tom le quemaban las piernas. «¿Y si ya se fue?», pensó, pero no lo dijo.",
      "“One thousand one hundred and one! One thousand one hundred and two!” Tom's legs were burning. “What if she's gone?” he thought, but he didn't say it.",
    ],
    ["Cuando faltaban doscientos, Henry le tocó el hombro. «Ahora yo», dijo, y se bajó.", "With two hundred to go, Henry touched him on the shoulder. “My turn,” he said, and he got down."],
    ["Se arregló la corbata. Sacó un peine del bolsillo y se peinó la lluvia hacia un lado.", "He straightened his tie. He took a comb from his pocket and combed the rain to one side.", { alone: true }],
    [
      "«¿Y ya sabes qué le vas a decir?», preguntó Tom. Henry sacó unas hojas dobladas. Las había escrito en el avión, por los dos lados.",
      "“So do you know what you're going to say to her?” asked Tom. Henry took out some folded pages. He had written them on the plane, on both sides.",
    ],
    ["¡Cuatro páginas! En toda su vida, Tom no le había oído a su padre una página entera.", "Four pages! In all his life Tom hadn't heard one whole page from his father.", { alone: true }],
    [
      "Henry las abrió con mucho cuidado. El agua había pasado por todas. No quedaba ni una palabra, solo cuatro nubes azules.",
      "Henry opened them very carefully. The water had gone through them all. There wasn't a word left, only four blue clouds.",
    ],
    ["Las miró un momento. Luego las dobló otra vez, las guardó y siguió subiendo.", "He looked at them for a moment. Then he folded them again, put them away, and went on climbing."],
    [
      "Faltaban dos para las nueve cuando vieron una iglesia blanca. Delante de la iglesia, en medio de la lluvia, había una mujer de pie.",
      "At two minutes to nine they saw a white church. In front of the church, in the middle of the rain, stood a woman.",
    ],
    [
      "Tenía el pelo blanco y un vestido de flores, y estaba empapada. No miraba la ciudad. Miraba la escalera.",
      "She had white hair and a flowered dress, and she was soaked. She wasn't looking at the city. She was looking at the steps.",
    ],
    ["Cerca de ella había mucha gente: una hija, dos nietos y un señor con un paraguas negro muy grande.", "Near her there were a lot of people: a daughter, two grandchildren, and a man with a very big black umbrella."],
    [
      "«¿Quién es usted?», le preguntó Tom, sin aire. «Soy el esposo», dijo él, muy tranquilo. «Nos conocimos aquí mismo. Ella esperaba a otro, y llovía igual que hoy».",
      "“Who are you?” Tom asked him, out of breath. “I'm her husband,” he said, quite calmly. “We met right here. She was waiting for somebody else, and it was raining just like today.”",
    ],
    [
      "Henry subió solo los últimos tres escalones. En la iglesia empezaron a sonar las campanas. Las nueve en punto.",
      "Henry climbed the last three steps by himself. The church bells began to ring. Nine o'clock sharp.",
    ],
    ["«Llegamos», pensó Tom. Y entonces miró el paraguas, y se acordó de lo que estaba escrito adentro.", "“We made it,” thought Tom. And then he looked at the umbrella, and remembered what was written inside it."],
    [
      "«Mañana a las nueve, aquí arriba», decía. La mujer lo había escrito antes de prestárselo a un turista que no lo abrió nunca.",
      "“Tomorrow at nine, up here,” it said. The woman had written it before she lent it to a tourist who never opened it.",
    ],
    ["De eso hacía cuarenta y dos años.", "That was forty-two years ago."],
    [
      "La mujer miró a Henry. Le miró el sombrero, la corbata, los zapatos llenos de agua. Nadie se movía. Hasta los nietos estaban callados.",
      "The woman looked at Henry. She looked at his hat, his tie, his shoes full of water. Nobody moved. Even the grandchildren were quiet.",
    ],
    [
      "Henry se quitó el sombrero lleno de agua. Se tocó el bolsillo de las cuatro páginas. Miró hacia atrás, a los mil quinientos escalones, y le dio el paraguas.",
      "Henry took off his hat full of water. He touched the pocket with the four pages in it. He looked back at the fifteen hundred steps, and he gave her the umbrella.",
    ],
    ["«Perdón», dijo. «Había tráfico».", "“Sorry,” he said. “Heavy traffic.”"],
  ],
});

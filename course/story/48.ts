import { story } from "../lesson-format.ts";

export default story({
  title: ["Hace mucho calor", "It's Awfully Hot in Here"],
  length: "Long",
  picture: "grandma~happy man:angry:sit | party",
  lines: [
    ["Doña Rosa estaba perdiendo el salón de baile del pueblo, y lo estaba perdiendo al dominó.", "Doña Rosa was losing the town's dance hall, and she was losing it at dominoes.", { alone: true }],
    [
      "El dueño, don Baltasar, quería hacer ahí un estacionamiento. «Solo lo dejo como está si alguien me gana», dijo, muerto de risa.",
      "The owner, Don Baltasar, wanted to turn it into a parking lot. “I'll only leave it alone if somebody beats me,” he said, and nearly died laughing.",
    ],
    ["Se reía porque era el campeón nacional. Llevaba diecinueve años sin perder una partida.", "He laughed because he was the national champion. He hadn't lost a game for nineteen years.", { alone: true }],
    [
      "Doña Rosa tenía ochenta años y unos zapatos rojos. Había bailado en ese salón todos los sábados de su vida. «Juego yo», dijo.",
      "Doña Rosa was eighty, and she had a pair of red shoes. She had danced in that hall every Saturday of her life. “I'll play him,” she said.",
    ],
    [
      "La final fue un martes por la tarde, en el mismo salón, con todo el pueblo sentado alrededor de la mesa. Ganaba el primero en llegar a cien.",
      "The final was on a Tuesday afternoon, in the hall itself, with the whole town sitting around the table. The first to get to a hundred would win.",
    ],
    ["A las seis y media, don Baltasar tenía noventa y dos puntos. Doña Rosa tenía once.", "At half past six Don Baltasar had ninety-two points. Doña Rosa had eleven."],
    [
      "No era mala suerte. Si a ella le faltaba el cinco, él jugaba el cinco. Si le faltaba el tres, él jugaba el tres.",
      "It wasn't bad luck. If she had no fives, he played fives. If she had no threes, he played threes.",
    ],
    [
      "Parecía que don Baltasar le veía las fichas por detrás. Doña Rosa las tapó con las dos manos. No sirvió de nada.",
      "It was as if Don Baltasar could see her dominoes from behind. Doña Rosa covered them with both hands. It didn't help at all.",
    ],
    ["Entonces lo miró a los ojos. Una mujer que ha bailado sesenta años sabe adónde está mirando un hombre.", "Then she looked into his eyes. A woman who has danced for sixty years knows where a man is looking."],
    ["Don Baltasar no miraba la mesa. Miraba por encima del hombro de ella, hacia la primera fila.", "Don Baltasar wasn't looking at the table. He was looking over her shoulder, at the front row."],
    ["Ahí estaba sentado un señor muy flaco, con lentes muy gruesos. Nadie en el pueblo lo conocía.", "A very thin man was sitting there, with very thick glasses. Nobody in town knew him.", { alone: true }],
    ["Doña Rosa levantó una ficha con un seis. En el espejo de la pared, el flaco se rascó una oreja.", "Doña Rosa picked up a domino with a six on it. In the mirror on the wall, the thin man scratched one ear."],
    ["Levantó una blanca. El flaco se rascó la nariz. Levantó un cinco. El flaco se rascó el cuello.", "She picked up a blank. The thin man scratched his nose. She picked up a five. The thin man scratched his neck."],
    [
      "Otra persona habría gritado. Pero doña Rosa sabía lo que iba a contestar él: que un hombre puede rascarse donde quiera.",
      "Somebody else would have shouted. But Doña Rosa knew what he would answer: that a man can scratch wherever he likes.",
    ],
    ["«Hace mucho calor», dijo. «¿Alguien me abre la ventana?»", "“It's awfully hot in here,” she said. “Could somebody open the window for me?”"],
    [
      "Pablo se levantó y puso la mano en la que daba al río. «¿Esta, doña Rosa? ¿A esta hora?» «Esa, mi amor».",
      "Pablo got up and put his hand on the one that looked out on the river. “This one, Doña Rosa? At this hour?” “That one, sweetheart.”",
    ],
    [
      "Luego sacó de su bolsa un pastel de miel. «Usted está muy flaco», le dijo al señor de los lentes, y le puso medio pastel en las piernas.",
      "Then she took a honey cake out of her bag. “You're very thin,” she told the man with the glasses, and she put half the cake in his lap.",
    ],
    [
      "La miel le corrió por los dedos, por las manos y por los brazos. No había servilletas. «Las olvidé», dijo doña Rosa. «Perdone a esta vieja».",
      "The honey ran down his fingers, his hands, and his arms. There were no napkins. “I forgot them,” said Doña Rosa. “Forgive an old woman.”",
    ],
    [
      "«¿Seguimos, señora?», preguntó don Baltasar. «Un momentito», dijo ella. Se arregló un zapato. Tomó agua. Contó cómo conoció a su esposo.",
      "“Shall we go on, ma'am?” asked Don Baltasar. “Just a moment,” she said. She fixed her shoe. She drank some water. She told them how she met her husband.",
    ],
    ["Faltaban cinco para las siete. Don Baltasar ganó tres puntos más. En la última fila, alguien empezó a llorar.", "It was five to seven. Don Baltasar won three more points. In the back row somebody began to cry."],
    ["Entonces el reloj de la iglesia dio las siete. Doña Rosa tomó sus fichas, y esta vez no las tapó.", "Then the church clock struck seven. Doña Rosa picked up her dominoes, and this time she didn't cover them."],
    ["Por la ventana llegó un sonido muy fino, como de un violín que afinan muy lejos.", "A very thin sound came in through the window, like a violin being tuned very far away."],
    ["Todo el pueblo conocía ese violín. Los hombres se subieron los calcetines. Las mujeres se taparon los brazos.", "The whole town knew that violin. The men pulled up their socks. The women covered their arms."],
    ["Solo había dos personas en el salón que no eran de ahí.", "There were only two people in the hall who weren't from there."],
    [
      "El flaco se rascó una oreja. «Un seis», pensó don Baltasar. El flaco se rascó la nariz, el cuello y la otra oreja.",
      "The thin man scratched one ear. “A six,” thought Don Baltasar. The thin man scratched his nose, his neck, and the other ear.",
    ],
    [
      "Don Baltasar hizo la cuenta. Según su amigo, doña Rosa tenía once seises, nueve blancas y algo en la rodilla izquierda.",
      "Don Baltasar added it up. According to his friend, Doña Rosa had eleven sixes, nine blanks, and something on her left knee.",
    ],
    ["«Le toca», dijo ella. Él jugó cualquier cosa. Ella puso su ficha en la mesa. Tac.", "“It's your turn,” she said. He played any old thing. She put her domino on the table. Click."],
    ["Tac. Treinta puntos. Tac. Sesenta. El flaco ya usaba las dos manos y un zapato.", "Click. Thirty points. Click. Sixty. By now the thin man was using both hands and one shoe."],
    ["«¡Cierren esa ventana!», gritó don Baltasar. «¿Con este calor?», dijo todo el pueblo.", "“Close that window!” shouted Don Baltasar. “In this heat?” said the whole town."],
    [
      "A las ocho iban noventa y cinco a noventa y cinco. A él le quedaban dos fichas: un tres y un cinco. A ella, una.",
      "At eight it was ninety-five to ninety-five. He had two dominoes left: a three and a five. She had one.",
    ],
    [
      "Don Baltasar miró a su amigo como se mira a un santo. «Solo una vez más», le pedían sus ojos. «La buena».",
      "Don Baltasar looked at his friend the way you look at a saint. “Just one more time,” his eyes were begging. “The right one.”",
    ],
    [
      "El flaco se puso de pie. Se pegó en la cara, dio tres vueltas, gritó algo de su madre y salió corriendo.",
      "The thin man stood up. He slapped his own face, turned around three times, shouted something about his mother, and ran out.",
    ],
    ["Se oyó un golpe en el agua. Don Baltasar cerró los ojos y jugó el tres.", "There was a splash in the river. Don Baltasar closed his eyes and played the three."],
    ["Doña Rosa dio vuelta a su última ficha, muy despacio, como quien abre una carta de amor.", "Doña Rosa turned over her last domino, very slowly, as if she were opening a love letter.", { alone: true }],
    ["Tenía un tres.", "There was a three on it."],
    [
      "La orquesta, que llevaba toda la tarde escondida en la cocina, empezó a tocar. Don Baltasar no se movía de su silla.",
      "The band, which had been hiding in the kitchen all afternoon, began to play. Don Baltasar didn't move from his chair.",
    ],
    ["Doña Rosa le sirvió un pedazo de pastel. «Es de miel», le dijo. «Venga, siéntese junto a la ventana».", "Doña Rosa served him a piece of cake. “It's honey,” she told him. “Come, have a seat by the window.”"],
  ],
});

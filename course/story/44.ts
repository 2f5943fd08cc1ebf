import { story } from "../lesson-format.ts";

export default story({
  title: ["Sopa de rescate", "Soup for Ransom"],
  length: "Medium",
  picture: "carmen:angry+letter pot | kitchen",
  lines: [
    ["El libro de recetas de Carmen desapareció la misma noche en que ella juró no hacer sopa nunca más.", "Carmen's recipe book disappeared the very night she swore that she would never make soup again."],
    [
      "Llevaba cincuenta años haciéndola para toda la calle. «Se acabó», dijo en el mercado. «Desde hoy, cada uno quema la suya».",
      "For fifty years she had made it for the whole street. “That's it,” she said at the market. “From now on you can all burn your own.”",
    ],
    [
      "Por la mañana, en el lugar del libro, había una carta. Cada letra era de un periódico, cortada con tijeras.",
      "In the morning, where the book had been, there was a letter. Every letter in it had been cut out of a newspaper.",
    ],
    [
      "«TENEMOS SU LIBRO. EL RESCATE ES UNA OLLA DE SOPA, DE LAS GRANDES. VIERNES, SIETE DE LA NOCHE, EN LA BANCA DE LA FUENTE».",
      "“WE HAVE YOUR BOOK. THE RANSOM IS A POT OF SOUP, A BIG ONE. FRIDAY, SEVEN P.M., ON THE BENCH BY THE FOUNTAIN.”",
    ],
    ["Más abajo decía: «NO LLAME A LA POLICÍA. Y NO OLVIDE EL POLLO».", "Below that it said: “DON'T CALL THE POLICE. AND DON'T FORGET THE CHICKEN.”"],
    [
      "«¡Qué horror!», dijo Ramón, su esposo, detrás del periódico. Al periódico le faltaban muchas letras. «Te veo un ojo», dijo Carmen.",
      "“How awful!” said Ramón, her husband, from behind the newspaper. A lot of letters were missing from it. “I can see your eye,” said Carmen.",
    ],
    [
      "Él juró que el periódico había llegado así. Carmen no le creyó, pero tampoco tenía pruebas. Ramón nunca había cortado nada derecho.",
      "He swore that the paper had come that way. Carmen didn't believe him, but she had no proof either. Ramón had never cut a straight line in his life.",
    ],
    [
      "El libro era de su madre. Tenía ochenta recetas, y ninguna estaba escrita en otro lugar. El viernes, Carmen hizo la sopa.",
      "The book had been her mother's. There were eighty recipes in it, and none of them was written down anywhere else. On Friday Carmen made the soup.",
    ],
    [
      "A las siete la dejó en la banca y se escondió detrás de un árbol. Pasó un autobús. Cuando terminó de pasar, la olla no estaba.",
      "At seven she left it on the bench and hid behind a tree. A bus went by. When it had gone, so had the pot.",
    ],
    [
      "El sábado, la olla apareció en su puerta, limpia como un espejo, y eso que en esa calle no había agua de noche.",
      "On Saturday the pot turned up at her door, as clean as a mirror, even though there was no water on that street at night.",
    ],
    ["Adentro había una sola página del libro, y otra carta. «GRACIAS. FALTAN SETENTA Y NUEVE».", "Inside it there was one single page of the book, and another letter. “THANK YOU. SEVENTY-NINE TO GO.”"],
    ["Setenta y nueve viernes. Carmen hizo la cuenta con los dedos y necesitó sentarse.", "Seventy-nine Fridays. Carmen counted them on her fingers and needed to sit down."],
    [
      "El segundo viernes ató un hilo rojo a la olla, para seguirlo. El hilo dio tres vueltas a la plaza y terminó en un perro.",
      "On the second Friday she tied a red thread to the pot, so that she could follow it. The thread went around the square three times and ended at a dog.",
    ],
    [
      "El tercero mandó a su nieta Sofía a vigilar. La niña volvió con un helado en cada mano. «No vi nada, abuela», dijo.",
      "On the third she sent her granddaughter Sofía to keep watch. The girl came back with an ice cream cone in each hand. “I didn't see a thing, Grandma,” she said.",
    ],
    [
      "Carmen empezó a mirar raro a todo el mundo. Diego, el del café, olía a cebolla. El cartero tenía un pedazo de zanahoria en la gorra.",
      "Carmen began to look at everybody sideways. Diego, from the coffee shop, smelled like onions. The mailman had a piece of carrot on his cap.",
    ],
    [
      "Hasta su hermana Pilar, que vivía con ellos para discutirle las recetas, llevaba un mes sin discutir ninguna.",
      "Even her sister Pilar, who lived with them in order to argue about recipes, hadn't argued about one for a month.",
    ],
    [
      "Y en la iglesia, el cura le dio las gracias a Dios por el pan de cada día, y también por el pollo de los viernes.",
      "And in church the priest gave thanks to God for our daily bread, and also for Friday's chicken.",
    ],
    [
      "Pero lo peor llegó con la tercera página. Alguien había escrito en ella, con lápiz: «Un poco más de ajo».",
      "But the worst thing came with the third page. Somebody had written on it, in pencil: “A little more garlic.”",
    ],
    ["Carmen la leyó dos veces. Una cosa era un robo. Esto era una falta de respeto.", "Carmen read it twice. Robbery was one thing. This was an insult."],
    [
      "El cuarto viernes cocinó con la puerta cerrada. Pollo, papas, zanahorias. Y sal. Una cucharada. Dos. Tres.",
      "On the fourth Friday she cooked with the door closed. Chicken, potatoes, carrots. And salt. One spoonful. Two. Three.",
    ],
    ["Cuando llegó a diez, pensó en su madre. Después pensó en el lápiz, y puso dos más.", "When she got to ten, she thought of her mother. Then she thought of the pencil, and she put in two more."],
    ["El agua de las casas no volvía hasta las siete de la mañana. Antes solo había agua en la fuente.", "The water in the houses wouldn't be back until seven in the morning. Before that there was only the fountain."],
    [
      "«El que coma esta sopa», pensó Carmen, «va a tener mucha sed a las cinco de la mañana. Y yo voy a estar ahí».",
      "“Whoever eats this soup,” thought Carmen, “is going to be very thirsty at five in the morning. And I'm going to be there.”",
    ],
    [
      "Dejó la olla en la banca, dio las buenas noches y se acostó vestida. A su lado, por primera vez en cuarenta años, Ramón no roncaba.",
      "She left the pot on the bench, said good night, and went to bed in her clothes. Beside her, for the first time in forty years, Ramón wasn't snoring.",
    ],
    ["A las cinco, el lado de Ramón estaba vacío. «Lo sabía», dijo Carmen, y tomó la escoba.", "At five Ramón's side was empty. “I knew it,” said Carmen, and she picked up the broom."],
    [
      "Caminó hacia la plaza sin hacer ruido. Todavía estaba oscuro. Oyó el agua. Oyó que alguien bebía, y bebía, y bebía.",
      "She walked to the square without a sound. It was still dark. She heard the water. She heard somebody drinking, and drinking, and drinking.",
    ],
    [
      "Llevaba toda la semana practicando una sola palabra. Levantó la escoba, dobló la esquina y abrió la boca para gritar: «¡Ladrón!»",
      "All week long she had been practicing one single word. She raised the broom, turned the corner, and opened her mouth to shout, “Thief!”",
    ],
    ["Pero la palabra era para una persona.", "But that word was for one person."],
    [
      "Delante de la fuente había una fila de cuarenta, en pijama, y cada uno traía su vaso. Ramón traía dos.",
      "In front of the fountain there was a line of forty, in their pajamas, and each of them had brought a glass. Ramón had brought two.",
    ],
    ["Nadie dijo nada. Carmen bajó la escoba y los miró, uno por uno, hasta llegar al cura.", "Nobody said anything. Carmen lowered the broom and looked at them, one by one, until she came to the priest."],
    ["Él se limpió la boca. «Estaba riquísima, doña Carmen», mintió.", "He wiped his mouth. “It was delicious, Doña Carmen,” he lied."],
  ],
});

import { story } from "../lesson-format.ts";

export default story({
  title: ["La partida", "The Game"],
  length: "Very Long",
  picture: "mailman+document chess-pawn | street",
  lines: [
    ["Martín llevaba en la bolsa una postal para un muerto, y no sabía qué hacer con ella.", "In his bag Martín was carrying a postcard for a dead man, and he didn't know what to do with it.", { alone: true }],
    [
      "Don Aurelio había muerto el lunes. La postal llegó el martes, como todas las semanas, desde un pueblo de la montaña.",
      "Don Aurelio had died on Monday. The postcard came on Tuesday, the way it did every week, from a village in the mountains.",
    ],
    ["«Torre a la casa e5», decía. «¿Y cómo sigue esa tos? Julián». Eran cosas del ajedrez, menos la tos.", "“Rook to e5,” it said. “And how's that cough? Julián.” It was chess talk, except for the cough."],
    ["Martín era cartero, y los carteros leen las postales. Esa partida la conocía desde el principio.", "Martín was a mailman, and mailmen read postcards. He had followed that game from the beginning."],
    [
      "Eran dos viejos que no se habían visto nunca. Cada semana, uno movía una pieza y el otro la contestaba.",
      "They were two old men who had never seen each other. Every week one of them moved a piece, and the other one answered.",
    ],
    ["Alguien tenía que avisarle a don Julián. Martín compró una postal y escribió: «Estimado señor».", "Somebody had to tell Don Julián. Martín bought a postcard and wrote, “Dear Sir.”"],
    ["Ahí se quedó toda la noche. Al amanecer tachó las dos palabras y escribió: «Caballo».", "That was as far as he got all night. At dawn he crossed out the words and wrote, “Knight.”"],
    ["No sabía jugar al ajedrez. Solo sabía cómo camina el caballo: dos casas derecho y una a un lado.", "He couldn't play chess. All he knew was how the knight walks: two squares straight ahead and one to the side."],
    ["Le caía bien. Martín se había perdido toda la vida, y caminaba exactamente así.", "He liked it. Martín had been getting lost all his life, and that was exactly how he walked."],
    ["«La tos va mejor», agregó, con letra de viejo. Y firmó: «Aurelio».", "“The cough is better,” he added, in an old man's handwriting. And he signed it, “Aurelio.”"],
    ["Era solo una vez. Después le iba a decir la verdad.", "It was just this once. After that he was going to tell him the truth."],
    ["Pasaron tres semanas sin respuesta. Martín no dormía. ¿Y si el viejo se había dado cuenta?", "Three weeks went by without an answer. Martín couldn't sleep. What if the old man had noticed?"],
    [
      "Por fin llegó la postal. «Perdone el retraso», decía. «Estuve enfermo, y me tiembla la mano. Torre. Julián».",
      "At last the postcard came. “Forgive the delay,” it said. “I've been sick, and my hand shakes. Rook. Julián.”",
    ],
    ["Martín se alegró tanto que entregó todas las cartas de la calle Luna en la calle Sol.", "Martín was so happy that he delivered all the mail for Luna Street on Sol Street.", { alone: true }],
    [
      "Le pidió el tablero a la hija de don Aurelio, y lo puso en su cocina. Movió el caballo. Esperó una semana.",
      "He asked Don Aurelio's daughter for the chessboard and set it up in his kitchen. He moved the knight. He waited a week.",
    ],
    ["Así pasó un año. Martín movía siempre el caballo, porque las otras piezas le daban miedo.", "A year went by like that. Martín always moved the knight, because the other pieces scared him."],
    [
      "Don Julián también había cambiado. Antes jugaba como un general. Ahora movía la torre, adelante y atrás, por la misma calle.",
      "Don Julián had changed, too. He used to play like a general. Now he moved his rook, back and forth, along the same street.",
    ],
    ["«Pobre», pensaba Martín. «Se está haciendo viejo». Y jugaba todavía peor, para que él pudiera ganar.", "“Poor man,” thought Martín. “He's getting old.” And he played even worse, so that he could win."],
    ["Don Julián tampoco ganaba. Era como si nadie quisiera terminar.", "Don Julián didn't win either. It was as if nobody wanted to finish."],
    ["En las postales quedaba un poco de espacio al lado de la jugada. Al principio hablaban de las rodillas.", "There was a little room left on the postcards, next to the move. At first they talked about their knees."],
    ["Martín tenía treinta y cuatro años, y unas rodillas perfectas. Copiaba los dolores de su vecino.", "Martín was thirty-four, and his knees were perfect. He copied his neighbor's aches and pains."],
    ["«A mí me ayuda el limón», contestaba don Julián. Siempre tenía un remedio, y ninguno funcionaba.", "“Lemon helps mine,” answered Don Julián. He always had a remedy, and none of them worked."],
    [
      "Una noche de invierno, Martín escribió algo que era verdad: «A veces hablo todo el día, y no hablo con nadie».",
      "One winter night Martín wrote something that was true: “Sometimes I talk all day long, and I don't talk to anybody.”",
    ],
    ["La respuesta llegó tan rápido que la estampilla estaba al revés. «Yo también. Torre».", "The answer came so fast that the stamp was upside down. “Same here. Rook.”"],
    ["Desde ese día compraron postales más grandes.", "From that day on they bought bigger postcards."],
    [
      "«Hay una mujer», escribió Martín en mayo. «Su perro me odia». Don Julián tenía más de ochenta años. Él tenía que saber de esas cosas.",
      "“There's a woman,” wrote Martín in May. “Her dog hates me.” Don Julián was over eighty. He was sure to know about such things.",
    ],
    [
      "«A nuestra edad no hay tiempo que perder», contestó don Julián. «Flores para ella, y galletas para el perro».",
      "“At our age there's no time to lose,” answered Don Julián. “Flowers for her, and cookies for the dog.”",
    ],
    ["Funcionó. Fue el único remedio de don Julián que funcionó en tres años.", "It worked. It was the only one of Don Julián's remedies that worked in three years."],
    ["Ella se llamaba Lucía, y un día vio el tablero en la cocina. Martín se lo contó todo.", "Her name was Lucía, and one day she saw the chessboard in the kitchen. Martín told her everything."],
    [
      "«Tu mejor amigo», dijo ella, «cree que eres otro». Martín miró el caballo. No lo había pensado así.",
      "“Your best friend,” she said, “thinks that you're somebody else.” Martín looked at the knight. He hadn't thought of it that way.",
    ],
    ["Esa semana no contestó. El sábado se puso la camisa buena y se subió a un autobús.", "That week he didn't answer. On Saturday he put on his good shirt and got on a bus."],
    ["Eran cinco horas de curvas. Martín practicó todo el camino: «Don Julián, yo no soy Aurelio».", "It was five hours of winding road. Martín practiced all the way: “Don Julián, I'm not Aurelio.”"],
    [
      "«Aurelio murió hace tres años, y yo le mentí a usted todas las semanas». En la última curva casi se baja.",
      "“Aurelio died three years ago, and I've been lying to you every week.” At the last curve he almost got off.",
    ],
    [
      "El pueblo tenía una sola calle, y aun así se perdió. Dos casas derecho, una a un lado. Llegó a la puerta.",
      "The village had only one street, and he got lost all the same. Two doors straight ahead, one to the side. He came to the door.",
    ],
    ["Estaba cerrada. En la ventana no había cortinas. La hierba le llegaba a las rodillas.", "It was closed. There were no curtains in the window. The grass came up to his knees."],
    ["Tocó. Tocó más fuerte. «¿A quién busca?», preguntó una vecina, con una gallina debajo del brazo.", "He knocked. He knocked harder. “Who are you looking for?” asked a neighbor, with a hen under her arm."],
    ["«A don Julián», dijo Martín. «El del ajedrez».", "“Don Julián,” said Martín. “The chess player.”"],
    ["La mujer se quitó el sombrero. «Ay, joven», dijo. «Don Julián murió hace tres años».", "The woman took off her hat. “Oh, dear,” she said. “Don Julián died three years ago.”"],
    [
      "Martín empezó a reírse. No pudo hacer otra cosa. «No puede ser», dijo. «Me escribió la semana pasada».",
      "Martín started to laugh. There was nothing else he could do. “That can't be,” he said. “He wrote to me last week.”",
    ],
    ["Sacó la postal. La mujer la miró, miró la casa vacía y apretó un poco más la gallina.", "He took out the postcard. The woman looked at it, looked at the empty house, and held her hen a little tighter."],
    ["«Me preguntó por mi tos», dijo Martín. Ya no le salía bien la voz.", "“He asked about my cough,” said Martín. His voice wasn't coming out right anymore."],
    [
      "Se sentó en el escalón de don Julián. Tres años de limón, de rodillas, de torres. ¿Con quién había hablado?",
      "He sat down on Don Julián's doorstep. Three years of lemon, and knees, and rooks. Who had he been talking to?",
    ],
    ["La mujer se fue. Empezaba a hacer frío. No pasaba nadie.", "The woman left. It was getting cold. Nobody came by."],
    [
      "Entonces, al final de la calle, apareció una bicicleta. Venía derecho. Se paró, dio la vuelta y volvió por el mismo camino.",
      "Then, at the end of the street, a bicycle appeared. It came straight ahead. It stopped, turned around, and went back the same way.",
    ],
    ["Adelante y atrás, de puerta en puerta. La última puerta era esa.", "Back and forth, from door to door. The last door was this one."],
    [
      "Se bajó un hombre joven. Llevaba una gorra azul, una bolsa al hombro y, en la mano, una postal sin terminar.",
      "A young man got off. He had a blue cap, a bag over his shoulder and, in his hand, an unfinished postcard.",
    ],
    ["Miró la gorra de Martín, que era igual. Le miró las rodillas, que estaban perfectas.", "He looked at Martín's cap, which was the same. He looked at his knees, which were perfect."],
    ["«Usted es el caballo», dijo.", "“You're the knight,” he said."],
  ],
});

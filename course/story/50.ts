import { story } from "../lesson-format.ts";

export default story({
  title: ["La voz de la caja", "The Voice in the Box"],
  length: "Long",
  picture: "king woman~surprised | theatre",
  lines: [
    ["La voz salía de una caja vacía, y todos los actores del teatro fingían que no la oían.", "The voice came out of an empty box, and all the actors in the theater pretended not to hear it."],
    [
      "La caja estaba en el piso del escenario, justo delante. Allí se sentaba antes el apuntador, con el libro abierto y una lámpara pequeña.",
      "The box was in the floor of the stage, right at the front. That was where the prompter used to sit, with the book open and a little lamp.",
    ],
    [
      "Si un actor olvidaba sus palabras, el apuntador se las decía muy bajito, y el público no se daba cuenta de nada.",
      "If an actor forgot his words, the prompter whispered them to him, and the audience never noticed a thing.",
    ],
    [
      "El último apuntador se llamaba don Anselmo. Había muerto hacía treinta años, y nadie había ocupado su silla.",
      "The last prompter was called Don Anselmo. He had died thirty years before, and nobody had taken his chair.",
    ],
    ["Pero cuando alguien se quedaba en blanco, la palabra llegaba. Siempre. De la caja.", "But whenever somebody went blank, the word came. It always did. From the box."],
    [
      "«¿Quién habla ahí abajo?», preguntó una vez un actor joven. Los demás siguieron comiendo. «¿Dónde?», dijo por fin el más viejo.",
      "“Who's that talking down there?” a young actor once asked. The others went on eating. “Where?” said the oldest of them at last.",
    ],
    [
      "El joven no volvió a preguntar. Pero esa noche, antes de irse a casa, dejó una manzana en la caja, como hacían todos.",
      "The young man didn't ask again. But that night, before he went home, he left an apple in the box, the way they all did.",
    ],
    ["Fabián nunca dejaba manzanas. No le hacían falta. En diez años no había olvidado ni una coma.", "Fabián never left any apples. He didn't need to. In ten years he hadn't forgotten so much as a comma."],
    ["Todas las noches hacía el papel del rey, y todas las noches le decía a Irma, la reina, que la amaba.", "Every night he played the king, and every night he told Irma, the queen, that he loved her."],
    [
      "Después se quitaba la corona, se ponía el abrigo y le decía: «Hasta mañana, Irma». Llevaba diez años diciéndole eso.",
      "Then he took off his crown, put on his coat, and said to her, “See you tomorrow, Irma.” He had been saying that for ten years.",
    ],
    ["En el escenario era fácil. Las palabras las había escrito otro.", "On stage it was easy. Somebody else had written the words."],
    [
      "Un lunes, el dueño reunió a la compañía. El teatro era viejo, el techo era caro, y la del sábado iba a ser la última función.",
      "One Monday the owner called the company together. The theater was old, the roof was expensive, and Saturday's show would be the last one.",
    ],
    ["Irma ya tenía un contrato en otro país. Su tren salía el sábado a medianoche.", "Irma already had a contract in another country. Her train would leave on Saturday at midnight."],
    ["Fabián practicó toda la semana, solo, delante del espejo. «Irma», decía. Y ahí se quedaba en blanco.", "Fabián practiced all week, alone, in front of the mirror. “Irma,” he would say. And there he went blank."],
    ["El sábado había gente hasta en los pasillos. En la primera fila lloraban antes de empezar.", "On Saturday there were people even in the aisles. In the front row they were crying before it began.", { alone: true }],
    [
      "Fabián miró la maleta de Irma, detrás de la cortina. Tenía un papel con el nombre de una ciudad muy lejana.",
      "Fabián looked at Irma's suitcase, behind the curtain. There was a label on it with the name of a city very far away.",
    ],
    [
      "Primer acto. Segundo acto. Un soldado olvidó una palabra, y la caja se la dio. Todo iba como siempre.",
      "Act one. Act two. A soldier forgot a word, and the box gave it to him. Everything was going the way it always did.",
    ],
    [
      "Llegó la última escena. El rey vuelve de la guerra, la reina lo espera, y él le dice doce palabras. Eran las doce palabras más famosas del teatro.",
      "Then came the last scene. The king returns from the war, the queen is waiting for him, and he says twelve words to her. They were the twelve most famous words in that theater.",
    ],
    [
      "Fabián entró. Irma se dio la vuelta. Llevaba el vestido azul, y tenía los ojos rojos, y eso no estaba en la obra.",
      "Fabián came on. Irma turned around. She was wearing the blue dress, and her eyes were red, and that wasn't in the play.",
    ],
    ["Él abrió la boca. No había nada adentro.", "He opened his mouth. There was nothing in it."],
    [
      "Buscó la primera palabra. Buscó la última. Diez años, tres mil noches, y no quedaba ni una coma.",
      "He looked for the first word. He looked for the last. Ten years, three thousand nights, and there wasn't so much as a comma left.",
    ],
    ["Pasaron cinco segundos. En un teatro, cinco segundos son un invierno.", "Five seconds went by. In a theater, five seconds are a winter.", { alone: true }],
    ["Por primera vez en su vida, Fabián miró la caja.", "For the first time in his life, Fabián looked at the box."],
    ["Estaba oscura. En el fondo brillaba algo redondo: una manzana. No se oía nada.", "It was dark. At the bottom something round was shining: an apple. There wasn't a sound."],
    ["«Por favor», dijo él, sin mover los labios.", "“Please,” he said, without moving his lips."],
    ["Entonces la voz llegó, vieja, clara y un poco impaciente. Le dijo dos palabras.", "Then the voice came, old, clear, and a little impatient. It said two words to him."],
    ["Fabián las oyó bien. «Eso no es», contestó muy bajito. «Eso no está en el libro».", "Fabián heard them perfectly well. “That's not it,” he whispered back. “That isn't in the book.”"],
    ["«Ya sé lo que está en el libro», dijo la caja. «Llevo treinta años leyéndolo. Dilo».", "“I know what's in the book,” said the box. “I've been reading it for thirty years. Say it.”"],
    [
      "Alguien tosió en el balcón. El soldado joven miraba el techo. En alguna parte, un tren esperaba la medianoche.",
      "Somebody coughed in the balcony. The young soldier was looking at the ceiling. Somewhere a train was waiting for midnight.",
    ],
    ["Fabián se quitó la corona. Eso tampoco estaba en la obra.", "Fabián took off his crown. That wasn't in the play either."],
    ["«Cásate conmigo», dijo.", "“Marry me,” he said."],
    [
      "No lo dijo con la voz del rey. Le salió una voz pequeña, que nadie en ese teatro había oído nunca.",
      "He didn't say it in the king's voice. It came out in a small voice, which nobody in that theater had ever heard.",
    ],
    [
      "El público esperaba. Todos creían que era parte de la obra, menos los que la conocían de memoria, y esos se pusieron de pie.",
      "The audience was waiting. They all thought it was part of the play, except for those who knew it by heart, and they rose to their feet.",
    ],
    ["Irma sabía de memoria todas sus respuestas. Tenía doscientas catorce. Ninguna era para eso.", "Irma knew all her lines by heart. She had two hundred and fourteen. None of them was for this."],
    ["Miró a Fabián, con la corona en la mano, como un hombre que viene a pedir trabajo.", "She looked at Fabián, with his crown in his hand, like a man who has come to ask for a job."],
    ["Abrió la boca. La cerró. Pasaron cinco segundos. Pasaron diez.", "She opened her mouth. She closed it. Five seconds went by. Ten went by."],
    ["La cortina empezó a bajar, y alguien, arriba, la paró a la mitad.", "The curtain began to come down, and somebody up there stopped it halfway.", { alone: true }],
    ["Irma, que tampoco había olvidado nunca una palabra, dio un paso hacia adelante.", "Irma, who had never forgotten a word either, took a step forward."],
    ["Miró la caja vacía y esperó.", "She looked at the empty box and waited."],
  ],
});

import { story } from "../lesson-format.ts";

export default story({
  title: ["Uno por ciento", "One Percent"],
  length: "Very Long",
  picture: "woman:read+mobile-phone man~surprised | bus night",
  lines: [
    [
      "La mujer del asiento doce leía un cuento en su celular, y lo leía tan despacio que el hombre de al lado no podía más.",
      "The woman in seat twelve was reading a story on her phone, and she was reading it so slowly that the man next to her couldn't stand it.",
    ],
    [
      "Era el último autobús de la noche. Ella estaba aprendiendo español. Leía una frase, movía los labios y tocaba la pantalla para ver la siguiente.",
      "It was the last bus of the night. She was learning Spanish. She read a sentence, moved her lips, and tapped the screen to see the next one.",
    ],
    [
      "Él no quería mirar. Solo vio la primera: «Todas las noches, Marina ponía dos platos, y uno era para un muerto».",
      "He didn't want to look. He only saw the first one: “Every night Marina set out two plates, and one was for a dead man.”",
    ],
    ["Después de eso ya no pudo mirar por la ventana.", "After that he could no longer look out the window."],
    ["«Su esposo se había ido al mar hacía siete años. Nadie encontró nunca el barco».", "“Her husband had gone to sea seven years before. Nobody ever found the boat.”"],
    [
      "El dedo de la mujer se quedó en el aire. «Barco», decían sus labios. «Barco». «Por Dios, señora», pensó él. «¡Toque!»",
      "The woman's finger hung in the air. “Boat,” said her lips, in Spanish. “Boat.” “For heaven's sake, lady,” he thought. “Tap!”",
    ],
    ["Ella tocó. «Una mañana, el segundo plato estaba vacío».", "She tapped. “One morning the second plate was empty.”"],
    [
      "«¡No!», dijo el hombre. Ella lo miró, asustada. «Perdone», dijo él, muy rojo. «Es que estoy leyendo con usted».",
      "“No!” said the man. She looked at him, startled. “I'm sorry,” he said, very red. “I'm reading along with you, you see.”",
    ],
    ["Ella sonrió y acercó un poco el celular. Arriba, en la esquina, decía: nueve por ciento.", "She smiled and moved the phone a little closer. At the top, in the corner, it said: nine percent."],
    [
      "El hombre se llamaba Esteban, y la próxima parada era la suya. Se puso de pie. «La puerta estaba cerrada por dentro», leyó.",
      "The man's name was Esteban, and the next stop was his. He stood up. “The door was locked from the inside,” he read.",
    ],
    ["Se sentó otra vez. La parada pasó por la ventana y se perdió en la noche.", "He sat down again. The stop went past the window and was lost in the night."],
    ["«En el piso había huellas de agua. Iban de la mesa al armario».", "“On the floor there were wet footprints. They went from the table to the closet.”"],
    [
      "«¿Y volvían?», preguntó alguien atrás. Era una enfermera. Estaba de pie, con la cara entre los dos asientos.",
      "“Did they come back?” asked somebody behind them. It was a nurse. She was standing up, with her face between the two seats.",
    ],
    [
      "«Perdón, ¿qué es huellas?», preguntó la mujer. Esteban levantó un zapato sucio y lo puso en el piso. Ella miró la marca.",
      "“Sorry, what's huellas?” asked the woman. Esteban lifted a dirty shoe and set it down on the floor. She looked at the mark.",
    ],
    ["Luego miró la palabra armario, que ya conocía. Se le notó en la cara que la conocía.", "Then she looked at the word for closet, which she already knew. You could see in her face that she knew it."],
    ["«Más fuerte, por favor», pidió un señor desde la última fila. «Aquí no se oye nada».", "“Louder, please,” called a man from the back row. “We can't hear a thing back here.”"],
    [
      "Así que ella empezó a leer en voz alta. Tenía un acento de muy lejos, y cada palabra le salía nueva, como si nadie la hubiera usado antes.",
      "So she began to read aloud. She had an accent from very far away, and every word came out new, as if nobody had ever used it before.",
    ],
    ["«Marina tomó un cuchillo y abrió el armario». El chofer apagó la radio. Siete por ciento.", "“Marina took a knife and opened the closet.” The driver turned off the radio. Seven percent."],
    ["«No había nadie. Solo unas botas mojadas».", "“There was nobody there. Only a pair of wet boots.”"],
    ["«¡Las del esposo!», gritó la enfermera. «¡Volvió!» «Cállese, que no deja leer», dijo un cura.", "“Her husband's!” shouted the nurse. “He's back!” “Be quiet and let her read,” said a priest."],
    ["«Marina conocía esas botas. Las había comprado ella misma. Pero no eran para su esposo».", "“Marina knew those boots. She had bought them herself. But they weren't for her husband.”"],
    ["Nadie habló por un momento. «Ay, Marina», dijo el cura.", "For a moment nobody spoke. “Oh, Marina,” said the priest."],
    ["El autobús se dividió en dos. La mitad estaba con Marina, y la otra mitad, con el muerto.", "The bus was divided in two. Half of it was for Marina, and the other half was for the dead man."],
    ["El semáforo se puso verde. El chofer no se movió. «¿Y de quién eran?», preguntó, mirando por el espejo.", "The light turned green. The driver didn't move. “So whose were they?” he asked, looking in the mirror."],
    ["«Eran de Marcos, el hermano de su esposo. Los dos se habían ido en el mismo barco».", "“They belonged to Marcos, her husband's brother. The two of them had left on the same boat.”"],
    ["Seis por ciento. «¿Alguien tiene un cargador?», gritó Esteban. Aparecieron once. Ninguno servía.", "Six percent. “Does anybody have a charger?” shouted Esteban. Eleven appeared. None of them fit."],
    [
      "«Busquemos el cuento en otro celular», dijo un muchacho. Pero iban entre dos montañas, y nadie tenía señal.",
      "“Let's find the story on another phone,” said a boy. But they were between two mountains, and nobody had a signal.",
    ],
    ["Ella tocó. «En una de las botas había una carta».", "She tapped. “In one of the boots there was a letter.”"],
    ["«¿Y qué dice la carta?», preguntaron veinte personas.", "“And what does the letter say?” asked twenty people."],
    [
      "«Marina la abrió. Tu esposo no se ahogó, decía». La mujer dejó de leer. «¿Qué es ahogarse?», preguntó, y acercó el dedo a la palabra.",
      "“Marina opened it. Your husband didn't drown, it said.” The woman stopped reading. “What's ahogarse?” she asked, and she moved her finger toward the word.",
    ],
    ["«¡No la busque!», gritó el autobús entero. «¡La batería!» Cuatro por ciento.", "“Don't look it up!” shouted the whole bus. “The battery!” Four percent."],
    [
      "Un señor de traje, que no había hablado en toda la noche, dejó su maletín en el asiento y salió al pasillo.",
      "A man in a suit, who hadn't spoken all night, left his briefcase on his seat and stepped into the aisle.",
    ],
    [
      "Nadó hasta la mitad del autobús. Allí levantó los brazos, abrió mucho la boca y desapareció, muy despacio, detrás de una señora.",
      "He swam halfway down the bus. There he raised his arms, opened his mouth wide, and disappeared, very slowly, behind a lady.",
    ],
    ["«Ah», dijo la mujer. «Gracias». Le aplaudieron. Él se limpió las rodillas y volvió a su lugar.", "“Oh,” said the woman. “Thank you.” Everybody clapped. He brushed off his knees and went back to his seat."],
    ["«Yo sé por qué no volvió, decía la carta. Llevo siete años callado, porque él me lo pidió».", "“I know why he didn't come back, said the letter. I've said nothing for seven years, because he asked me to.”"],
    [
      "«¡Qué hermano!», dijo la enfermera. «¡Qué esposo!», dijo el cura. Esteban les pidió silencio con las dos manos.",
      "“What a brother!” said the nurse. “What a husband!” said the priest. Esteban raised both hands for silence.",
    ],
    [
      "Tres por ciento. La mujer bajó la luz de la pantalla. Ahora tenían que juntar las cabezas para ver algo.",
      "Three percent. The woman turned down the brightness of the screen. Now they had to put their heads together to see anything.",
    ],
    ["Hacía seis paradas que no se bajaba nadie. Hacía diez minutos que no había paradas.", "It had been six stops since anybody had gotten off. It had been ten minutes since there had been any stops.", { alone: true }],
    [
      "El autobús estaba quieto en medio de la carretera, con el motor apagado. El chofer se había sentado en el piso, junto al asiento doce.",
      "The bus was standing still in the middle of the road, with its engine off. The driver was sitting on the floor, next to seat twelve.",
    ],
    ["«Esta noche pon tres platos, decía la carta. Uno de los dos te va a decir la verdad».", "“Tonight, set out three plates, said the letter. One of us is going to tell you the truth.”"],
    [
      "«¿Uno de los dos?», repitió Esteban. Nadie le contestó. Alguien le apretaba el brazo, y no sabía quién.",
      "“One of us?” repeated Esteban. Nobody answered him. Somebody was squeezing his arm, and he didn't know who.",
    ],
    [
      "«Marina puso tres platos. Apagó la luz y se sentó a esperar, con el cuchillo debajo de la servilleta».",
      "“Marina set out three plates. She turned off the light and sat down to wait, with the knife under her napkin.”",
    ],
    ["«Bien hecho», dijo una abuela.", "“Good for her,” said a grandmother."],
    [
      "Dos por ciento. La mujer ya no movía los labios. Leía tan rápido como ellos, y no se había dado cuenta.",
      "Two percent. The woman was no longer moving her lips. She was reading as fast as they were, and she hadn't noticed.",
    ],
    ["«A medianoche oyó unos pasos. Pasaron el jardín. Pasaron la ventana».", "“At midnight she heard footsteps. They passed the garden. They passed the window.”"],
    ["«La puerta estaba cerrada con llave. Y la llave empezó a girar».", "“The door was locked. And the key began to turn.”"],
    ["El señor del traje se tapó los ojos. «Dígame usted qué pasa», le pidió al cura.", "The man in the suit covered his eyes. “You tell me what happens,” he begged the priest."],
    ["«Entró un hombre, y se quedó en la oscuridad. Solo uno».", "“A man came in, and he stayed in the dark. Just one.”"],
    ["«¿Cuál?», dijo el chofer. «¿Cuál de los dos?»", "“Which one?” said the driver. “Which of the two?”"],
    ["«Marina tomó la lámpara. La levantó hasta la cara del hombre. Y entonces lo entendió todo».", "“Marina picked up the lamp. She raised it to the man's face. And then she understood everything.”"],
    ["La pantalla se puso un poco más negra. Uno por ciento.", "The screen went a little darker. One percent."],
    [
      "Treinta personas dejaron de respirar. Afuera no había luna, ni casas, ni nada. Solo ese pedazo de luz, del tamaño de una mano.",
      "Thirty people stopped breathing. Outside there was no moon, no houses, nothing. Only that little piece of light, the size of a hand.",
    ],
    ["Faltaba una sola línea. Abajo, con números muy pequeños, decía: 54 de 55.", "There was only one line left. At the bottom, in very small numbers, it said: 54 of 55."],
    ["Ella tocó la pantalla.", "She tapped."],
  ],
});

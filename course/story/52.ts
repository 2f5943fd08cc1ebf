import { story } from "../lesson-format.ts";

export default story({
  title: ["La reina cae a las tres", "The Queen Falls at Three"],
  length: "Long",
  picture: "queen secretary~afraid:phone | hotel night",
  lines: [
    ["«Esta noche cae la reina», dijo la voz en el teléfono. «A las tres, como siempre».", "“Tonight the queen falls,” said the voice on the phone. “At three, as always.”"],
    [
      "Nadie había llamado. Inés solo había visto una luz roja en el teléfono de la recepción: en alguna habitación no habían colgado bien.",
      "Nobody had called. Inés had only seen a red light on the front desk phone: somebody, in one of the rooms, hadn't hung up properly.",
    ],
    ["Era su primer turno de noche en el Hotel Tavlo. Y en la habitación sesenta y uno dormía una reina.", "It was her first night shift at the Hotel Tavlo. And in room sixty-one a queen was asleep."],
    [
      "Era la Reina de las Flores. Tenía diecinueve años, y al día siguiente iba a cruzar la ciudad con una corona de oro de verdad.",
      "She was the Queen of the Flowers. She was nineteen, and the next day she was going to ride through town in a crown of real gold.",
    ],
    ["«Está sola», dijo la voz. Era una voz de hombre, baja y sin prisa. «Nadie la cuida».", "“She's alone,” said the voice. It was a man's voice, low and in no hurry. “Nobody is guarding her.”"],
    ["Era verdad. El guardia de la reina se había ido a las once, con dolor de estómago.", "That was true. The queen's guard had gone home at eleven, with a stomachache."],
    [
      "«¿Quién habla?», preguntó Inés. Nadie contestó. Solo se oía una respiración muy tranquila. «Primero, el caballo», dijo por fin la voz.",
      "“Who is this?” asked Inés. Nobody answered. There was only some very calm breathing. “First, the horse,” said the voice at last.",
    ],
    [
      "Inés miró por la ventana. En el patio estaba el caballo blanco que iba a llevar a la reina. Dormía de pie y no sabía nada.",
      "Inés looked out the window. In the courtyard stood the white horse that was going to carry the queen. He was asleep on his feet, and he knew nothing.",
    ],
    [
      "Llamó a la policía por el otro teléfono. «¿Están en peligro un caballo y una reina?», repitió el sargento Campos. «Señorita, ¿qué está leyendo?»",
      "She called the police on the other phone. “A horse and a queen are in danger?” repeated Sergeant Campos. “Miss, what are you reading?”",
    ],
    [
      "Pero fue, porque en la comisaría no quedaba café. Llegó a la una y media, y se puso el teléfono en la oreja.",
      "But he came, because there was no coffee left at the police station. He got there at half past one and put the phone to his ear.",
    ],
    ["«La torre ya no está», dijo la voz.", "“The tower is gone,” said the voice."],
    [
      "Campos se asomó a la puerta. Enfrente, al otro lado de la plaza, siempre había estado la torre de la iglesia. Ahora no había nada.",
      "Campos looked out the door. The church tower had always stood right across the square. Now there was nothing there.",
    ],
    ["«Es la niebla», dijo Inés. «Claro, la niebla», dijo él. Pero cerró la puerta con llave.", "“It's the fog,” said Inés. “Of course, the fog,” he said. But he locked the door."],
    [
      "La luz roja no decía el número de la habitación, solo el piso: el segundo. Eran once puertas, de la sesenta a la setenta.",
      "The red light didn't give the number of the room, only the floor: the second. There were eleven doors, from sixty to seventy.",
    ],
    [
      "Inés repasó la lista. En la sesenta, los señores Torres, que celebraban su aniversario. En la sesenta y cinco, un mago.",
      "Inés went down the list. In sixty, Mr. and Mrs. Torres, who were celebrating their anniversary. In sixty-five, a magician.",
    ],
    [
      "«Un mago», dijo Campos, y lo escribió. «¿Y en la setenta?» «Una estadounidense que siempre se equivoca de puerta». Campos la escribió dos veces.",
      "“A magician,” said Campos, and he wrote it down. “And in seventy?” “An American who's always getting the wrong door.” Campos wrote her down twice.",
    ],
    [
      "No había tiempo que perder. Inés subió en calcetines, despertó a la reina y la escondió en la cocina, entre los plátanos.",
      "There was no time to lose. Inés went up in her socks, woke the queen, and hid her in the kitchen, among the bananas.",
    ],
    [
      "Nadie las había visto. Inés volvió al teléfono, contenta. «Ah», dijo la voz. «La reina se movió».",
      "Nobody had seen them. Inés went back to the phone, pleased with herself. “Ah,” said the voice. “The queen has moved.”",
    ],
    ["A Inés se le enfriaron las manos. «No importa», siguió la voz. «No tiene adónde ir».", "Inés's hands went cold. “It doesn't matter,” the voice went on. “She has nowhere to go.”"],
    [
      "Campos llevó a la reina de la cocina al baño de los empleados. Fue de rodillas, para que no lo vieran desde las ventanas.",
      "Campos took the queen from the kitchen to the staff restroom. He went on his knees, so that nobody would see him from the windows.",
    ],
    ["«Otra vez», dijo la voz, casi con lástima. «Va de un lado para otro. Ya tiene miedo».", "“There she goes again,” said the voice, almost with pity. “Back and forth. She's afraid now.”"],
    ["«¡Nos está viendo!», dijo Campos. Buscó cámaras en el techo, en las flores y en el pelo de Inés.", "“He can see us!” said Campos. He looked for cameras in the ceiling, in the flowers, and in Inés's hair."],
    [
      "Eran las dos y media. «Dos de los suyos ya cayeron», dijo la voz. Campos contó a los suyos. Solo estaba él.",
      "It was half past two. “Two of her men are down,” said the voice. Campos counted his men. There was only him.",
    ],
    [
      "«Pida ayuda», dijo Inés. «¿A quién? El otro sargento también tiene dolor de estómago». Se miraron. ¿Quién había hecho esa cena?",
      "“Call for help,” said Inés. “Call who? The other sergeant has a stomachache, too.” They looked at each other. Who had cooked that dinner?",
    ],
    [
      "Faltaban veinte para las tres. La reina quería volver a la cama. Tenía frío, y Campos le había puesto un mantel en la cabeza, para que no la reconocieran.",
      "Twenty to three. The queen wanted to go back to bed. She was cold, and Campos had put a tablecloth over her head, so that nobody would recognize her.",
    ],
    [
      "Faltaban diez. «Y el rey no puede ayudarla», dijo la voz. «El pobre está en su rincón, y no entiende nada».",
      "Ten to three. “And the king can't help her,” said the voice. “The poor man is in his corner, and he doesn't understand a thing.”",
    ],
    [
      "En un rincón de la recepción dormía el dueño del hotel, con la boca abierta. Campos le quitó los zapatos, por si acaso.",
      "In a corner of the lobby the owner of the hotel was asleep, with his mouth open. Campos took away his shoes, just in case.",
    ],
    [
      "Entonces Inés hizo lo que debía haber hecho dos horas antes. Dejó el teléfono en el mostrador y subió a escuchar las puertas.",
      "Then Inés did what she should have done two hours earlier. She left the phone on the desk and went up to listen at the doors.",
    ],
    ["Setenta: la estadounidense hablaba dormida, en inglés. Sesenta y nueve: nada. Sesenta y cinco: una paloma.", "Seventy: the American was talking in her sleep, in English. Sixty-nine: nothing. Sixty-five: a dove."],
    ["Sesenta y uno: nadie, claro. Inés puso la oreja en la última puerta, y se le paró el corazón.", "Sixty-one: nobody, of course. Inés put her ear to the last door, and her heart stopped."],
    ["«Ya casi son las tres», decía la voz, del otro lado de la madera. «Ya no hay quien la salve».", "“It's almost three,” the voice was saying, on the other side of the wood. “Nobody can save her now.”"],
    [
      "Inés llamó a Campos con la mano. Él subió, sacó el silbato, porque no tenía otra cosa, y contó con los dedos. Uno. Dos.",
      "Inés waved to Campos. He came up, took out his whistle, because that was all he had, and counted on his fingers. One. Two.",
    ],
    ["En la iglesia que no se veía, el reloj dio las tres. «Ahora», dijo la voz.", "In the church that they couldn't see, the clock struck three. “Now,” said the voice."],
    [
      "Campos se lanzó contra la puerta con todo el cuerpo. No estaba cerrada, así que entró volando y no paró hasta el balcón.",
      "Campos threw himself against the door with his whole body. It wasn't locked, so he flew in, and he didn't stop until the balcony.",
    ],
    ["Inés prendió la luz.", "Inés turned on the light."],
    [
      "En la cama había un señor de setenta años, en pijama de rayas. Estaba completamente dormido. «Cae la reina», dijo, y sonrió con los ojos cerrados.",
      "In the bed lay a man of seventy in striped pajamas. He was fast asleep. “The queen falls,” he said, and he smiled with his eyes closed.",
    ],
    ["A su lado estaba sentada su esposa, muy despierta. El teléfono se había caído de la mesa.", "Next to him sat his wife, wide awake. The phone had fallen off the table."],
    ["«¡Policía!», gritó Campos desde las plantas del balcón. «¡Que nadie se mueva!»", "“Police!” shouted Campos from among the plants on the balcony. “Nobody move!”"],
    ["«Baje la voz», dijo la señora. «Y sí me muevo, porque me toca a mí».", "“Keep your voice down,” said the lady. “And I will move, because it's my turn.”"],
    ["Lo pensó un poco. Luego le habló al viejo al oído. «Jaque mate», le dijo.", "She thought for a moment. Then she spoke into the old man's ear. “Checkmate,” she told him."],
    ["Él dejó de sonreír. «La revancha», dijo, sin despertarse.", "He stopped smiling. “Rematch,” he said, without waking up."],
  ],
});

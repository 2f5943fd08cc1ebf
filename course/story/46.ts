import { story } from "../lesson-format.ts";

export default story({
  title: ["Entre dos pisos", "Between Floors"],
  length: "Long",
  picture: "woman~afraid elevator | office night",
  lines: [
    [
      "El ascensor se paró entre el sexto piso y el séptimo, un viernes a las nueve de la noche, y Marta estaba sola.",
      "The elevator stopped between the sixth floor and the seventh, on a Friday at nine in the evening, and Marta was alone.",
    ],
    ["Las oficinas quedaban vacías hasta el lunes. Su celular estaba arriba, en su escritorio, junto a una ensalada.", "The offices would be empty until Monday. Her phone was upstairs on her desk, next to a salad."],
    [
      "Había un botón amarillo con una campana. Marta lo apretó. No sonó nada. Lo apretó otra vez, con las dos manos.",
      "There was a yellow button with a bell on it. Marta pressed it. Nothing rang. She pressed it again, with both hands.",
    ],
    ["Entonces se apagó la luz, y Marta gritó hasta que se le acabó la voz.", "Then the light went out, and Marta screamed until she had no voice left.", { alone: true }],
    ["«No grite», dijo un hombre. «Aquí estoy».", "“Don't scream,” said a man. “I'm here.”"],
    [
      "Sonaba lejos y cerca al mismo tiempo, como si hablara la pared. «¿Usted es de emergencias?», preguntó Marta.",
      "He sounded far away and close by at the same time, as if the wall were talking. “Are you from the emergency service?” asked Marta.",
    ],
    ["Hubo un silencio muy corto. «Sí», dijo la voz. «Emergencias, buenas noches».", "There was a very short silence. “Yes,” said the voice. “Emergency service, good evening.”"],
    ["«¡Sáqueme de aquí!» «Ya va un técnico para allá. Siéntese en el piso, con la espalda en la pared».", "“Get me out of here!” “A technician is on his way. Sit down on the floor, with your back against the wall.”"],
    [
      "El piso estaba frío, pero por lo menos no se movía. «¿Y dónde está el técnico?» Otro silencio. «Buscando las llaves del carro».",
      "The floor was cold, but at least it wasn't moving. “And where is the technician?” Another silence. “He's looking for his car keys.”",
    ],
    [
      "La voz le preguntó cómo se llamaba, qué había desayunado y cuántas ventanas tenía la casa de su abuela.",
      "The voice asked her what her name was, what she'd had for breakfast, and how many windows there were in her grandmother's house.",
    ],
    [
      "Marta las contó en la oscuridad, cuarto por cuarto. Eran once. Cuando llegó a la última, ya podía respirar.",
      "Marta counted them in the dark, room by room. There were eleven. When she got to the last one, she could breathe again.",
    ],
    [
      "Arriba, algo hizo un ruido largo, como una puerta vieja. Y el ascensor cayó. Un metro, o tal vez un dedo.",
      "Above her something made a long noise, like an old door. And the elevator fell. A meter, or maybe an inch.",
    ],
    ["«¡Eso es normal!», dijo la voz, muy rápido. «Es completamente normal. Lo dice el manual».", "“That's normal!” said the voice, very quickly. “That's completely normal. It says so in the manual.”"],
    [
      "«¿En qué página?» «En la cuarenta». A Marta le pareció que a él también le temblaba la voz. Sería el teléfono.",
      "“On what page?” “Page forty.” It seemed to Marta that his voice was shaking, too. It was probably the phone line.",
    ],
    ["«¿Y el técnico?» «Ya está pasando el puente». «¿Qué puente?» «El grande».", "“And the technician?” “He's just crossing the bridge.” “What bridge?” “The big one.”"],
    [
      "A las once, el técnico estaba en un semáforo. A medianoche paró a poner gasolina. Nunca hubo un técnico tan lento.",
      "At eleven the technician was at a red light. At midnight he stopped for gas. There had never been such a slow technician.",
    ],
    ["Marta dejó de preguntar por él. En la oscuridad era más fácil hablar de otras cosas.", "Marta stopped asking about him. In the dark it was easier to talk about other things."],
    [
      "Le contó que no sabía nadar, que llevaba dos años sin llamar a su hermana y que todos los lunes lloraba en ese mismo ascensor.",
      "She told him that she couldn't swim, that she hadn't called her sister for two years, and that every Monday she cried in that very elevator.",
    ],
    ["«¿Y a usted le gusta su trabajo?», le preguntó. «Esta noche, sí», dijo él.", "“And do you like your job?” she asked him. “Tonight I do,” he said."],
    ["«¿A cuánta gente ha salvado ya?» Él hizo la cuenta. «Con usted, una».", "“How many people have you saved so far?” He added them up. “With you, one.”"],
    [
      "A las dos, la voz empezó a cantar una canción de niños, de un pato que perdió un zapato. Cantaba muy mal. Marta cantó la segunda parte.",
      "At two the voice began to sing a children's song, about a duck that lost a shoe. He sang very badly. Marta sang the second part.",
    ],
    [
      "«Tengo sed», dijo ella después. «Yo también», dijo él. «Pues vaya por agua. Yo lo espero». «No, señorita. Yo de aquí no me muevo».",
      "“I'm thirsty,” she said afterward. “So am I,” he said. “Then go get some water. I'll wait.” “No, miss. I'm not going anywhere.”",
    ],
    [
      "Nadie le había dicho algo así en mucho tiempo. Marta se durmió con la cara en la pared, y soñó con un carro y un puente.",
      "It had been a long time since anybody had said that to her. Marta fell asleep with her cheek against the wall, and dreamed of a car and a bridge.",
    ],
    ["La despertó la luz. La puerta estaba abierta, y a la altura de sus ojos había unas botas.", "The light woke her. The door was open, and level with her eyes there was a pair of boots."],
    [
      "«¿Señorita?», dijo un hombre con gorra. Marta subió, lo abrazó y le dio un beso. «¡Por fin! ¿Mucho tráfico en el puente?»",
      "“Miss?” said a man in a cap. Marta climbed out, hugged him, and kissed him on the cheek. “At last! Was there a lot of traffic on the bridge?”",
    ],
    [
      "«¿Qué puente? Soy el portero. Vivo en el primer piso». «Pero a usted lo mandó emergencias. El señor del botón».",
      "“What bridge? I'm the janitor. I live on the first floor.” “But the emergency service sent you. The man on the button.”",
    ],
    [
      "El portero miró el botón amarillo. Lo apretó. «Señorita», dijo, «este botón no está conectado a nada. Lo pusieron porque se veía bonito».",
      "The janitor looked at the yellow button. He pressed it. “Miss,” he said, “this button isn't connected to anything. They put it in because it looked nice.”",
    ],
    ["Marta dejó de sonreír. «Pero yo hablé con él toda la noche». El portero dio un paso atrás.", "Marta stopped smiling. “But I talked to him all night long.” The janitor took a step back."],
    [
      "En el pasillo no se oía nada. Solo había dos puertas de metal: la de ese ascensor, abierta, y la del otro, cerrada.",
      "There wasn't a sound in the hallway. There were only two metal doors: the one to her elevator, open, and the one to the other elevator, closed.",
    ],
    ["Detrás de la puerta cerrada, alguien tosió.", "Behind the closed door, somebody coughed."],
    ["«Perdone», dijo una voz muy cansada. «¿Ya hay alguien? Es que yo me quedé aquí antes que ella».", "“Excuse me,” said a very tired voice. “Is somebody there? It's just that I got stuck before she did.”"],
    ["El portero corrió a buscar la llave. Marta se sentó en el piso, con la espalda en la puerta fría.", "The janitor ran to get the key. Marta sat down on the floor, with her back against the cold door."],
    ["No sabía cómo se llamaba él. Solo sabía cómo cantaba.", "She didn't know his name. She only knew how he sang."],
    ["«Tranquilo», le dijo. «El técnico ya está pasando el puente».", "“Don't worry,” she told him. “The technician is just crossing the bridge.”"],
  ],
});

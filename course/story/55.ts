import { story } from "../lesson-format.ts";

export default story({
  title: ["El túnel", "The Tunnel"],
  length: "Long",
  picture: "man.old:kneel+spoon man.old+spoon | bedroom night",
  lines: [
    ["Tres hombres llevaban cuatro meses cavando un túnel debajo de una cama, y solo tenían cucharas.", "For four months three men had been digging a tunnel under a bed, and all they had was spoons.", { alone: true }],
    ["Cavaban de noche. Uno cavaba, otro sacaba la tierra, y el tercero escuchaba en la puerta.", "They dug at night. One dug, another took out the earth, and the third listened at the door.", { alone: true }],
    [
      "A las nueve cerraban con llave. A las diez, a la una y a las cuatro pasaba la guardia con una linterna, y los contaba.",
      "At nine the doors were locked. At ten, at one, and at four the guard came by with a flashlight and counted them.",
    ],
    [
      "La guardia se llamaba Matilde. Tenía brazos de carnicero y oído de gato. Nadie había salido nunca de ahí sin su permiso.",
      "The guard's name was Matilde. She had the arms of a butcher and the ears of a cat. Nobody had ever gotten out of there without her permission.",
    ],
    [
      "El plan era del Capitán. Había conocido todos los mares del mundo, y decía que ninguna puerta lo iba a parar a él.",
      "The plan was the Captain's. He had sailed every sea in the world, and he said that no door was going to stop him.",
    ],
    [
      "El Profesor hacía las cuentas. Doce metros hasta la pared, tres debajo de la calle, y después, la libertad.",
      "The Professor did the math. Twelve meters to the wall, three under the street, and after that, freedom.",
    ],
    [
      "Al tercero le decían el Mudo, porque no se callaba nunca. Por eso lo ponían a cavar: con la boca llena de tierra hablaba menos.",
      "The third was called the Mute, because he never shut up. That was why they made him dig: with his mouth full of earth, he talked less.",
    ],
    [
      "La tierra salía en los bolsillos. Por la mañana caminaban por el patio, despacio, con las manos atrás, y la dejaban caer entre las rosas.",
      "The earth went out in their pockets. In the morning they walked around the yard, slowly, with their hands behind their backs, and let it fall among the roses.",
    ],
    ["Ese año las rosas estaban enormes. Matilde empezó a mirarlas con mucha atención.", "The roses were enormous that year. Matilde began to look at them very closely."],
    [
      "En el segundo mes, en la cocina notaron que faltaban tres cucharas. Matilde los puso a todos en fila y revisó camas, zapatos y almohadas.",
      "In the second month the kitchen noticed that three spoons were missing. Matilde lined everybody up and searched beds, shoes, and pillows.",
    ],
    [
      "El Mudo tenía la suya en la manga. Le bajaba por el brazo, fría, centímetro a centímetro. Si llegaba al piso, se acababa todo.",
      "The Mute had his up his sleeve. It was sliding down his arm, cold, inch by inch. If it hit the floor, it was all over.",
    ],
    ["Matilde se paró delante de él. «¿Qué te pasa hoy, que no hablas?», preguntó.", "Matilde stopped in front of him. “What's wrong with you today? You're not talking,” she said."],
    [
      "La cuchara le llegó a los dedos. El Mudo cerró la mano. «Estoy triste», dijo. Y como era la primera vez que decía solo dos palabras, ella le creyó.",
      "The spoon reached his fingers. The Mute closed his hand. “I'm sad,” he said. And since it was the first time that he'd ever said only two words, she believed him.",
    ],
    [
      "Esa noche cavaron con más cuidado. Y esa noche, a las tres, alguien dijo en la oscuridad: «Los estoy oyendo».",
      "That night they dug more carefully. And that night, at three, somebody said in the dark, “I can hear you.”",
    ],
    ["Era Benítez, el de la cama junto a la ventana. Todos sabían que Benítez le contaba cosas a Matilde.", "It was Benítez, from the bed by the window. They all knew that Benítez told Matilde things."],
    ["El Capitán se sentó en su cama. «¿Qué quieres?», le preguntó. «¿Qué tienen?», dijo Benítez.", "The Captain sat down on his bed. “What do you want?” he asked him. “What have you got?” said Benítez."],
    [
      "Quería chocolate. Quería el periódico antes que nadie. Y quería el lugar junto a la radio, los domingos, para siempre.",
      "He wanted chocolate. He wanted the newspaper before anybody else. And he wanted the place next to the radio, on Sundays, forever.",
    ],
    ["«Para siempre es mucho tiempo», dijo el Profesor. «Aquí no tanto», dijo Benítez. Se dieron la mano.", "“Forever is a long time,” said the Professor. “Not in here,” said Benítez. They shook hands."],
    [
      "En el tercer mes encontraron una piedra. No era una piedra: era una pared. El Profesor se había equivocado en dos metros.",
      "In the third month they found a rock. It wasn't a rock: it was a wall. The Professor had been off by two meters.",
    ],
    [
      "El Capitán no gritó. Solo le preguntó cuántos años había enseñado matemáticas. «Cuarenta», dijo el Profesor, mirando al piso.",
      "The Captain didn't shout. He only asked him how many years he had taught math. “Forty,” said the Professor, looking at the floor.",
    ],
    [
      "Tuvieron que dar la vuelta por abajo. Tres semanas más. Al Mudo le dolía la espalda, y al Capitán le dolía todo.",
      "They had to go around it, underneath. Three more weeks. The Mute's back hurt, and the Captain hurt all over.",
    ],
    [
      "Y no tenían tres semanas. Tenía que ser un sábado, y tenía que ser ese. Afuera había alguien que no iba a esperar más.",
      "And they didn't have three weeks. It had to be a Saturday, and it had to be that one. There was somebody outside who wasn't going to wait any longer.",
    ],
    [
      "Cavaron también de día. Por turnos, fingían dormir la siesta. Matilde nunca había visto dormir tanto.",
      "They dug by day as well. They took turns pretending to take a nap. Matilde had never seen so much sleeping.",
    ],
    ["El viernes, a la una de la mañana, la linterna no siguió de largo. Se paró. Entró en el cuarto.", "On Friday, at one in the morning, the flashlight didn't go past. It stopped. It came into the room."],
    [
      "En la cama del Capitán había dos almohadas y un sombrero. El Capitán estaba nueve metros más allá, debajo de la tierra.",
      "In the Captain's bed there were two pillows and a hat. The Captain was nine meters away, under the ground.",
    ],
    ["Matilde contó. Uno, dos, tres. La luz se quedó en el sombrero. «¿Duerme con sombrero?», preguntó.", "Matilde counted. One, two, three. The light stayed on the hat. “He sleeps with his hat on?” she asked."],
    [
      "La luz se acercó a la cama. Y entonces, desde la ventana, se oyó la voz de Benítez: «Es por el frío. Yo le dije que se lo pusiera».",
      "The light came closer to the bed. And then, from the window, came the voice of Benítez: “It's because of the cold. I told him to put it on.”",
    ],
    ["La luz esperó un momento más. Después se fue por el pasillo, con sus pasos de goma.", "The light waited a moment longer. Then it went off down the hallway, on its rubber soles."],
    [
      "«Eso no estaba en el precio», dijo el Profesor. «No», dijo Benítez. «Traigan algo cuando vuelvan». «No vamos a volver», dijo el Mudo.",
      "“That wasn't part of the price,” said the Professor. “No,” said Benítez. “Bring me something when you come back.” “We're not coming back,” said the Mute.",
    ],
    [
      "Llegó el sábado. Cerraron a las nueve. A las diez pasó la linterna, y los tres roncaban muy bien.",
      "Saturday came. The doors were locked at nine. At ten the flashlight came by, and the three of them were snoring very well.",
    ],
    [
      "A las diez y cinco entraron en el túnel. El Mudo iba primero, con la cuchara en los dientes, y por una vez no decía nada.",
      "At five past ten they went into the tunnel. The Mute went first, with his spoon between his teeth, and for once he wasn't saying anything.",
    ],
    ["Era largo, bajo y negro. El Capitán contaba los metros. El Profesor, detrás, los contaba otra vez.", "It was long, low, and black. The Captain counted the meters. The Professor, behind him, counted them again."],
    [
      "Al final solo quedaba un poco de tierra. Pusieron la oreja. Del otro lado se oían golpes. Muchos, rápidos, como de un ejército.",
      "At the end there was only a little earth left. They put their ears to it. On the other side they could hear thumping. A lot of it, fast, like an army's.",
    ],
    ["«Nos están esperando», dijo el Profesor. «Claro que nos están esperando», dijo el Capitán. «Empuja».", "“They're waiting for us,” said the Professor. “Of course they're waiting for us,” said the Captain. “Push.”"],
    ["La tierra cayó. Entró la luz, y después, la música.", "The earth fell away. Light came in, and then, music."],
    [
      "Salieron de rodillas, entre cajas de botellas. El Capitán abrió una bolsa. Adentro había tres corbatas, un peine y un frasco de colonia.",
      "They came out on their knees, among crates of bottles. The Captain opened a bag. In it there were three ties, a comb, and a bottle of cologne.",
    ],
    [
      "Se limpiaron la tierra unos a otros, con mucho cuidado. Entre los tres tenían doscientos cuarenta y ocho años.",
      "They brushed the earth off each other, very carefully. Between the three of them they were two hundred and forty-eight years old.",
    ],
    [
      "El Profesor se puso los dientes. El Capitán buscó su bastón. El Mudo se peinó los cuatro pelos que le quedaban.",
      "The Professor put in his teeth. The Captain looked for his cane. The Mute combed the four hairs he had left.",
    ],
    [
      "Subieron una escalera, abrieron una puerta, y ahí estaba: el salón de baile, con todas sus luces y toda su orquesta.",
      "They climbed some stairs, opened a door, and there it was: the dance hall, with all its lights and its whole band.",
    ],
    [
      "Junto a la pista, una señora de zapatos rojos miraba el reloj. «Cuatro meses», dijo doña Rosa. «Pensé que ya no venían».",
      "Beside the dance floor a lady in red shoes was looking at the clock. “Four months,” said Doña Rosa. “I thought you weren't coming.”",
    ],
    ["«Había una pared», dijo el Capitán, y le ofreció el brazo.", "“There was a wall,” said the Captain, and he offered her his arm."],
    [
      "Bailaron salsa, y bailaron boleros. El Mudo bailó con una viuda que tampoco se callaba. A las cuatro, nadie pensaba en Matilde.",
      "They danced salsa, and they danced boleros. The Mute danced with a widow who never shut up either. At four nobody was thinking of Matilde.",
    ],
    ["«Ya son libres», les dijo doña Rosa, sin aire. «¿Adónde van a ir ahora?»", "“You're free now,” said Doña Rosa, out of breath. “Where are you going to go?”"],
    ["Los tres se miraron. En cuatro meses, nadie había pensado en eso.", "The three of them looked at each other. In four months nobody had thought about that."],
    ["«A casa, antes de las siete», dijo el Capitán. «Los domingos hay chocolate».", "“Home, before seven,” said the Captain. “On Sundays there's hot chocolate.”"],
  ],
});

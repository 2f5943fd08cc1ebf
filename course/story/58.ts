import { story } from "../lesson-format.ts";

export default story({
  title: ["Tres millones", "Three Million"],
  length: "Very Long",
  picture: "ana:run clock:23.50 | museum night",
  lines: [
    ["Alguien del pueblo tenía tres millones de dólares en el bolsillo, y no lo sabía.", "Somebody in town had three million dollars in their pocket, and didn't know it.", { alone: true }],
    [
      "El boleto ganador se había vendido allí mismo, en marzo. Si nadie lo traía antes del viernes a medianoche, no valía nada.",
      "The winning ticket had been sold right there, in March. If nobody brought it in by midnight on Friday, it was worth nothing.",
    ],
    ["El lunes, el periódico publicó el número: 704 218. El martes no abrió ninguna tienda.", "On Monday the newspaper printed the number: 704 218. On Tuesday not one store opened."],
    ["La gente buscaba en los abrigos, en los colchones y debajo de los santos. Un señor revisó a su suegra.", "People were searching coats, mattresses, and under the saints. One man searched his mother-in-law."],
    [
      "Diego encontró las llaves que había perdido en enero. Pablo encontró un sándwich. El dentista encontró a su gato.",
      "Diego found the keys that he'd lost in January. Pablo found a sandwich. The dentist found his cat.",
    ],
    ["Ana Torres no buscaba el boleto. Era periodista, y buscaba al hombre.", "Ana Torres wasn't looking for the ticket. She was a journalist, and she was looking for the man."],
    ["Porque era un hombre. Lo recordaba la señora que vendía los boletos, junto a la fuente.", "Because it was a man. The lady who sold the tickets, by the fountain, remembered him."],
    ["«Un señor mayor, muy amable», dijo. «Me pidió uno con los números bonitos».", "“An older gentleman, very kind,” she said. “He asked me for one with nice-looking numbers.”"],
    [
      "«¿Números de buena suerte?» «No, bonitos. Me hizo sacar veinte. Los miraba de lejos, con un ojo cerrado».",
      "“Lucky numbers?” “No, nice-looking ones. He made me take out twenty. He looked at them from a distance, with one eye closed.”",
    ],
    ["«¿Y no preguntó por el premio?» «Ni una vez. Preguntó si la tinta aguantaba el sol».", "“And he didn't ask about the prize?” “Not once. He asked if the ink would hold up in the sun.”"],
    ["Ana lo escribió todo y no entendió nada. ¿Quién compra un boleto por la tinta?", "Ana wrote it all down and understood none of it. Who buys a ticket for the ink?"],
    [
      "El miércoles habló con todos los señores mayores del pueblo. Todos eran muy amables, y ninguno había ganado.",
      "On Wednesday she talked to every older gentleman in town. They were all very kind, and none of them had won.",
    ],
    [
      "El jueves habló con el farmacéutico, que recordaba algo. «En marzo, un señor me compró pegamento», dijo.",
      "On Thursday she talked to the pharmacist, who remembered something. “In March a gentleman bought glue from me,” he said.",
    ],
    [
      "«Y unas tijeras muy pequeñas. Tenía una mancha roja en la manga». Ana sintió frío. «¿Sangre?» «No pregunté».",
      "“And some very small scissors. There was a red stain on his sleeve.” Ana felt cold. “Blood?” “I didn't ask.”",
    ],
    ["Un boleto, pegamento, tijeras y una mancha roja. Esa noche, Ana cerró bien la puerta.", "A ticket, glue, scissors, and a red stain. That night Ana locked her door carefully."],
    [
      "El viernes, el pueblo se volvió loco. Cavaban en los jardines. Abrían las almohadas. Había plumas hasta en la sopa.",
      "On Friday the town went crazy. People were digging up their gardens. They were cutting open their pillows. There were feathers even in the soup.",
    ],
    [
      "A las ocho de la noche, Ana cenó en casa de sus padres. No había dormido, y no tenía ni una pista más.",
      "At eight in the evening Ana had dinner at her parents' house. She hadn't slept, and she didn't have one more clue.",
    ],
    ["«Tres millones», dijo Carmen, su madre. «Yo me compraría un carro nuevo. Uno con la placa correcta».", "“Three million,” said Carmen, her mother. “I'd buy myself a new car. One with the right license plate.”"],
    ["«Mamá, otra vez no», dijo Ana. Era la queja de todas las semanas.", "“Not again, Mom,” said Ana. It was the complaint she heard every week."],
    [
      "Ramón, su padre, había pintado a Carmen en su carro rojo. El cuadro estaba en el museo, y toda la familia lo había visto.",
      "Ramón, her father, had painted Carmen in her red car. The painting was in the museum, and the whole family had seen it.",
    ],
    ["«Dos años pintando», dijo Carmen, «y no fue capaz de salir a la calle a mirar el número».", "“Two years of painting,” said Carmen, “and he couldn't go out to the street and look at the number.”"],
    [
      "Ana sonrió por costumbre y terminó la sopa. Eran las diez. Eran las once. En la calle, la gente gritaba nombres de santos.",
      "Ana smiled out of habit and finished her soup. It was ten. It was eleven. In the street people were shouting the names of saints.",
    ],
    [
      "«¿Y papá?», preguntó. «En el museo», dijo Carmen. «Cuida el cuadro de noche. Tiene miedo de que se lo roben».",
      "“Where's Dad?” she asked. “At the museum,” said Carmen. “He guards the painting at night. He's afraid that somebody will steal it.”",
    ],
    [
      "Ana se puso el abrigo. Veinte minutos antes de las doce estaba en la plaza, para escribir el final de la historia: nadie había ganado.",
      "Ana put on her coat. At twenty to twelve she was in the square, to write the end of the story: nobody had won.",
    ],
    [
      "Delante de la tienda de los boletos había trescientas personas, llenas de tierra y de plumas. Miraban el reloj.",
      "In front of the ticket shop there were three hundred people, covered in earth and feathers. They were watching the clock.",
    ],
    [
      "Ana abrió su cuaderno para escribir la hora, y lo abrió en la página equivocada. «Los miraba de lejos, con un ojo cerrado».",
      "Ana opened her notebook to write down the time, and she opened it to the wrong page. “He looked at them from a distance, with one eye closed.”",
    ],
    ["Conocía a un solo hombre que miraba así las cosas.", "She knew only one man who looked at things that way."],
    ["«Una mancha roja en la manga», leyó. Roja, como un carro.", "“A red stain on his sleeve,” she read. Red, like a car."],
    ["Faltaban doce minutos para las doce. Ana empezó a correr.", "It was twelve minutes to twelve. Ana began to run.", { alone: true }],
    ["El museo estaba al otro lado del puente. Perdió un zapato, y no volvió por él.", "The museum was on the other side of the bridge. She lost a shoe, and she didn't go back for it.", { alone: true }],
    ["La puerta estaba abierta. Su padre dormía en una silla, delante del cuadro. Faltaban ocho.", "The door was open. Her father was asleep in a chair, in front of the painting. Eight minutes to go."],
    [
      "Ana levantó la linterna. Ahí estaba su madre, morada y muy rápida, en algo rojo que tal vez era un carro.",
      "Ana raised the flashlight. There was her mother, purple and very fast, in something red that was possibly a car.",
    ],
    ["Y abajo, en la placa, seis números negros, pequeños y perfectos. Siete. Cero. Cuatro.", "And at the bottom, on the license plate, there were six black numbers, small and perfect. Seven. Zero. Four."],
    ["Ana no quiso leer los otros tres. Los leyó.", "Ana didn't want to read the other three. She read them."],
    ["«Papá», dijo. «¡Papá!» Ramón abrió un ojo. «No dormía», dijo. «Cuidaba».", "“Dad,” she said. “Dad!” Ramón opened one eye. “I wasn't asleep,” he said. “I was on guard.”"],
    ["«¿Por qué la placa tiene esos números?» Ramón miró el piso. Se le pusieron rojas las orejas.", "“Why does the license plate have those numbers?” Ramón looked at the floor. His ears turned red."],
    [
      "«No se lo digas a nadie», dijo muy bajito. «Es que no sé pintar números. Me salen como patos».",
      "“Don't tell anybody,” he said very softly. “The thing is, I can't paint numbers. They come out looking like ducks.”",
    ],
    [
      "«Lo intenté seis meses. Entonces vi unos en la calle, ya hechos, preciosos. Solo había que cortarlos y pegarlos».",
      "“I tried for six months. Then I saw some on the street, ready-made, beautiful. All I had to do was cut them out and glue them on.”",
    ],
    [
      "«¿Y el resto del boleto?» Ramón buscó la billetera. El resto del boleto estaba doblado junto a una foto de Carmen.",
      "“And the rest of the ticket?” Ramón felt for his wallet. The rest of the ticket was folded up next to a photo of Carmen.",
    ],
    [
      "Faltaban seis. Ana se lo dijo todo en una sola frase, sin respirar. Tres millones. La plaza. El puente.",
      "Six minutes to go. Ana told him everything in a single sentence, without taking a breath. Three million. The square. The bridge.",
    ],
    ["Ramón la escuchó con mucha atención. Después se levantó y se puso los lentes.", "Ramón listened to her very carefully. Then he got up and put on his glasses."],
    ["Ana ya tenía las tijeras. Las había tomado del escritorio del director, y le temblaban en la mano.", "Ana already had the scissors. She had taken them from the director's desk, and they were shaking in her hand."],
    ["«Son seis papeles muy pequeños», dijo. «No se va a notar». Faltaban cinco.", "“It's six tiny pieces of paper,” she said. “Nobody will notice.” Five minutes to go."],
    [
      "Ramón miró el cuadro. Miró el vestido, que parecía una sopa. Miró el carro, que parecía un accidente.",
      "Ramón looked at the painting. He looked at the dress, which looked like soup. He looked at the car, which looked like an accident.",
    ],
    ["Miró los seis números. Eran tan derechos, tan limpios.", "He looked at the six numbers. They were so straight, and so clean."],
    ["Se alejó un paso y cerró un ojo.", "He took one step back and closed one eye."],
    [
      "En la plaza, trescientas personas empezaron a contar los minutos en voz alta. Se oía hasta el museo.",
      "In the square three hundred people began to count the minutes out loud. You could hear it all the way to the museum.",
    ],
    ["«Papá», dijo Ana. «Por favor».", "“Dad,” said Ana. “Please.”"],
    ["Él le quitó las tijeras con mucho cariño, como cuando ella era niña.", "He took the scissors away from her very gently, the way he used to when she was a little girl."],
    ["«No, hija», dijo. «Es lo único que me salió bien».", "“No, honey,” he said. “It's the only part that came out right.”"],
  ],
});

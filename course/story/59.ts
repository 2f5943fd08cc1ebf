import { story } from "../lesson-format.ts";

export default story({
  title: ["Diez minutos", "Ten Minutes"],
  length: "Very Long",
  picture: "ramon~surprised clock:6.50 | street night",
  lines: [
    ["El reloj de la plaza iba diez minutos atrasado, y todo el pueblo iba atrasado con él.", "The clock on the square was ten minutes slow, and the whole town was ten minutes slow with it.", { alone: true }],
    [
      "Era así desde hacía cuarenta años, y no le molestaba a nadie. Si todos llegan tarde juntos, nadie llega tarde.",
      "It had been that way for forty years, and it didn't bother anybody. If everybody is late together, nobody is late.",
    ],
    ["Pero el nuevo alcalde venía de la capital, y trajo a un hombre con una maleta llena de herramientas.", "But the new mayor came from the capital, and he brought in a man with a case full of tools."],
    ["El lunes, el reloj dio la hora exacta, y a mediodía el pueblo ya era un desastre.", "On Monday the clock told the right time, and by noon the town was a disaster.", { alone: true }],
    [
      "El autobús de las ocho salió a las ocho, sin nadie. Cuarenta personas corrieron detrás de él hasta el puente.",
      "The eight o'clock bus left at eight, with nobody on it. Forty people ran after it as far as the bridge.",
    ],
    [
      "En la escuela, el recreo terminó antes de empezar. A las cinco llegó una novia a la iglesia, y el cura ya estaba cenando.",
      "At school, recess was over before it began. At five a bride arrived at the church, and the priest was already having his dinner.",
    ],
    ["«¡Devuélvannos los diez minutos!», gritaba la gente debajo de la torre.", "“Give us back our ten minutes!” people shouted under the tower."],
    [
      "El relojero no entendía nada. «Pero si ese reloj nunca estuvo dañado», dijo en el café de Diego. «Alguien lo paró».",
      "The clock repairman didn't understand. “But there was never anything wrong with that clock,” he said in Diego's coffee shop. “Somebody stopped it.”",
    ],
    [
      "Todos dejaron de comer. «Lo agarraron de la aguja grande, por afuera», dijo. «Una sola vez, y con mucha fuerza».",
      "Everybody stopped eating. “They grabbed it by the big hand, from the outside,” he said. “Just once, and very hard.”",
    ],
    [
      "«¿Por afuera? ¡Son treinta metros!», dijo Diego. El relojero abrió la mano. «Y se le cayó esto», dijo.",
      "“From the outside? That's thirty meters up!” said Diego. The repairman opened his hand. “And he dropped this,” he said.",
    ],
    ["Era un botón dorado, con un sobre muy pequeño en el medio.", "It was a golden button, with a tiny envelope in the middle."],
    ["«Es de cartero», dijo Martín, el cartero. «Pero de los de antes. Yo nunca tuve botones tan bonitos».", "“It's from a mailman's uniform,” said Martín, the mailman. “But an old one. I never had such nice buttons.”"],
    ["Hacía cuarenta años, en ese pueblo solo había un cartero.", "Forty years ago there had been only one mailman in that town.", { alone: true }],
    ["Ramón Torres, que estaba en la mesa del fondo, dijo que tenía sueño y se fue. Dejó medio café.", "Ramón Torres, who was at the table in the back, said that he was sleepy and left. He hadn't finished his coffee."],
    [
      "Carmen, su esposa, no se levantó. Pidió ver el botón. Lo miró por un lado y por el otro, y le preguntó al relojero si se lo podía llevar.",
      "Carmen, his wife, didn't get up. She asked to see the button. She looked at it on one side and on the other, and she asked the repairman if she could keep it.",
    ],
    ["Ella conocía los otros siete. Los había cosido todos, menos ese, que nunca había aparecido.", "She knew the other seven. She had sewn on every one of them except this one, which had never turned up."],
    [
      "Esa noche puso la mesa como siempre: la sopa, el pan, las cucharas. Al lado de la cuchara de Ramón puso el botón.",
      "That night she set the table the way she always did: the soup, the bread, the spoons. Next to Ramón's spoon she put the button.",
    ],
    ["Ramón lo miró como se mira a un policía. «Se me cayó», dijo.", "Ramón looked at it the way you look at a policeman. “I dropped it,” he said."],
    ["«¿En el reloj de la plaza?» Él movió la sopa con la cuchara. La movió hasta que se enfrió.", "“In the clock on the square?” He stirred his soup. He stirred it until it was cold."],
    ["«¿Te acuerdas de la noche de la maleta?», preguntó por fin.", "“Do you remember the night of the suitcase?” he asked at last."],
    [
      "Carmen dejó el pan en la mesa. Claro que se acordaba. En cuarenta años, ninguno de los dos la había nombrado.",
      "Carmen put down her bread. Of course she remembered. In forty years neither of them had ever mentioned it.",
    ],
    ["Llevaban un año casados, y se peleaban por todo. Por el dinero, por la sal, por la madre de él.", "They had been married for a year, and they fought about everything. About money, about salt, about his mother."],
    [
      "Esa tarde ella sacó la maleta. Dijo que se iba en el tren de las siete, y que no iba a volver.",
      "That afternoon she took out the suitcase. She said that she was leaving on the seven o'clock train, and that she wouldn't be back.",
    ],
    ["«Y tú no dijiste nada», dijo Carmen. «Te pusiste la gorra y te fuiste».", "“And you didn't say anything,” said Carmen. “You put on your cap and left.”"],
    ["«Es que no se me ocurría nada», dijo Ramón. «A mí las cosas se me ocurren al día siguiente».", "“I couldn't think of anything,” said Ramón. “I always think of things the next day.”"],
    ["«Pensé que estabas en el bar». Él movió la cabeza. «Estaba en la torre», dijo.", "“I thought you were at the bar.” He shook his head. “I was in the tower,” he said."],
    [
      "Tenía la llave, porque le llevaba las cartas al campanero. Subió los doscientos escalones sin parar.",
      "He had the key, because he used to bring the bell ringer his mail. He climbed the two hundred steps without stopping.",
    ],
    [
      "Al final había una puerta muy pequeña, para limpiar el reloj por afuera. Ramón la abrió. Hacía mucho viento.",
      "At the top there was a tiny door, for cleaning the clock from the outside. Ramón opened it. It was very windy.",
    ],
    ["Faltaban diez para las siete. La aguja grande estaba subiendo.", "It was ten to seven. The big hand was on its way up."],
    ["«Y yo pensé: si no sube, no son las siete», dijo. «Y si no son las siete, ella no se va».", "“And I thought: If it doesn't go up, it won't be seven,” he said. “And if it isn't seven, she won't leave.”"],
    ["Carmen no se movía. «¿Y qué hiciste?» «Me colgué», dijo Ramón.", "Carmen didn't move. “And what did you do?” “I hung on to it,” said Ramón."],
    [
      "Con los dos brazos. Con todo su peso. Los pies le quedaron en el aire, y allá abajo estaba la plaza, del tamaño de un plato.",
      "With both arms. With all his weight. His feet were in the air, and down there was the square, the size of a plate.",
    ],
    ["El reloj empujaba hacia arriba, y Ramón, hacia abajo. Todo temblaba, como un caballo que quiere correr.", "The clock was pushing up, and Ramón was pushing down. Everything shook, like a horse that wants to run."],
    ["Saltó un botón. Ramón lo vio entrar por el hoyo de la aguja, y pensó que detrás iba a ir él.", "A button flew off. Ramón saw it go in through the hole behind the hand, and he thought that he would be next."],
    [
      "«Entonces te vi», dijo. «Estabas sentada en la banca, sola, con la maleta en las piernas. Mirabas el reloj».",
      "“Then I saw you,” he said. “You were sitting on the bench, all alone, with the suitcase on your lap. You were looking at the clock.”",
    ],
    [
      "«Esperabas la hora, y la hora no llegaba». Se miró las manos. «Aguanté diez minutos. No pude más».",
      "“You were waiting for it to be time, and it never was.” He looked at his hands. “I held on for ten minutes. I couldn't do any more.”",
    ],
    [
      "Lejos, el tren silbó. Eran las siete de verdad. Ramón vio pasar las luces detrás de las casas, y no respiró hasta que se apagó la última.",
      "Far away the train whistled. It really was seven. Ramón saw the lights go by behind the houses, and he didn't breathe until the last one was gone.",
    ],
    [
      "«Bajé corriendo», dijo. «Llegué a casa antes que tú, me acosté en el sofá y fingí que dormía».",
      "“I ran all the way down,” he said. “I got home before you did, lay down on the couch, and pretended to be asleep.”",
    ],
    ["«Llevas cuarenta años ahí», dijo Carmen. Él no sonrió. Ella tampoco.", "“You've been there for forty years,” said Carmen. He didn't smile. Neither did she."],
    ["«Yo hice trampa, Carmen. Tú te querías ir, y yo te robé el tren».", "“I cheated, Carmen. You wanted to leave, and I stole your train.”"],
    [
      "En la pared estaban las fotos. Dos hijas. Dos nietos. La playa, los cumpleaños, un perro que ya no vivía.",
      "The photos were on the wall. Two daughters. Two grandchildren. The beach, the birthdays, a dog that was no longer alive.",
    ],
    [
      "«Cada vez que sonaba ese reloj, yo pensaba: hoy se lo digo», dijo Ramón. «Y sonaba veinticuatro veces al día».",
      "“Every time that clock struck, I thought: Today I'll tell her,” said Ramón. “And it struck twenty-four times a day.”",
    ],
    ["Respiró hondo. «Mañana sale uno a las siete», dijo. «Y ahora el reloj funciona».", "He took a deep breath. “There's one tomorrow at seven,” he said. “And now the clock works.”"],
    [
      "Carmen se levantó. Fue al dormitorio. Ramón oyó el armario, y después oyó que algo pesado caía en la cama.",
      "Carmen got up. She went to the bedroom. Ramón heard the closet, and then he heard something heavy land on the bed.",
    ],
    ["No se movió de la silla. Esta vez no iba a subir a ninguna torre. Además, ya no podía.", "He didn't move from his chair. This time he wasn't going to climb any tower. Besides, he no longer could."],
    ["Ella volvió con una chaqueta vieja, azul, de cartero. Tenía siete botones dorados y uno negro.", "She came back with an old blue jacket, a mailman's. It had seven golden buttons and a black one."],
    ["Se sentó a su lado, cortó el negro y empezó a coser el otro. Coser la ayudaba a pensar.", "She sat down beside him, cut off the black one, and began to sew on the other. Sewing helped her think."],
    ["«A ver si entendí», dijo. «Tú estabas colgado del reloj». «Sí». «Por afuera». «Sí».", "“Let me see if I understand,” she said. “You were hanging from the clock.” “Yes.” “On the outside.” “Yes.”"],
    ["«Y yo estaba en la banca. ¿Qué dijiste que estaba mirando?»", "“And I was on the bench. What did you say I was looking at?”"],
    ["«El reloj», dijo Ramón.", "“The clock,” said Ramón."],
    ["Entonces se le abrió la boca, y ya no se le cerró.", "Then his mouth fell open, and it stayed that way."],
    ["Carmen rompió el hilo con los dientes. «Diez minutos», dijo. «¡Qué brazos tenías!»", "Carmen bit off the thread. “Ten minutes,” she said. “What arms you had!”"],
  ],
});

import { story } from "../lesson-format.ts";

export default story({
  title: ["Abuela, soy yo", "Grandma, It's Me"],
  length: "Long",
  picture: "grandma:phone man:phone | home",
  lines: [
    [
      "«Abuela, soy yo», dijo una voz de hombre joven. «Tuve un accidente. Necesito cinco mil dólares, y no se lo puedes decir a nadie».",
      "“Grandma, it's me,” said a young man's voice. “I've had an accident. I need five thousand dollars, and you can't tell anybody.”",
    ],
    [
      "Doña Luz tuvo que sentarse. Vivía sola, tenía setenta y nueve años, y sus ahorros estaban en una lata de galletas.",
      "Doña Luz had to sit down. She lived alone, she was seventy-nine, and her savings were in a cookie tin.",
    ],
    [
      "«¿Panchito?», preguntó. «Sí, abuela, Panchito». «¡Qué voz tan rara tienes!» «Es la nariz. Me la rompí».",
      "“Panchito?” she asked. “Yes, Grandma, Panchito.” “Your voice sounds so strange!” “It's my nose. I broke it.”",
    ],
    [
      "El joven se llamaba Óscar. Tenía una lista con cuarenta números, y a todos les decía lo mismo. Nunca había sido tan fácil.",
      "The young man's name was Óscar. He had a list of forty numbers, and he said the same thing to all of them. It had never been so easy.",
    ],
    [
      "«¡Ay, mi niño! Yo te los doy», dijo doña Luz, y Óscar le hizo una señal de victoria a la pared. «Espera, voy por mis lentes».",
      "“Oh, my poor boy! I'll give it to you,” said Doña Luz, and Óscar made a victory sign at the wall. “Wait, I'll get my glasses.”",
    ],
    [
      "Óscar esperó. Oyó unas pantuflas. Oyó un pájaro, una olla, una radio. Oyó que alguien tomaba sopa.",
      "Óscar waited. He heard slippers. He heard a bird, a pot, a radio. He heard somebody eating soup.",
      { alone: true },
    ],
    ["Cuarenta minutos después, doña Luz volvió al teléfono. «Ya los encontré. Los tenía puestos. ¿Quién habla?»", "Forty minutes later Doña Luz came back to the phone. “I found them. I was wearing them. Who is this?”"],
    ["Óscar respiró hondo. «Abuela, soy yo. Tuve un accidente». «¡Panchito! ¿Ya comiste?»", "Óscar took a deep breath. “Grandma, it's me. I've had an accident.” “Panchito! Have you eaten?”"],
    [
      "«No, abuela». «Pues come algo y llámame mañana. Con hambre no se habla de dinero». Y colgó.",
      "“No, Grandma.” “Then eat something, and call me tomorrow. You can't talk about money when you're hungry.” And she hung up.",
    ],
    [
      "Al día siguiente, ella ya tenía un plan. «Voy al banco», dijo. «Pero mis piernas no son jóvenes. Ve tú a ver cuál está abierto».",
      "The next day she had a plan. “I'm going to the bank,” she said. “But my legs aren't young anymore. You go and see which one is open.”",
    ],
    [
      "Óscar fue al banco de la plaza. «Ese no, mi amor, ahí me tratan mal». Fue al del mercado. «Ese tampoco. Hay que subir escalones».",
      "Óscar went to the bank on the square. “Not that one, sweetheart, they're rude to me there.” He went to the one by the market. “Not that one either. There are steps.”",
    ],
    [
      "Al quinto banco, Óscar se quitó un zapato y se miró el pie. «Cinco mil», se dijo. «Cinco mil, cinco mil».",
      "At the fifth bank Óscar took off a shoe and looked at his foot. “Five thousand,” he told himself. “Five thousand, five thousand.”",
    ],
    [
      "«¿Sigues ahí, Panchito?», dijo doña Luz. «Es que estoy en un taxi, y no encuentro la billetera. Dile al chofer que tú le pagas».",
      "“Are you still there, Panchito?” said Doña Luz. “The thing is, I'm in a taxi, and I can't find my wallet. Tell the driver that you'll pay him.”",
    ],
    [
      "Eran dieciocho dólares. Óscar los mandó desde su propio celular, porque cinco mil menos dieciocho todavía era mucho.",
      "It was eighteen dollars. Óscar sent it from his own phone, because five thousand minus eighteen was still a lot.",
    ],
    ["El taxi también había pasado por la farmacia. Y por los huevos.", "The taxi had also stopped at the pharmacy. And for eggs."],
    ["El tercer día, Óscar llamó con la voz rota, y ya no era teatro. «Abuela, por favor. Hoy».", "On the third day Óscar called with a broken voice, and he was no longer acting. “Grandma, please. Today.”"],
    ["«Te oigo triste, mi niño», dijo ella. «¿Desde cuándo no duermes?»", "“You sound sad, my boy,” she said. “How long has it been since you slept?”"],
    ["Nadie le había preguntado eso en cuatro años. Óscar miró la lista. En la lista no decía qué contestar.", "Nobody had asked him that for four years. Óscar looked at his list. The list didn't say what to answer."],
    [
      "«Desde marzo», dijo. Y después dijo algo más. Le habló del cuarto sin ventana, de la deuda, de su mamá, que ya no le abría la puerta.",
      "“Since March,” he said. And then he said something else. He told her about the room with no window, about his debts, about his mom, who no longer opened the door to him.",
    ],
    [
      "Doña Luz no lo interrumpió. De vez en cuando decía: «Ajá». A Óscar se le enfrió el café. Pasó una hora.",
      "Doña Luz didn't interrupt him. From time to time she said, “Uh-huh.” Óscar's coffee got cold. An hour went by.",
    ],
    ["Entonces él se vio en el espejo, con el teléfono en la mano, llorando como un tonto. Se limpió la cara.", "Then he saw himself in the mirror, with the phone in his hand, crying like a fool. He wiped his face."],
    ["«El dinero, abuela», dijo, con su otra voz.", "“The money, Grandma,” he said, in his other voice."],
    [
      "Por el teléfono se oyó abrirse una lata. «Claro», dijo doña Luz. «Aquí está todo. ¿Adónde te lo llevo?»",
      "Over the phone there was the sound of a tin being opened. “Of course,” said Doña Luz. “It's all here. Where should I bring it?”",
    ],
    [
      "Óscar le dijo que a las cinco, en el parque, en la banca de la estatua. Que dejara la lata ahí y se fuera sin mirar atrás.",
      "Óscar told her five o'clock, in the park, on the bench by the statue. She was to leave the tin there and go away without looking back.",
    ],
    ["Diez minutos antes de las cinco ya estaba detrás de un árbol. Miró bien. No había policías. Solo palomas.", "At ten to five he was behind a tree. He took a good look. There were no police. Only pigeons."],
    ["A las cinco llegó una señora muy pequeña, con un abrigo gris. Caminaba mal. Era verdad lo de las piernas.", "At five a very small lady came, in a gray coat. She had trouble walking. It was true about her legs."],
    [
      "Puso la lata en la banca. Le pasó la mano por encima, como si le arreglara el pelo a alguien. Y se fue sin mirar atrás.",
      "She put the tin down on the bench. She passed her hand over it, as if she were fixing somebody's hair. And she went away without looking back.",
    ],
    [
      "Óscar esperó diez minutos. Podía irse. Lo pensó de verdad. Luego corrió, tomó la lata y corrió más.",
      "Óscar waited ten minutes. He could just leave. He really thought about it. Then he ran, grabbed the tin, and ran some more.",
    ],
    ["La abrió en una calle vacía, con las manos sudadas. Pesaba mucho.", "He opened it on an empty street, with sweaty hands. It was heavy."],
    ["Eran galletas. Todavía estaban tibias.", "It was cookies. They were still warm."],
    ["Buscó debajo. Más galletas. Y al fondo, un papel, con una letra grande y tranquila.", "He looked underneath. More cookies. And at the bottom there was a note, in large, calm handwriting."],
    ["«Nunca tuve nietos», decía. «Come despacio».", "“I never had any grandchildren,” it said. “Eat slowly.”"],
    ["Óscar miró a la derecha. Miró a la izquierda. No venía nadie a llevárselo.", "Óscar looked to the right. He looked to the left. Nobody was coming to take him away."],
    ["Se sentó en el piso y se comió una. Se las comió todas.", "He sat down on the ground and ate one. He ate them all."],
    ["Esa semana no llamó a ningún número de la lista.", "That week he didn't call any of the numbers on his list."],
    [
      "El domingo por la tarde, en casa de doña Luz, la sopa estaba servida, y la radio, muy bajita. Sonó el teléfono.",
      "On Sunday afternoon, at Doña Luz's house, the soup was on the table, and the radio was on low. The phone rang.",
    ],
    ["Ella se limpió la boca y contestó. Al principio no se oía nada. Solo alguien que respiraba.", "She wiped her mouth and answered. At first there was nothing. Only somebody breathing."],
    ["«¿Abuela?», dijo la voz. «¿Ya comiste?»", "“Grandma?” said the voice. “Have you eaten?”"],
  ],
});

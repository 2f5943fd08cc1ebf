import { story } from "../lesson-format.ts";

export default story({
  title: ["El espejo llegaba tarde", "The Mirror Was Late"],
  length: "Medium",
  picture: "diego.casual~surprised mirror.big | bedroom night",
  lines: [
    ["El espejo que Diego compró en el mercado funcionaba muy bien, pero llegaba tarde.", "The mirror that Diego bought at the market worked very well, but it was late.", { alone: true }],
    [
      "Lo notó la primera mañana. Él ya había guardado el peine, y el hombre del espejo seguía peinándose.",
      "He noticed it the first morning. He had already put away his comb, and the man in the mirror went on combing his hair.",
    ],
    [
      "Lo midió con el reloj. Era un minuto exacto. El espejo no mostraba su cuarto, sino su cuarto de hacía un minuto.",
      "He timed it with his watch. It was exactly one minute. The mirror didn't show his bedroom, but his bedroom as it had been a minute before.",
    ],
    ["Otro lo habría devuelto. Pero Diego había llegado tarde toda su vida, y le tomó cariño.", "Another man would have taken it back. But Diego had been late all his life, and he grew fond of it."],
    [
      "Además, era útil. Si perdía las llaves, corría al espejo y se veía a sí mismo, un minuto antes, dejándolas en un zapato.",
      "Besides, it was useful. If he lost his keys, he ran to the mirror and saw himself, a minute earlier, leaving them in a shoe.",
    ],
    [
      "«¿Y no te da miedo?», le preguntó Inés, que trabajaba con él. «¿Miedo de qué? Ahí nunca sale nadie más que yo».",
      "“Doesn't it scare you?” asked Inés, who worked with him. “Scare me? I'm the only one who's ever in it.”",
    ],
    [
      "Un viernes cerró el café casi a medianoche. Desde la calle vio que la ventana de su cuarto estaba abierta.",
      "One Friday he closed the coffee shop at almost midnight. From the street he saw that his bedroom window was open.",
    ],
    ["No recordaba haberla abierto. Pero tampoco recordaba nunca dónde dejaba las llaves, así que subió.", "He didn't remember opening it. But then he never remembered where he'd left his keys either, so he went up."],
    ["Su puerta estaba cerrada, como siempre. Puso la oreja en la madera. Adentro no se oía nada.", "His door was locked, as always. He put his ear to the wood. There wasn't a sound inside.", { alone: true }],
    [
      "Prendió la luz del cuarto. Miró detrás de la puerta. Miró en el armario. Cerró la ventana. Nadie.",
      "He turned on the bedroom light. He looked behind the door. He looked in the closet. He closed the window. Nobody.",
    ],
    [
      "«Qué tonto soy», pensó, y se sentó en la cama para quitarse los zapatos. Enfrente tenía el espejo.",
      "“I'm being silly,” he thought, and he sat down on the bed to take off his shoes. The mirror was right in front of him.",
    ],
    ["En el espejo, el cuarto todavía estaba oscuro.", "In the mirror the room was still dark."],
    [
      "Claro: hacía un minuto, él estaba en la escalera. Diego se quitó un zapato y esperó, para verse entrar.",
      "Of course: a minute ago he had been on the stairs. Diego took off one shoe and waited to see himself come in.",
    ],
    ["Entonces, en la parte más oscura del espejo, algo se movió.", "Then, in the darkest part of the mirror, something moved.", { alone: true }],
    [
      "Era una pierna. Entró por la ventana, buscó el piso y lo encontró. Después entró la otra, y después, un hombre entero.",
      "It was a leg. It came in through the window, felt for the floor, and found it. Then came the other one, and then a whole man.",
    ],
    ["A Diego se le quedó el zapato en la mano.", "Diego sat there with the shoe in his hand."],
    [
      "El hombre abrió un cajón. Abrió otro. De repente levantó la cabeza, como un perro que oye pasos en la escalera.",
      "The man opened a drawer. He opened another. Suddenly he raised his head, like a dog that hears footsteps on the stairs.",
    ],
    ["Los pasos eran los de Diego. El hombre miró la ventana. Miró la puerta. Ya no tenía tiempo.", "The footsteps were Diego's. The man looked at the window. He looked at the door. He was out of time."],
    ["Se acostó en el piso, sin hacer ruido, y se metió debajo de la cama.", "He lay down on the floor, without a sound, and crawled under the bed."],
    ["Era la cama en la que Diego estaba sentado.", "It was the bed that Diego was sitting on."],
    [
      "En el espejo se prendió la luz. Diego se vio entrar y buscar detrás de la puerta, en el armario, en la ventana.",
      "In the mirror the light came on. Diego saw himself come in and look behind the door, in the closet, at the window.",
    ],
    [
      "«Debajo de la cama», pensó. «¡Mira debajo de la cama!» Pero el otro Diego se sentó, muy tranquilo, y se quitó un zapato.",
      "“Under the bed,” he thought. “Look under the bed!” But the other Diego sat down, perfectly calm, and took off one shoe.",
    ],
    ["Quiso correr. Sus piernas no quisieron. Tenía los dos pies en el piso, y uno estaba en calcetín.", "He wanted to run. His legs didn't. Both of his feet were on the floor, and one of them was in a sock."],
    ["Trató de oír una respiración allá abajo. No oyó ninguna, y eso no le gustó nada.", "He tried to hear somebody breathing down there. He didn't hear anybody, and he didn't like that at all."],
    ["En el espejo, una mano salió de debajo de la cama, por el otro lado. Luego salió la otra.", "In the mirror, a hand came out from under the bed, on the far side. Then came the other one."],
    [
      "El Diego del espejo no las vio. Tenía un zapato en la mano y los ojos muy abiertos, fijos en algo que estaba delante de él.",
      "The Diego in the mirror didn't see them. He had a shoe in his hand, and his wide-open eyes were fixed on something in front of him.",
    ],
    ["A su espalda, muy despacio, el hombre se puso de pie. Era mucho más alto de lo que parecía.", "Behind his back, very slowly, the man stood up. He was much taller than he had looked."],
    ["No se fue. Se quedó ahí, a un paso de la cama, y miró a Diego desde arriba.", "He didn't leave. He stayed there, one step from the bed, and looked down at Diego."],
    ["De eso ya hacía un minuto.", "That was a minute ago."],
  ],
});

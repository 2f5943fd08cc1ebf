import { story } from "../lesson-format.ts";

export default story({
  title: ["La tos de doña Rosa", "Doña Rosa's Cough"],
  length: "Long",
  picture: "grandma cow | home",
  lines: [
    ["La vaca subió al cuarto piso en marzo, y en junio todavía nadie sabía cómo bajarla.", "The cow climbed to the fourth floor in March, and by June nobody had worked out how to get her down.", { alone: true }],
    ["Las vacas suben escaleras, pero no las bajan. Doña Rosa lo leyó en un libro, una semana demasiado tarde.", "Cows will go up stairs, but they won't go down. Doña Rosa read that in a book, a week too late."],
    [
      "La había ganado en la fiesta de la iglesia, con un boleto de dos dólares. Ella quería el segundo premio, que era una plancha.",
      "She had won her at the church fair, with a two-dollar ticket. What she wanted was the second prize, an iron.",
    ],
    [
      "La vaca se llamaba Dolores. Dormía en la sala, comía en el balcón y lloraba con las novelas de las ocho.",
      "The cow's name was Dolores. She slept in the living room, ate on the balcony, and cried at the eight o'clock soaps.",
    ],
    [
      "En ese edificio estaban prohibidos los animales. Hasta el pez del segundo piso vivía escondido en una olla.",
      "Animals weren't allowed in that building. Even the fish on the second floor lived in hiding, in a pot.",
    ],
    [
      "Pero todas las mañanas había una botella de leche tibia en cada puerta, y cada vecino la tomaba sin hacer preguntas.",
      "But every morning there was a bottle of warm milk at each door, and each neighbor took it in without asking questions.",
    ],
    [
      "«Si no pregunto, no lo sé», decía el profesor del tercero. «Y si no lo sé, no tengo que mentir».",
      "“If I don't ask, I don't know,” said the professor on the third floor. “And if I don't know, I don't have to lie.”",
    ],
    [
      "Un martes llegó un inspector, gris de la cabeza a los pies. «Recibimos una carta», dijo. «Hay un animal en el cuarto piso. Un animal grande».",
      "One Tuesday an inspector came, gray from head to toe. “We received a letter,” he said. “There's an animal on the fourth floor. A large one.”",
    ],
    [
      "Si era verdad, doña Rosa perdía su casa ese mismo día. Tenía ochenta años, y llevaba cincuenta en ella.",
      "If it was true, Doña Rosa would lose her home that same day. She was eighty, and she had lived in it for fifty years.",
    ],
    [
      "Emma, la del primer piso, lo paró en la entrada. «¿Quiere un café?» «Estoy trabajando, señorita». «Con leche», dijo Emma.",
      "Emma, from the first floor, stopped him at the entrance. “Would you like a coffee?” “I'm working, miss.” “With milk,” said Emma.",
    ],
    [
      "El inspector lo probó y cerró los ojos un segundo. «¿De dónde es esta leche?» «De... la tienda», dijo ella, y se puso roja.",
      "The inspector tasted it and closed his eyes for a second. “Where is this milk from?” “From... the store,” she said, and she turned red.",
    ],
    ["Él escribió algo en su cuaderno y empezó a subir.", "He wrote something in his notebook and began to climb the stairs."],
    [
      "Arriba, doña Rosa empujaba a Dolores hacia la escalera. Dolores miró los escalones, miró a doña Rosa y se sentó.",
      "Upstairs, Doña Rosa was pushing Dolores toward the staircase. Dolores looked at the steps, looked at Doña Rosa, and sat down.",
    ],
    [
      "En el segundo piso, la señora Luz le mostró al inspector las fotos de todas sus vacaciones. Eran muchas, y siempre la misma playa.",
      "On the second floor Mrs. Luz showed the inspector the photos of all her vacations. There were a lot, and it was always the same beach.",
    ],
    [
      "Doña Rosa le puso a Dolores un mantel encima, y encima del mantel, una lámpara. Ahora era una mesa. Una mesa que respiraba.",
      "Doña Rosa put a tablecloth over Dolores, and on top of the tablecloth, a lamp. Now she was a table. A table that was breathing.",
    ],
    [
      "En el tercer piso, el profesor habló media hora de la historia de la escalera. El inspector no lo escuchaba. Miraba un escalón.",
      "On the third floor the professor talked for half an hour about the history of the staircase. The inspector wasn't listening. He was looking at a step.",
    ],
    ["«¿Qué es eso?», preguntó. Era un poco de hierba fresca.", "“What's that?” he asked. It was a little fresh grass."],
    ["«Mi ensalada», dijo Emma. La recogió, sonrió y se la comió.", "“My salad,” said Emma. She picked it up, smiled, and ate it."],
    [
      "El inspector escribió otra línea. Le faltaban diez escalones. Le faltaban cinco. Entonces se oyó, detrás de la última puerta: «Muuu».",
      "The inspector wrote another line. There were ten steps left. There were five. Then, from behind the last door, it came: “Moo.”",
    ],
    ["Nadie se movió. El inspector levantó el lápiz. «¿Qué fue eso?»", "Nobody moved. The inspector raised his pencil. “What was that?”"],
    ["Doña Rosa salió a la escalera, con una mano en el pecho. «Fui yo», dijo. «Es la tos».", "Doña Rosa came out onto the stairs, with a hand on her chest. “That was me,” she said. “It's my cough.”"],
    ["«¿La tos?» «Estoy así desde marzo».", "“Your cough?” “I've been like this since March.”"],
    ["Él la miró mucho rato. «Otra vez, por favor», dijo.", "He looked at her for a long time. “Again, please,” he said."],
    [
      "Doña Rosa pensó en sus cincuenta años, en sus cortinas, en la luz de la tarde en la cocina. Respiró hondo. «Muuu», dijo.",
      "Doña Rosa thought of her fifty years, of her curtains, of the afternoon light in the kitchen. She took a deep breath. “Moo,” she said.",
    ],
    ["No le salió mal. Pero detrás de la puerta, Dolores contestó.", "It wasn't bad at all. But behind the door, Dolores answered."],
    ["«Ajá», dijo el inspector. «¿Y esa quién fue?»", "“I see,” said the inspector. “And who was that?”"],
    ["Doña Rosa miró el techo, miró el piso y miró sus pantuflas. La respuesta no estaba en ningún lado.", "Doña Rosa looked at the ceiling, at the floor, and at her slippers. The answer wasn't anywhere."],
    [
      "Entonces se abrió una puerta en el segundo piso. «Fui yo», dijo la señora Luz. «Es que ella me pegó la tos. Muuu».",
      "Then a door opened on the second floor. “That was me,” said Mrs. Luz. “I caught the cough from her, you see. Moo.”",
    ],
    [
      "Se abrió otra puerta. «Es un virus», explicó el profesor, muy serio, como en una clase. «Muuu».",
      "Another door opened. “It's a virus,” explained the professor, very seriously, as if he were giving a class. “Moo.”",
    ],
    [
      "El señor Ruiz no le hablaba a nadie desde Navidad. Sacó la cabeza, dijo «Muuu», y cerró otra vez.",
      "Mr. Ruiz hadn't spoken to anybody since Christmas. He stuck out his head, said “Moo,” and closed his door again.",
    ],
    ["Emma tosió con acento de Chicago. Abajo, en la panadería, tosieron cuatro clientes.", "Emma coughed with a Chicago accent. Down in the bakery, four customers coughed.", { alone: true }],
    ["Dolores estaba encantada. Desde marzo, nadie le había hablado tanto. Les contestó a todos, uno por uno.", "Dolores was delighted. Nobody had talked to her so much since March. She answered them all, one by one."],
    [
      "El inspector se quedó en medio de la escalera, con el cuaderno abierto, mientras el edificio entero tosía a su alrededor.",
      "The inspector stood in the middle of the stairs with his notebook open, while the whole building coughed all around him.",
    ],
    [
      "Nadie lo sabía, pero él había nacido en el campo. Sabía muy bien qué animal tosía así. Hasta sabía que era joven y que tenía hambre.",
      "Nobody knew it, but he had been born in the country. He knew very well what animal coughs like that. He even knew that she was young, and hungry.",
    ],
    ["Doña Rosa se lo vio en la cara. «Voy por mi abrigo», dijo, muy bajito.", "Doña Rosa could see it in his face. “I'll get my coat,” she said, very softly."],
    ["«Un momento». El inspector le puso una mano en la frente. «Con esta tos no se puede salir, señora».", "“One moment.” The inspector put a hand on her forehead. “You can't go out with a cough like this, ma'am.”"],
    ["«¿No?» «No. Dele hierba seca, no solo fresca. Y sal. A la de mi abuela le encantaba la sal».", "“I can't?” “No. Give it hay, not just fresh grass. And salt. My grandmother's loved salt.”"],
    ["Escribió dos líneas, arrancó la hoja y la dejó en la pared, para quien quisiera leerla.", "He wrote two lines, tore out the page, and left it on the wall for anybody who cared to read it."],
    ["Luego bajó, muy gris y muy derecho. En el bolsillo del abrigo llevaba una botella tibia.", "Then he went downstairs, very gray and very straight. In his coat pocket there was a warm bottle."],
    ["«Vacas: ninguna», decía la hoja. «Vecinos: muy enfermos».", "“Cows: none,” said the page. “Neighbors: very sick.”"],
  ],
});

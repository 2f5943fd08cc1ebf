import { story } from "../lesson-format.ts";

export default story({
  title: ["Correo de gato", "Cat Mail"],
  length: "Medium",
  picture: "man:read+letter cat | home night",
  lines: [
    ["El gato de Gabriel volvió a casa con una nota en el collar: «¿De quién es este gato? Come en mi casa».", "Gabriel's cat came home with a note in his collar: “Whose cat is this? He eats at my house.”"],
    ["Gabriel miró al gato. El gato miró su plato vacío y lloró de hambre, como todas las noches.", "Gabriel looked at the cat. The cat looked at his empty plate and cried with hunger, the way he did every night."],
    [
      "«También come en la mía», escribió Gabriel. «Dos veces. Se llama Flaco». Le puso la nota en el collar y abrió la ventana.",
      "“He eats at mine, too,” wrote Gabriel. “Twice. His name is Skinny.” He put the note in the collar and opened the window.",
    ],
    [
      "Flaco volvió a medianoche, un poco más gordo. «Aquí se llama Napoleón», decía el papel, «y le gusta el atún. Firmado: V».",
      "Skinny came back at midnight, a little fatter. “Here his name is Napoleon,” said the note, “and he likes tuna. Signed, V.”",
    ],
    [
      "Gabriel vivía solo y pensó en todas las V del barrio. Valeria, la doctora, tenía esposo. Víctor, el carnicero, odiaba a los gatos.",
      "Gabriel lived alone, and he thought of every V in the neighborhood. Valeria, the doctor, had a husband. Víctor, the butcher, hated cats.",
    ],
    [
      "«¿Quién es usted?», preguntó. «Alguien que compra demasiado atún», contestó V. «¿Y usted?» «Alguien que cena con la tele».",
      "“Who are you?” he asked. “Somebody who buys too much tuna,” answered V. “And you?” “Somebody who has dinner with the TV.”",
    ],
    ["Desde entonces hubo correo todas las noches, menos cuando llovía, porque Flaco no trabajaba con lluvia.", "From then on there was mail every night, except when it rained, because Skinny didn't work in the rain."],
    ["En diciembre, Gabriel ya sabía que V cantaba en la ducha, que odiaba los domingos y que dormía con calcetines.", "By December Gabriel knew that V sang in the shower, hated Sundays, and slept in socks."],
    [
      "No sabía si era rubia o morena, ni si tenía veinte años o noventa. Su letra era redonda, y el papel olía a pescado.",
      "He didn't know if she was blond or dark, or if she was twenty or ninety. Her handwriting was round, and the paper smelled like fish.",
    ],
    [
      "«Usted nunca habla de su familia», escribió ella una noche. La respuesta de Gabriel tardó tres días: «Es que no tengo».",
      "“You never talk about your family,” she wrote one night. Gabriel's answer took three days: “I don't have any.”",
    ],
    ["La de V llegó en diez minutos, y el gato venía corriendo: «Yo tampoco».", "V's took ten minutes, and the cat came running with it: “Neither do I.”"],
    [
      "En enero, Gabriel trató de seguir a Flaco. El gato cruzó dos techos y un árbol. Gabriel llegó hasta el primer techo, y lo bajó un bombero.",
      "In January Gabriel tried to follow Skinny. The cat crossed two roofs and a tree. Gabriel got as far as the first roof, and a firefighter brought him down.",
    ],
    ["«Hoy lo vi en un techo», decía la nota de esa noche. «Usted escribe como un señor mucho más viejo».", "“I saw you on a roof today,” said that night's note. “You write like a much older man.”"],
    [
      "¡Entonces ella podía verlo! Gabriel corrió a la ventana. Al otro lado del patio había cuarenta ventanas más, todas con luz.",
      "So she could see him! Gabriel ran to the window. Across the courtyard there were forty other windows, and every one of them was lit.",
    ],
    [
      "«¿Cuál es la suya?», escribió. «Apague la luz y vuelva a prenderla». Y el gato salió, sin ninguna prisa.",
      "“Which one is yours?” he wrote. “Turn off your light, and turn it on again.” And the cat went out, in no hurry at all.",
    ],
    [
      "Gabriel esperó una hora con la nariz en el vidrio. La gente se iba a dormir. Quedaron diez luces, después tres, después una.",
      "Gabriel waited for an hour with his nose against the glass. People were going to bed. There were ten lights left, then three, then one.",
    ],
    ["La última luz se apagó. Gabriel contó hasta cien. No se prendió.", "The last light went out. Gabriel counted to a hundred. It didn't come on again."],
    [
      "Estaba cerrando la cortina cuando tocaron a la puerta. Era una mujer en calcetines, con el gato debajo del brazo.",
      "He was closing the curtain when somebody knocked at the door. It was a woman in socks, with the cat under her arm.",
    ],
    ["«Soy Violeta», dijo. «La apagué, como usted me pidió. Y ahora no prende».", "“I'm Violeta,” she said. “I turned it off, like you asked. And now it won't come on.”"],
    [
      "Se casaron en abril. El gato llevó los anillos en el collar, y llegó media hora tarde, porque en el camino vendían pescado.",
      "They got married in April. The cat carried the rings in his collar, and he was half an hour late, because there was a fish market on the way.",
    ],
    [
      "Violeta se mudó a la casa de Gabriel con sus calcetines y noventa latas de atún. Todos estaban felices. Bueno, casi todos.",
      "Violeta moved in with Gabriel, with her socks and ninety cans of tuna. Everybody was happy. Well, almost everybody.",
    ],
    [
      "La primera noche, Flaco cenó en la cocina y, como siempre, salió a cenar otra vez. Dos techos, un árbol, una ventana. Estaba cerrada.",
      "The first night, Skinny had dinner in the kitchen and then, as always, went out to have dinner again. Two roofs, a tree, a window. It was closed.",
    ],
    [
      "Volvió a casa. Miró a Gabriel. Miró a Violeta. Luego miró su plato, y por fin entendió lo que había hecho.",
      "He went home. He looked at Gabriel. He looked at Violeta. Then he looked at his one plate, and at last he understood what he had done.",
    ],
    [
      "«Ya cenaste, Napoleón», le dijo ella. «Sí, Flaco, ya cenaste», dijo él. Ahora los dos lo sabían todo.",
      "“You've had your dinner, Napoleon,” she told him. “Yes, Skinny, you've had your dinner,” he said. Now both of them knew everything.",
    ],
    [
      "En junio, el gato ya era flaco de verdad. En julio, una noche, no volvió. Violeta lloró. Gabriel lo buscó hasta en el primer techo.",
      "By June the cat really was skinny. One night in July he didn't come home. Violeta cried. Gabriel looked for him, even on the first roof.",
    ],
    [
      "A las tres de la mañana entró por la ventana, redondo como una pelota. En el collar llevaba una nota, y la letra no era de ninguno de los dos.",
      "At three in the morning he came in through the window, as round as a ball. In his collar there was a note, and the handwriting wasn't his or hers.",
    ],
    ["«¿De quién es este gato?», decía. «Aquí solo viene por el postre».", "“Whose cat is this?” it said. “He only comes here for dessert.”"],
  ],
});

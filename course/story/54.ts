import { story } from "../lesson-format.ts";

export default story({
  title: ["Flores para Alberto", "Flowers for Alberto"],
  length: "Long",
  picture: "man.old:sit+bouquet grandma~surprised | garden",
  lines: [
    ["Alguien le llevaba flores a Alberto todos los domingos, y no era su viuda.", "Somebody was bringing Alberto flowers every Sunday, and it wasn't his widow.", { alone: true }],
    [
      "Su viuda era doña Clara. Iba los lunes al cementerio, porque los lunes no había nadie, y siempre las encontraba: margaritas frescas.",
      "His widow was Doña Clara. She went to the cemetery on Mondays, because on Mondays nobody was there, and she always found them: fresh daisies.",
    ],
    [
      "Alberto había muerto hacía diez años. En todo ese tiempo, ella no le había llevado ni una margarita. Él decía que las flores eran caras.",
      "Alberto had died ten years before. In all that time she hadn't brought him a single daisy. He used to say that flowers were expensive.",
    ],
    [
      "«Será la iglesia», dijo su hermana. «La iglesia no ata las flores con una cinta azul», dijo doña Clara.",
      "“It must be the church,” said her sister. “The church doesn't tie flowers with a blue ribbon,” said Doña Clara.",
    ],
    [
      "Esa noche sacó la caja de las fotos. Buscó en las bodas, en las playas, en las fiestas de la oficina. Buscaba a una mujer.",
      "That night she took out the box of photos. She searched the weddings, the beaches, the office parties. She was looking for a woman.",
    ],
    ["Encontró a tres. Una sonreía demasiado.", "She found three. One of them was smiling too much."],
    [
      "El florista de la esquina no quiso decir nombres. «Solo sé que viene cada domingo a las nueve», dijo. «Y que compra las mejores».",
      "The florist on the corner wouldn't give any names. “All I know is that it's every Sunday at nine,” he said. “And always the best ones.”",
    ],
    ["Las mejores. En treinta y seis años de casados, Alberto le había regalado a ella una olla.", "The best ones. In thirty-six years of marriage, Alberto had given her a pot."],
    [
      "El domingo, doña Clara se puso lentes oscuros, se puso el sombrero de su hermana y se escondió detrás de un árbol, a dos metros de su esposo.",
      "On Sunday Doña Clara put on dark glasses, put on her sister's hat, and hid behind a tree, two meters from her husband.",
    ],
    [
      "Llevaba una semana practicando lo que le iba a decir a esa mujer. Eran cuatro palabras, y la última no se podía decir en un cementerio.",
      "For a week she had been practicing what she was going to say to that woman. It was four words, and the last one couldn't be said in a cemetery.",
    ],
    ["A las nueve y media oyó pasos. Vio las margaritas. Vio la cinta azul. Se preparó.", "At half past nine she heard footsteps. She saw the daisies. She saw the blue ribbon. She got ready."],
    ["Era un viejo.", "It was an old man."],
    [
      "Venía con un bastón y un sombrero de paja, y contaba los pasos en voz baja. En el cuarenta dobló a la derecha y se paró delante de Alberto.",
      "He came with a cane and a straw hat, counting his steps in a low voice. At forty he turned right and stopped in front of Alberto.",
    ],
    ["«Buenos días, mi vida», dijo.", "“Good morning, my love,” he said."],
    ["Doña Clara tuvo que agarrarse del árbol.", "Doña Clara had to hold on to the tree."],
    [
      "El viejo puso las flores, se sentó en una piedra y se quitó el sombrero. «Esta semana se me quemó el arroz dos veces», dijo.",
      "The old man laid down the flowers, sat on a stone, and took off his hat. “I burned the rice twice this week,” he said.",
    ],
    [
      "Y siguió hablando. De sus rodillas. De un pájaro que comía en su ventana. De una canción que no podía terminar, porque le faltaba la mitad.",
      "And he went on talking. About his knees. About a bird that ate at his window. About a song that he couldn't finish, because half of it was missing.",
    ],
    [
      "Habló una hora. Luego tocó la piedra con dos dedos, se despidió y se fue, contando los pasos al revés.",
      "He talked for an hour. Then he touched the stone with two fingers, said goodbye, and left, counting his steps backward.",
    ],
    ["Doña Clara no le dijo las cuatro palabras. Ya no servían.", "Doña Clara didn't say the four words to him. They were no use anymore."],
    [
      "Esa noche no durmió. Treinta y seis años, pensó, y no lo conocí. Le habló al lado vacío de la cama. «Me lo podías haber dicho», le dijo.",
      "That night she didn't sleep. Thirty-six years, she thought, and I never knew him. She talked to the empty side of the bed. “You could have told me,” she said.",
    ],
    [
      "El domingo siguiente estaba otra vez detrás del árbol. Quería saber más. Bueno, también quería saber qué había pasado con el pájaro.",
      "The next Sunday she was behind the tree again. She wanted to know more. Well, she also wanted to know what had happened to the bird.",
    ],
    [
      "El pájaro tenía novia. El viejo le había puesto un nombre a cada uno. A doña Clara le dio risa, y tuvo que fingir que era una paloma.",
      "The bird had a girlfriend. The old man had given each of them a name. Doña Clara laughed, and she had to pretend to be a pigeon.",
    ],
    ["El tercer domingo llevó una silla pequeña. El cuarto, café.", "On the third Sunday she brought a little chair. On the fourth, coffee."],
    ["Nunca en su vida un hombre le había contado tantas cosas. Era una lástima que no se las contara a ella.", "Never in her life had a man told her so many things. It was a shame that he wasn't telling them to her."],
    [
      "Y el quinto domingo, el viejo suspiró y dijo: «Ay, Amalia. Hoy cumplimos cincuenta años de casados».",
      "And on the fifth Sunday the old man sighed and said, “Ah, Amalia. Today we've been married for fifty years.”",
    ],
    ["¿Amalia? Doña Clara se quitó los lentes oscuros.", "Amalia? Doña Clara took off her dark glasses."],
    [
      "Miró la piedra de su esposo. Miró la piedra de al lado. Estaba llena de hojas secas, y nadie le había puesto flores en años.",
      "She looked at her husband's stone. She looked at the stone next to it. It was covered in dead leaves, and nobody had brought it flowers for years.",
    ],
    ["«Amalia Ríos», decía. «Esposa querida».", "“Amalia Ríos,” it said. “Beloved wife.”"],
    [
      "Entonces lo entendió todo: el bastón, los pasos contados, los ojos que no miraban a ningún lado. No eran cuarenta pasos. Eran cuarenta y dos.",
      "Then she understood it all: the cane, the counted steps, the eyes that weren't looking at anything. It wasn't forty steps. It was forty-two.",
    ],
    [
      "Doña Clara se sentó en su silla. Alberto no había tenido a nadie. Casi le dio un poco de lástima.",
      "Doña Clara sat down on her chair. There had never been anybody else for Alberto. She almost felt a little sorry.",
    ],
    [
      "Podía irse a su casa y no decir nada. El viejo era feliz. La piedra lo escuchaba. ¿A quién le hacía daño?",
      "She could go home and say nothing. The old man was happy. The stone listened to him. Who was it hurting?",
    ],
    ["Pero miró las hojas secas de Amalia. Si yo fuera ella, pensó, querría mis flores.", "But she looked at Amalia's dead leaves. If that were me, she thought, I'd want my flowers."],
    [
      "Salió de detrás del árbol. «Señor», dijo. El viejo dio un salto, y se puso la mano en el corazón. «¿Amalia?»",
      "She came out from behind the tree. “Sir,” she said. The old man jumped, and he put his hand to his heart. “Amalia?”",
    ],
    [
      "«No, no. Soy Clara. Perdone». Había practicado cuatro palabras para una mujer. Para esto no tenía ninguna.",
      "“No, no. I'm Clara. Forgive me.” She had practiced four words for a woman. For this she didn't have any.",
    ],
    ["Así que le tomó la mano, la llevó hasta la piedra y le pasó los dedos por las letras. A. L.", "So she took his hand, led it to the stone, and ran his fingers over the letters. A. L."],
    ["En la L, el viejo dejó de respirar. Leyó las otras cinco él solo.", "At the L the old man stopped breathing. He read the other five by himself."],
    [
      "«¿Quién es Alberto?», preguntó por fin. «Mi esposo», dijo doña Clara. «Amalia está aquí al lado. A dos pasos».",
      "“Who is Alberto?” he asked at last. “My husband,” said Doña Clara. “Amalia is right next to him. Two steps away.”",
    ],
    ["Él se quedó callado tanto tiempo que volvieron los pájaros.", "He was silent for so long that the birds came back.", { alone: true }],
    ["«Diez años», dijo. «Diez años contándole mi vida a un señor».", "“Ten years,” he said. “For ten years I've been telling my life to some man.”"],
    ["Se puso rojo. «Le conté lo de nuestra luna de miel», dijo, muy bajito. «Dos veces».", "He turned red. “I told him about our honeymoon,” he said, very softly. “Twice.”"],
    [
      "Doña Clara se mordió los labios. Limpió las hojas de Amalia con su pañuelo y puso ahí la mitad de las margaritas.",
      "Doña Clara bit her lip. She cleared away Amalia's leaves with her handkerchief and put half of the daisies there.",
    ],
    ["Luego le sirvió un café, porque le temblaban las manos. «¿Y él qué le decía?», preguntó.", "Then she poured him a coffee, because his hands were shaking. “And what did he say to you?” she asked."],
    ["El viejo lo pensó con toda honestidad. «Nada», dijo. «En diez años, ni una palabra».", "The old man thought about it in all honesty. “Nothing,” he said. “In ten years, not one word.”"],
    ["Doña Clara miró la piedra. «Entonces sí era Alberto», dijo.", "Doña Clara looked at the stone. “Then it really was Alberto,” she said."],
  ],
});

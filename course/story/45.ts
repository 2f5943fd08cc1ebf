import { story } from "../lesson-format.ts";

export default story({
  title: ["La nota que faltaba", "The Missing Note"],
  length: "Medium",
  picture: "architect.casual.old:play-piano | theatre",
  lines: [
    ["Al piano de don Ernesto le faltaba una nota, y la gente viajaba cuatro horas para oír cómo no sonaba.", "Don Ernesto's piano was missing a note, and people traveled for four hours to hear it not being played."],
    ["Era una tecla del medio, de las que usan todas las canciones. Llevaba cuarenta años muerta.", "It was a key in the middle, one of those that every song uses. It had been dead for forty years."],
    [
      "Él tocaba alrededor. Cuando la canción pedía esa nota, levantaba la mano, esperaba y sonreía, como si otra persona la estuviera tocando.",
      "He played around it. When the song asked for that note, he lifted his hand, waited, and smiled, as if somebody else were playing it.",
    ],
    [
      "En ese silencio lloraba todo el mundo. «Es la nota más linda que oí en mi vida», escribió un periódico de la capital.",
      "In that silence everybody cried. “It's the most beautiful note I've ever heard,” wrote a newspaper in the capital.",
    ],
    ["Don Ernesto iba a cumplir ochenta y un años, y los músicos de su grupo querían hacerle un gran regalo.", "Don Ernesto was about to turn eighty-one, and the musicians in his band wanted to give him a big present."],
    [
      "«El pobre lleva media vida con un piano roto», dijo Lucía, que tocaba la batería. «Vamos a arreglarlo».",
      "“The poor man has spent half his life at a broken piano,” said Lucía, who played the drums. “Let's have it fixed.”",
    ],
    ["Era caro. Luis vendió su segunda trompeta, y los vecinos de Luis pusieron el resto.", "It was expensive. Luis sold his second trumpet, and Luis's neighbors paid the rest."],
    [
      "El técnico vino de noche, en secreto. Abrió el piano, que vivía en casa de Lucía, y se quedó callado un buen rato.",
      "The piano technician came at night, in secret. He opened the piano, which lived at Lucía's house, and said nothing for a good while.",
    ],
    ["«Esta tecla no se cansó sola», dijo. «Alguien le pegó. Con algo pequeño, y con mucha fuerza».", "“This key didn't just wear out,” he said. “Somebody hit it. With something small, and very hard.”"],
    ["«¿Quién le pega a un piano?», preguntó Lucía. El técnico no lo sabía. Él solo conocía pianos, no gente.", "“Who hits a piano?” asked Lucía. The technician didn't know. He only knew pianos, not people."],
    [
      "Encima del piano había una foto vieja. Una mujer joven bailaba descalza en una cocina, muerta de risa.",
      "On top of the piano there was an old photo. A young woman was dancing barefoot in a kitchen, laughing her head off.",
    ],
    [
      "El técnico la puso a un lado con cuidado y trabajó hasta las cuatro. La tecla nueva era un poco más blanca que las otras.",
      "The technician carefully moved it aside and worked until four. The new key was a little whiter than the others.",
    ],
    [
      "El sábado, el teatro estaba lleno. Don Ernesto se sentó, movió los dedos y empezó con la canción de siempre.",
      "On Saturday the theater was full. Don Ernesto sat down, moved his fingers, and began with the song he always began with.",
    ],
    ["Llegó al lugar. Levantó la mano, esperó y sonrió. La gente ya buscaba sus pañuelos.", "He came to the place. He lifted his hand, waited, and smiled. People were already looking for their handkerchiefs."],
    ["«Tóquela», le dijo Lucía, muy bajito. «¡Tóquela, don Ernesto!»", "“Play it,” whispered Lucía. “Play it, Don Ernesto!”"],
    [
      "Él miró la tecla, tan blanca. Miró a Lucía, que no podía más de la emoción. Entonces bajó un dedo.",
      "He looked at the key, so white. He looked at Lucía, who could hardly contain herself. Then he lowered one finger.",
    ],
    ["La nota sonó perfecta. Don Ernesto dio un salto, como si alguien le hubiera contestado en una casa vacía.", "The note was perfect. Don Ernesto jumped, as if somebody had answered him in an empty house."],
    [
      "Todos aplaudieron. Él abrazó a los músicos, uno por uno, y dijo que nunca nadie le había hecho un regalo tan grande.",
      "Everybody clapped. He hugged the musicians, one by one, and said that nobody had ever given him such a big present.",
    ],
    [
      "Luego tocó dos horas, con todas las notas. Tocó muy bien, y eso fue lo raro. Tocó como cualquiera.",
      "Then he played for two hours, with all the notes. He played very well, and that was the strange thing. He played like anybody else.",
    ],
    [
      "Nadie lloró. Un señor miró su reloj. Una señora, que había viajado cuatro horas, preguntó dónde estaba el baño.",
      "Nobody cried. A man looked at his watch. A lady who had traveled for four hours asked where the restroom was.",
    ],
    ["Después, Lucía lo encontró solo en el escenario. «¿No le gustó?», preguntó.", "Afterward Lucía found him alone on the stage. “Didn't you like it?” she asked."],
    ["«Es una nota muy buena», dijo él. «Pero no la conozco».", "“It's a very good note,” he said. “But I don't know it.”"],
    [
      "Lucía se sentó a su lado. «¿Quién la rompió, don Ernesto?» Él tardó tanto en contestar que apagaron las luces.",
      "Lucía sat down beside him. “Who broke it, Don Ernesto?” He took so long to answer that they turned off the lights.",
    ],
    ["«Mi esposa», dijo por fin. «Quería bailar, y yo tocaba muy despacio. Siempre tocaba muy despacio».", "“My wife,” he said at last. “She wanted to dance, and I was playing too slowly. I always played too slowly.”"],
    [
      "«Me lo dijo dos veces. A la tercera se quitó un zapato y se lo dijo al piano». En la oscuridad, Lucía lo oyó reírse.",
      "“She told me twice. The third time, she took off her shoe and told the piano.” In the dark, Lucía heard him laugh.",
    ],
    [
      "«Nos reímos toda la noche. Eso fue en agosto», dijo. «En octubre ya no había nadie que quisiera bailar».",
      "“We laughed all night. That was in August,” he said. “By October there was nobody left who wanted to dance.”",
    ],
    ["«¿Y por qué nunca arregló la tecla?» «Porque ahí es donde se ríe», dijo él.", "“And why did you never have the key fixed?” “Because that's where she laughs,” he said."],
    ["Lucía buscó algo que decir. Él le tomó la mano. «Es un regalo muy lindo, hija. De verdad».", "Lucía looked for something to say. He took her hand. “It's a lovely present, my dear. It really is.”"],
    [
      "Los hombres del camión llevaron el piano otra vez a casa de Lucía. Don Ernesto tenía una llave, para practicar.",
      "The men with the truck took the piano back to Lucía's house. Don Ernesto had a key to the door, so that he could practice.",
    ],
    [
      "El lunes, el grupo llegó a las ocho para ensayar. Diego, que siempre quería tocar el piano, puso un dedo en la tecla blanca.",
      "On Monday the band came to rehearse at eight. Diego, who always wanted to play the piano, put a finger on the white key.",
    ],
    ["Nada. Puso otro dedo. Nada. «¡Pero si tenía cinco años de garantía!», gritó Luis.", "Nothing. He put another finger on it. Nothing. “But it had a five-year warranty!” shouted Luis."],
    ["Lucía no gritó. Estaba mirando la foto. Junto a la foto había un zapato de mujer, uno solo.", "Lucía didn't shout. She was looking at the photo. Next to the photo there was a woman's shoe, just one."],
    ["Estaba lleno de polvo. Tenía cuarenta años de polvo en todas partes, menos en el tacón.", "It was covered in dust. It had forty years of dust all over it, except on the heel."],
  ],
});

import { story } from "../forms.ts";

export default story({
  title: ["Mañana, lluvia", "Tomorrow, Rain"],
  picture: "tom~surprised dog grandma+umbrella boy+umbrella | desert sunny",
  lines: [
    [
      "Digo una sola palabra en la radio, y al día siguiente todo el pueblo está en la plaza, con botas y paraguas.",
      "I say one single word on the radio, and the next day the whole town is standing in the square, in boots, with umbrellas.",
    ],
    ["En el cielo no hay ni una nube. Vivimos en el desierto. Y la culpa es de mi perra.", "There isn't a cloud in the sky. We live in the desert. And it's all my dog's fault."],
    ["Yo doy el pronóstico del tiempo. Es el trabajo más fácil del mundo. Cada noche digo: «Mañana, sol».", "I do the weather forecast. It's the easiest job in the world. Every night I say, “Tomorrow, sun.”"],
    ["Lo digo desde hace doce años, y nunca me equivoqué. Creo que tampoco me escucha nadie.", "I've been saying it for twelve years, and I've never been wrong. I don't think anybody has ever listened, either."],
    [
      "Mi perra viene conmigo a la radio, porque sola se aburre. Se llama Lluvia. Aquí no tenemos otra.",
      "My dog comes to the radio station with me, because she gets bored on her own. Her name is Rain. It's the only rain we have here.",
    ],
    [
      "Anoche empecé como siempre. «Buenas noches», dije. «Mañana...» Y entonces vi a mi perra debajo de la mesa, con un cable en la boca.",
      "Last night I started the way I always do. “Good evening,” I said. “Tomorrow...” And then I saw my dog under the table, with a cable in her mouth.",
    ],
    ["«¡LLUVIA!», grité. Y se cortó el sonido.", "“RAIN!” I shouted. And the sound went dead."],
    [
      "A las seis de la mañana me llama el alcalde. «Tom, ¿a qué hora?» «¿A qué hora qué?» «¿A qué hora empieza?»",
      "At six in the morning the mayor calls me. “Tom, what time?” “What time what?” “What time does it start?”",
    ],
    [
      "Miro por la ventana. Tres niños corren por la calle con botas amarillas. ¿Dónde venden botas aquí?",
      "I look out the window. Three children are running down the street in yellow boots. Where do they sell boots around here?",
    ],
    ["La última lluvia fue hace cuatro años, un martes. Duró seis minutos. Todos saben dónde estaban.", "The last rain was four years ago, on a Tuesday. It lasted six minutes. Everybody knows where they were."],
    [
      "Ahora están todos en la plaza. La escuela está cerrada, el banco también. El panadero hizo un pastel en forma de nube.",
      "Now they're all in the square. The school is closed, and so is the bank. The baker has made a cake in the shape of a cloud.",
    ],
    ["«¡Ahí viene!», grita alguien. Miro el cielo. Pero hablan de mí. Me aplauden.", "“Here he comes!” somebody shouts. I look at the sky. But they mean me. They're clapping."],
    ["En doce años, nadie me saludó nunca en la calle. Hoy una señora me besa las manos.", "In twelve years nobody has ever said hello to me in the street. Today a lady kisses my hands."],
    [
      "Tengo que decirles la verdad. Es fácil: «Perdón, era mi perra». Me subo a una silla y abro la boca.",
      "I have to tell them the truth. It's easy: “I'm sorry, it was my dog.” I climb up on a chair and open my mouth.",
    ],
    [
      "Una niña de tres años me jala el pantalón. Lleva un traje de baño y un paraguas. «¿La lluvia duele?», pregunta.",
      "A three-year-old girl pulls at my pants. She's wearing a swimsuit and carrying an umbrella. “Does rain hurt?” she asks.",
    ],
    ["«No», le digo. «No duele nada.» Y me bajo de la silla.", "“No,” I tell her. “It doesn't hurt at all.” And I get down from the chair."],
    ["Son las diez. Son las once. El cielo está azul como una piscina.", "It's ten o'clock. It's eleven. The sky is as blue as a swimming pool."],
    [
      "«Ya viene», dicen todos. «Huele a lluvia.» Es verdad: Lluvia está debajo de la silla, y hace mucho calor.",
      "“It's coming,” they all say. “It smells like rain.” That's true: Rain is under the chair, and it's very hot.",
    ],
    [
      "A mediodía estamos a cuarenta grados. El pastel ya no parece una nube. Un hombre cierra su paraguas.",
      "At noon it's a hundred and four degrees. The cake doesn't look like a cloud anymore. A man closes his umbrella.",
    ],
    ["Después, otro. Es un ruido muy pequeño. Nunca oí nada tan triste.", "Then another man does. It's a very small sound. I've never heard anything so sad."],
    ["Entonces veo a mi papá, al fondo, con su sombrero. Mi papá nunca dice más de tres palabras.", "Then I see my father, at the back, in his hat. My father never says more than three words."],
    ["Mira el cielo. Mira a la gente. Me mira a mí. «Me voy, hijo», dice, y se va.", "He looks at the sky. He looks at the people. He looks at me. “I'm going, son,” he says, and he goes."],
    ["Lo entiendo. Yo también me iría.", "I understand. I'd go, too."],
    [
      "A la una viene el alcalde, con la cara roja. «Tom, ¿estás seguro de esto?» Me da el micrófono. Toda la plaza se calla.",
      "At one the mayor comes over, red in the face. “Tom, are you sure about this?” He hands me the microphone. The whole square goes quiet.",
    ],
    ["«Señoras y señores», digo. Me tiemblan las piernas. «Anoche, en la radio, yo...»", "“Ladies and gentlemen,” I say. My legs are shaking. “Last night, on the radio, I...”"],
    ["«¡Ay!», grita la niña. Se toca la nariz y se mira el dedo. «¡Está mojado!»", "“Ooh!” shouts the little girl. She touches her nose and looks at her finger. “It's wet!”"],
    ["Algo me cae en la frente. Algo cae en el pastel. Y de repente nos cae encima a todos.", "Something lands on my forehead. Something lands on the cake. And suddenly it's coming down on all of us."],
    [
      "Nadie abre el paraguas. Nadie quiere perder ni una gota. El alcalde baila con la señora que me besó las manos.",
      "Nobody opens an umbrella. Nobody wants to miss a single drop. The mayor is dancing with the lady who kissed my hands.",
    ],
    [
      "La niña está con la boca abierta y los ojos cerrados. «No duele», les dice a todos. «No duele nada.»",
      "The little girl stands there with her mouth open and her eyes closed. “It doesn't hurt,” she tells everybody. “It doesn't hurt at all.”",
    ],
    [
      "Dura seis minutos, como la última vez. El cielo sigue azul. En la calle de al lado no cayó ni una gota.",
      "It lasts six minutes, like the last time. The sky is still blue. In the next street, there hasn't been a single drop.",
    ],
    ["Yo sé algo del clima. Camino despacio hasta la parte de atrás de la iglesia.", "I know a thing or two about the weather. I walk slowly around to the back of the church."],
    [
      "Hay una escalera muy alta contra la pared. Por la escalera baja un sombrero, y debajo del sombrero, mi papá.",
      "There's a very tall ladder against the wall. Down the ladder comes a hat, and under the hat, my father.",
    ],
    ["Está empapado. En el hombro lleva la manguera de su jardín.", "He's soaked. Over his shoulder he's carrying his garden hose."],
    ["«Buen pronóstico, hijo», dice.", "“Good forecast, son,” he says."],
  ],
});

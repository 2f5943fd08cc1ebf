import { story } from "../forms.ts";

export default story({
  title: ["Para la señora que se ríe", "For the Lady Who Laughs"],
  picture: "mailman:give+letter grandma~sad snail | street",
  lines: [
    [
      "La carta no tiene nombre ni número. Solo dice: «Para la señora que se ríe, calle Luna». Y en la calle Luna no se ríe nadie.",
      "The letter has no name and no number on it. It only says, “For the lady who laughs, Luna Street.” And on Luna Street, nobody laughs.",
    ],
    ["Otro cartero la devuelve. Yo no. Yo nunca me pierdo, y nunca pierdo una carta.", "Another mailman would send it back. Not me. I never get lost, and I never lose a letter."],
    [
      "Me siento en la fuente y hago un plan. Voy a contar un chiste en cada puerta. Si una señora se ríe, es ella.",
      "I sit down by the fountain and make a plan. I'm going to tell a joke at every door. If a lady laughs, it's her.",
    ],
    ["Solo sé un chiste, pero lo cuento muy bien. Es de mi abuelo.", "I only know one joke, but I tell it very well. I got it from my grandfather."],
    ["En el número dos me abre un abogado. «Un hombre oye que tocan a su puerta», empiezo.", "At number two, a lawyer opens the door. “A man hears a knock at his door,” I begin."],
    [
      "«Abre, y en el piso hay un caracol, con su casita en la espalda. El hombre lo levanta y lo tira muy lejos, al otro lado del jardín.»",
      "“He opens it, and on the ground there's a snail, with its little house on its back. The man picks it up and throws it far away, to the other side of the garden.”",
    ],
    [
      "«Pasa un año. Tocan a la puerta. El hombre abre, y es el caracol. Y le dice: ¿Y eso por qué fue?»",
      "“A year goes by. There's a knock at the door. The man opens it, and it's the snail. And it says to him: What was that for?”",
    ],
    ["El abogado espera. Yo también. «¿Y después?», pregunta. «Después, nada», le digo. Cierra la puerta.", "The lawyer waits. So do I. “And then?” he asks. “Then nothing,” I tell him. He closes the door."],
    ["No importa. Un abogado no es una señora.", "Never mind. A lawyer isn't a lady."],
    [
      "En el cuatro hay una señora con un bebé. «¿Lo tiró?», dice. «¿Al pobre caracol?» Le tengo que dar mi pañuelo.",
      "At number four there's a lady with a baby. “He threw it?” she says. “The poor snail?” I have to give her my handkerchief.",
    ],
    [
      "En el seis viven dos hermanas. «Los caracoles no tienen manos», dice la primera. «¿Con qué tocó a la puerta?»",
      "At number six live two sisters. “Snails don't have hands,” says the first one. “What did it knock with?”",
    ],
    [
      "«Con la cabeza», dice la otra. «¡Con la cabeza no se oye!» Cuando me voy, están tocando a su propia puerta con la cabeza.",
      "“With its head,” says the other one. “You can't hear a head!” When I leave, they're knocking on their own door with their heads.",
    ],
    [
      "En el ocho vive un policía. Saca el cuaderno. «¿Cómo era ese hombre?», pregunta. «¿Alto? ¿Con barba?»",
      "At number eight lives a policeman. He takes out his notebook. “What did the man look like?” he asks. “Tall? Did he have a beard?”",
    ],
    [
      "Después no encuentro el diez. Paso tres veces por la fuente, pero no estoy perdido. Es que la fuente es muy bonita.",
      "After that I can't find number ten. I pass the fountain three times, but I'm not lost. It's just a very pretty fountain.",
    ],
    [
      "En el quince me abre una doctora, con un café en la mano. «¿Y el caracol estaba herido?», pregunta. «Es un chiste, doctora.» «Eso dicen todos.»",
      "At number fifteen a doctor opens the door, with a coffee in her hand. “And was the snail hurt?” she asks. “It's a joke, Doctor.” “That's what they all say.”",
    ],
    [
      "En el diecisiete vive mi novia, detrás de una puerta verde. «Un hombre oye que tocan...» «Martín», dice ella, «te quiero mucho, pero no.»",
      "At number seventeen lives my girlfriend, behind a green door. “A man hears a knock...” “Martín,” she says, “I love you very much, but no.”",
    ],
    ["Son las cinco. Conté el chiste veintidós veces. Nadie se rió, y me duele la garganta.", "It's five o'clock. I've told the joke twenty-two times. Nobody has laughed, and my throat hurts."],
    ["Empiezo a pensar que el problema es la calle.", "I'm beginning to think that the problem is the street."],
    [
      "Solo falta una casa, al final, con las cortinas cerradas. Es el treinta. Ahí nunca llega nada, solo las cuentas.",
      "There's only one house left, at the end, with its curtains closed. It's number thirty. Nothing ever comes there but bills.",
    ],
    ["Toco. Espero. Toco otra vez. Por fin se abre la puerta, pero solo un poco.", "I knock. I wait. I knock again. At last the door opens, but only a little."],
    ["Es una señora muy pequeña, con un suéter gris. «No compro nada», dice.", "It's a very small lady in a gray sweater. “I'm not buying anything,” she says."],
    ["«Soy el cartero, señora. Busco a la señora que se ríe.»", "“I'm the mailman, ma'am. I'm looking for the lady who laughs.”"],
    [
      "Ella mira la calle, a la derecha y a la izquierda. «Llega tarde, joven», dice. «Aquí ya no vive.»",
      "She looks down the street, to the right and to the left. “You're late, young man,” she says. “She doesn't live here anymore.”",
    ],
    ["Va a cerrar. Pongo el pie en la puerta. «Un hombre oye que tocan a su puerta», digo muy rápido.", "She's about to close the door. I put my foot in it. “A man hears a knock at his door,” I say very quickly."],
    ["La señora se queda quieta. «Abre, y en el piso hay un...»", "The lady stands very still. “He opens it, and on the ground there's a...”"],
    ["«Un caracol», dice ella.", "“A snail,” she says."],
    [
      "Nadie me quitó nunca el caracol. «¿Usted conoce el chiste?» «Joven», dice ella, «ese chiste es mío.»",
      "Nobody has ever taken the snail away from me before. “You know the joke?” “Young man,” she says, “that joke is mine.”",
    ],
    ["Me hace pasar a la cocina. Todo está limpio y callado. Hay una sola taza en la mesa.", "She has me come into the kitchen. Everything is clean and quiet. There's just one cup on the table."],
    [
      "«Yo lo contaba en la parada del autobús», dice. «Todas las mañanas. Su abuelo lo oyó allí, seguro. Se reía hasta el chofer.»",
      "“I used to tell it at the bus stop,” she says. “Every morning. That's where your grandfather heard it, I'm sure. Even the driver laughed.”",
    ],
    ["«¿Y usted?» «Yo más que nadie. Cuando yo me reía, se abrían las ventanas de toda la calle.»", "“And you?” “I laughed more than anybody. When I laughed, windows opened all down the street.”"],
    ["«¿Y qué pasó?» Ella mueve la taza un poco a la derecha. «Quitaron la parada», dice.", "“And what happened?” She moves the cup a little to the right. “They took away the bus stop,” she says."],
    [
      "Saco la carta y la pongo al lado de la taza. «Entonces es para usted.» «Hace treinta años que nadie me escribe», dice.",
      "I take out the letter and put it next to the cup. “Then this is for you.” “Nobody has written to me for thirty years,” she says.",
    ],
    ["Busca sus lentes. Los tiene en la cabeza. Se los bajo yo.", "She looks for her glasses. They're on her head. I pull them down for her."],
    [
      "Abre el sobre con un cuchillo, muy despacio. Es una hoja, escrita con una letra grande, de hombre viejo.",
      "She opens the envelope with a knife, very slowly. It's one sheet of paper, in big handwriting, an old man's.",
    ],
    [
      "«Señora», lee: «Usted no me conoce. Hace treinta años yo también esperaba el autobús en la calle Luna.»",
      "“Dear Madam,” she reads, “You don't know me. Thirty years ago I used to wait for the bus on Luna Street, too.”",
    ],
    ["«Una mañana usted contó el chiste del caracol. Todos se rieron, menos yo.»", "“One morning you told the joke about the snail. Everybody laughed except me.”"],
    ["«Me acuerdo de él», dice la señora. «Un hombre muy serio, con un paraguas. ¡Me dio una rabia!»", "“I remember him,” says the lady. “A very serious man, with an umbrella. He made me so mad!”"],
    [
      "Sigue leyendo. «Desde entonces pienso en ese caracol. Lo pensé en mi boda. Lo pensé en el hospital.»",
      "She reads on. “I've been thinking about that snail ever since. I thought about it at my wedding. I thought about it in the hospital.”",
    ],
    ["La señora pasa la hoja. Atrás solo hay dos líneas.", "The lady turns the page over. There are only two lines on the back."],
    ["«Ayer, a las cuatro de la mañana, lo entendí.»", "“Yesterday, at four in the morning, I got it.”"],
    ["«Ja, ja, ja, ja, ja.»", "“Ha, ha, ha, ha, ha.”"],
    ["La señora deja la carta en la mesa. No dice nada. Le tiembla un poco el suéter.", "The lady puts the letter down on the table. She doesn't say anything. Her sweater is trembling a little."],
    ["«¿Está bien?», le pregunto. «¡Treinta años!», dice ella. «¡Tardó más que el caracol!»", "“Are you all right?” I ask her. “Thirty years!” she says. “He took longer than the snail!”"],
    ["Y entonces se ríe.", "And then she laughs."],
    [
      "Empieza en los zapatos. Sube por el suéter gris, sale por la boca, mueve la taza, abre las cortinas y se va por la calle.",
      "It starts in her shoes. It climbs up the gray sweater, comes out of her mouth, shakes the cup, opens the curtains, and goes off down the street.",
    ],
    [
      "Se abre una ventana, muy lejos. Es el número dos. «¡Ah!», grita el abogado. «¡Un año! ¡El caracol caminó un año!»",
      "A window opens, far away. It's number two. “Oh!” shouts the lawyer. “A year! The snail walked for a year!”",
    ],
    [
      "Se abre la del cuatro. «¡Y solo para preguntar eso!», grita la señora del bebé. El bebé también se ríe.",
      "The one at number four opens. “And only to ask him that!” shouts the lady with the baby. The baby is laughing, too.",
    ],
    [
      "Se abre la del seis. Se abre la del ocho. El policía llora de risa y rompe una página de su cuaderno.",
      "Number six opens. Number eight opens. The policeman is crying with laughter, and he tears a page out of his notebook.",
    ],
    ["Se abren todas, una por una, en el orden de mis cartas. En la puerta verde, hasta el perro grita.", "They all open, one by one, in the order of my route. Behind the green door, even the dog is howling."],
    ["La señora se seca los ojos con la carta. Parece veinte años más joven.", "The lady dries her eyes with the letter. She looks twenty years younger."],
    ["«Firme aquí, por favor», le digo. Ella firma. Después me mira por encima de los lentes.", "“Sign here, please,” I tell her. She signs. Then she looks at me over her glasses."],
    ["«Joven, toda la calle se está riendo. ¿Y usted por qué no se ríe?»", "“Young man, the whole street is laughing. Why aren't you?”"],
    ["Miro para los lados. Estamos solos. Bajo la voz.", "I look around. We're alone. I lower my voice."],
    ["«Es que yo todavía no lo entiendo.»", "“Well, I still don't get it.”"],
  ],
});

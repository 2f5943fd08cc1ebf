import { story } from "../forms.ts";

export default story({
  title: ["Solo quería una toalla", "I Only Wanted a Towel"],
  picture: "secretary.casual+towel grandma:smile | beach sunny",
  lines: [
    ["No me gusta dar órdenes. Estoy de vacaciones, por fin veo el mar, y solo quiero una toalla.", "I don't like giving orders. I'm on vacation, I can see the ocean at last, and all I want is a towel."],
    [
      "Pero en la recepción no hay nadie. Hay una mesa con llaves y catorce personas con maletas, y todas gritan.",
      "But there's nobody at the front desk. There's a table with keys, and fourteen people with suitcases, all of them shouting.",
    ],
    ["Espero cinco minutos. Espero seis. Eso no es una fila. Es una sopa.", "I wait for five minutes. I wait for six. That isn't a line. It's a soup."],
    ["«¿Quién llegó primero?», pregunto. Solo pregunto. Catorce personas se callan y se ponen en fila.", "“Who was here first?” I ask. I'm only asking. Fourteen people go quiet and get in line."],
    [
      "Me siento detrás de la mesa, solo por un momento, hasta que venga alguien. «¿Nombre?» «García.» Le doy la llave del uno.",
      "I sit down behind the table, just for a moment, until somebody comes. “Name?” “García.” I give him the key to number one.",
    ],
    ["«¿Nombre?» «García.» Le doy la del dos. «¿Nombre?» «García», dice el tercero, y me da un beso.", "“Name?” “García.” I give her the key to number two. “Name?” “García,” says the third one, and he gives me a kiss."],
    ["Es un nombre muy común. Y en la costa, la gente es así.", "It's a very common name. And that's how people are on the coast."],
    ["A las cinco, todos tienen cuarto. Yo me doy el doce, con vista al mar. Pero no hay toallas.", "By five o'clock everybody has a room. I give myself number twelve, with an ocean view. But there are no towels."],
    ["«¿Dónde están las toallas?», le pregunto a un señor gordo. «Donde siempre», dice él. ¡Qué servicio!", "“Where are the towels?” I ask a fat man. “Where they always are,” he says. What service!"],
    [
      "Las encuentro en un armario, entre unos abrigos y una bicicleta. Hay siete toallas para treinta personas. Hago una lista.",
      "I find them in a closet, between some coats and a bicycle. There are seven towels for thirty people. I make a list.",
    ],
    [
      "El martes bajo a desayunar a las siete. No hay desayuno. Hay once niños, un huevo y una señora que busca la sal.",
      "On Tuesday I go down to breakfast at seven. There is no breakfast. There are eleven children, one egg, and a lady looking for the salt.",
    ],
    [
      "Yo solo digo: «Tú, el pan. Tú, las naranjas. Tú, bájate del refrigerador». Eso no es dar órdenes. Eso es hablar.",
      "All I say is, “You, the bread. You, the oranges. You, get down off the refrigerator.” That isn't giving orders. That's talking.",
    ],
    [
      "A las ocho hay café para treinta. El señor gordo lo prueba y se le llenan los ojos de lágrimas. «Está caliente», dice.",
      "At eight there's coffee for thirty. The fat man tastes it, and his eyes fill with tears. “It's hot,” he says.",
    ],
    [
      "Las paredes están llenas de fotos: bebés, bodas, un hombre con bigote en un barco. Este hotel quiere mucho a sus clientes.",
      "The walls are full of photos: babies, weddings, a man with a mustache on a boat. This hotel really loves its guests.",
    ],
    [
      "En la terraza hay una señora muy vieja, en una silla muy grande. No habla con nadie. Solo me mira.",
      "On the terrace there's a very old lady in a very big chair. She doesn't talk to anybody. She just looks at me.",
    ],
    [
      "Todos le dan un beso al pasar. Debe de ser una clienta importante. Le llevo su leche. «Hasta la última gota», le digo.",
      "Everybody gives her a kiss as they go by. She must be an important guest. I bring her her milk. “To the last drop,” I tell her.",
    ],
    [
      "El miércoles arreglo lo del baño. Hay dos baños y treinta personas, así que son cuatro minutos para cada una.",
      "On Wednesday I solve the bathroom problem. There are two bathrooms and thirty people, so it's four minutes each.",
    ],
    ["Nadie se queja. Un chico me pregunta si puede cambiar sus minutos por un postre.", "Nobody complains. A boy asks me if he can trade his minutes for a dessert."],
    [
      "«¿Y cómo está tu mamá?», me pregunta una señora en la escalera. «Muy bien, gracias», le digo. Nunca vi un hotel tan atento.",
      "“And how's your mother?” a lady asks me on the stairs. “Very well, thank you,” I say. I've never seen such a considerate hotel.",
    ],
    ["«Tienes los mismos ojos que ella», dice, y me da una galleta.", "“You have her eyes,” she says, and she gives me a cookie."],
    ["Todavía no me metí al mar. Cada vez que tomo mi toalla, alguien me pregunta dónde está algo.", "I still haven't been in the ocean. Every time I pick up my towel, somebody asks me where something is."],
    ["El jueves pongo a dos hombres a lavar los platos. Uno lava, el otro seca. La cocina se queda en silencio.", "On Thursday I put two men on dishes. One washes, the other one dries. The kitchen goes silent."],
    [
      "«Esos dos son hermanos», me dice el señor gordo. «No se hablan desde hace seis años.» ¿Y yo cómo lo iba a saber?",
      "“Those two are brothers,” the fat man tells me. “They haven't spoken to each other for six years.” How was I supposed to know?",
    ],
    [
      "A medianoche todavía están en la cocina. Ya no quedan platos sucios. Están lavando los limpios, y cantan.",
      "At midnight they're still in the kitchen. There are no dirty dishes left. They're washing the clean ones, and singing.",
    ],
    [
      "El viernes llega un chico con una maleta. «¿Este es el Hotel Playa Azul?» «Claro que sí. ¿Nombre?» «Pérez.»",
      "On Friday a young man arrives with a suitcase. “Is this the Hotel Playa Azul?” “Of course it is. Name?” “Pérez.”",
    ],
    ["¡Por fin, un Pérez! Le doy el quince.", "At last, a Pérez! I give him number fifteen."],
    [
      "A la hora de la cena, tres señoras ya lo besaron. «¿Tú eres el hijo de Rosita?», le preguntan. Él mira el pollo. «Sí», dice.",
      "By dinnertime, three ladies have kissed him. “Are you Rosita's boy?” they ask him. He looks at the chicken. “Yes,” he says.",
    ],
    [
      "El sábado, la señora de la silla grande cumple noventa años. El hotel le hace una fiesta. ¡Y dicen que solo tiene dos estrellas!",
      "On Saturday the lady in the big chair turns ninety. The hotel gives her a party. And they say it only has two stars!",
    ],
    ["Yo no quiero meterme en nada. Solo pongo las mesas, las luces, la música, las velas y a los tíos.", "I don't want to interfere. I only arrange the tables, the lights, the music, the candles, and the uncles."],
    ["Para la foto también ayudo un poco. «¡Los altos atrás! ¡Los niños adelante! ¡Pérez, sonría!»", "I help a little with the photo, too. “Tall people in the back! Children in front! Pérez, smile!”"],
    [
      "«¿Y tú?», gritan todos. Me llevan al medio, al lado de la señora. Ella me toma la mano. La tiene muy fuerte.",
      "“What about you?” they all shout. They pull me into the middle, next to the lady. She takes my hand. Hers is very strong.",
    ],
    ["El domingo hago mi maleta. Nunca descansé tanto. No siento las piernas.", "On Sunday I pack my suitcase. I've never had such a good rest. I can't feel my legs."],
    ["Voy a la recepción a pagar, y no hay nadie. Claro, la recepción soy yo.", "I go to the front desk to pay, and there's nobody there. Of course not. The front desk is me."],
    [
      "Me hago la cuenta: seis noches, con desayuno. Me doy las gracias. «¿A quién le pago?», le pregunto al señor gordo.",
      "I make out my bill: six nights, with breakfast. I thank myself. “Who do I pay?” I ask the fat man.",
    ],
    ["«¿Pagar qué?» «El hotel.» «¿Qué hotel?», dice él.", "“Pay for what?” “The hotel.” “What hotel?” he says."],
    ["La casa se queda en silencio. Treinta Garcías me miran, con la taza en la mano.", "The house goes silent. Thirty Garcías look at me, cups in hand."],
    ["«El hotel es el de al lado», dice un niño.", "“The hotel is next door,” says a little boy."],
    [
      "Miro por la ventana. Al lado hay un edificio blanco, con letras azules. En la playa hay cuarenta sillas vacías, y en cada silla, una toalla.",
      "I look out the window. Next door there's a white building with blue letters on it. On the beach there are forty empty chairs, and on every chair, a towel.",
    ],
    ["Pérez deja su taza y sale despacio por la cocina.", "Pérez puts down his cup and slips out through the kitchen."],
    [
      "«Espera», me dice el señor gordo. «¿Tú no eres la hija de Marta?» «No.» «¿La de Carlos?» «Tampoco.» «¿Entonces de quién eres?»",
      "“Wait,” the fat man says to me. “Aren't you Marta's daughter?” “No.” “Carlos's?” “No.” “Then whose are you?”",
    ],
    [
      "Pienso en los cuatro minutos del baño. Pienso en la leche. Pienso en los tíos, que puse por tamaño.",
      "I think about the four minutes in the bathroom. I think about the milk. I think about the uncles, whom I arranged by size.",
    ],
    ["Dejo las llaves en la mesa. «Perdón», les digo. «Yo solo quería una toalla.»", "I put the keys down on the table. “I'm sorry,” I tell them. “I only wanted a towel.”"],
    ["Nadie dice nada. Entonces, en la terraza, la señora de la silla grande levanta un dedo.", "Nobody says anything. Then, on the terrace, the lady in the big chair raises one finger."],
    ["«Que venga», dice. Es la primera vez que le oigo la voz.", "“Bring her here,” she says. It's the first time I've heard her voice."],
    ["Voy. Me hace bajar la cabeza hasta su boca, para que nadie más la oiga.", "I go. She makes me bend my head down to her mouth, so that nobody else can hear."],
    ["«Yo lo sé desde el lunes», me dice. «Tengo cuarenta y un nietos, y ninguno sabe hacer café.»", "“I've known since Monday,” she says. “I have forty-one grandchildren, and not one of them can make coffee.”"],
    ["«¿Y por qué no dijo nada?», le pregunto. Ella mira la foto del hombre con bigote.", "“Then why didn't you say anything?” I ask her. She looks at the photo of the man with the mustache."],
    [
      "«A mí tampoco me dijeron nada», dice. «Llegué hace setenta años, un lunes, y había un ruido horrible.»",
      "“Nobody said anything to me either,” she says. “I got here seventy years ago, on a Monday, and the noise was terrible.”",
    ],
    ["«¿Usted no es García?»", "“You're not a García?”"],
    ["Me pone las llaves otra vez en la mano, y me la cierra.", "She puts the keys back in my hand, and closes it."],
    ["«Yo también quería una toalla.»", "“I wanted a towel, too.”"],
  ],
});

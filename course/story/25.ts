import { story } from "../forms.ts";

export default story({
  title: ["Mi examen de manejo", "My Driving Test"],
  picture: "pablo in car thief:run+money | street",
  lines: [
    [
      "Mi examen de manejo empieza mal. El examinador sale corriendo del banco, se sube a mi carro y grita: «¡Vamos, vamos, vamos!»",
      "My driving test gets off to a bad start. The examiner comes running out of the bank, jumps into my car, and shouts, “Go, go, go!”",
    ],
    [
      "No me saluda. Lleva lentes de sol y una bolsa enorme. Tranquilo, Pablo. Solo quiere ponerte nervioso.",
      "He doesn't say hello. He's wearing sunglasses, and he has an enormous bag. Easy, Pablo. He's only trying to make you nervous.",
    ],
    [
      "Pero yo estudié. Primero me pongo el cinturón. Después arreglo los espejos, los tres, con mucha calma.",
      "But I've studied. First I put on my seat belt. Then I adjust the mirrors, all three of them, nice and slow.",
    ],
    ["«¿Qué estás haciendo?», grita. «Los espejos», le digo. «Y ahora, su cinturón, por favor.»", "“What are you doing?” he shouts. “The mirrors,” I tell him. “And now your seat belt, please.”"],
    [
      "¡Esa era la primera trampa! Se pone el cinturón con las manos temblando. Ya sabe que conmigo no va a ser fácil.",
      "That was the first trap! His hands shake as he puts on the belt. He knows by now that I won't be easy to catch.",
    ],
    [
      "De la bolsa se le salen los billetes. Es normal: tiene muchos estudiantes, y cada examen cuesta cuarenta dólares.",
      "There's money falling out of his bag. That's normal: he has lots of students, and every test costs forty dollars.",
    ],
    ["En la esquina hay luz amarilla, y yo freno. «¡Pasa!», grita. «¡Pasa, pasa!» Segunda trampa.", "At the corner the light is yellow, so I brake. “Go through!” he shouts. “Go, go!” Trap number two."],
    ["Detrás de nosotros suena una sirena. Miro al examinador. Está debajo del asiento.", "Behind us there's a siren. I look at the examiner. He's under the seat."],
    [
      "¿Qué dice el libro? Página treinta: si oye una sirena, pare a la derecha y deje pasar. Paro a la derecha.",
      "What does the book say? Page thirty: if you hear a siren, pull over to the right and let it pass. I pull over to the right.",
    ],
    [
      "Tres carros de policía pasan volando, y ninguno nos mira. El examinador sale despacio. «Eres un genio», dice.",
      "Three police cars fly by, and not one of them looks at us. The examiner comes out slowly. “You're a genius,” he says.",
    ],
    ["Nadie me dijo eso nunca, y menos en un examen. «Ahora, al aeropuerto», dice. «Y rápido, genio.»", "Nobody has ever called me that, least of all during a test. “Now to the airport,” he says. “And fast, genius.”"],
    ["«¿Rápido?», le digo. «Aquí el límite es de treinta.» ¡Tercera trampa! Ya casi me da pena.", "“Fast?” I say. “The limit here is twenty.” Trap number three! I'm almost starting to feel sorry for him."],
    ["En la calle Luna paro otra vez. Una clase de niños cruza de dos en dos, y uno pierde un zapato.", "On Luna Street I stop again. A class of little kids is crossing two by two, and one of them loses a shoe."],
    [
      "Buscamos el zapato entre todos. Cuando vuelvo, el examinador está llorando. Parece un hombre duro, pero le encantan los niños.",
      "We all look for the shoe together. When I get back, the examiner is crying. He seems like a tough guy, but he adores children.",
    ],
    ["También está sentado en mi asiento, y busca algo. «¿Las llaves?», le digo. «Las tengo yo. Página doce.»", "He's also sitting in my seat, looking for something. “The keys?” I say. “I have them. Page twelve.”"],
    ["Entonces me pone muchos billetes en la mano. «Todo esto es tuyo», dice, «pero pisa ese pedal.»", "Then he puts a pile of money in my hand. “All this is yours,” he says. “Just step on that pedal.”"],
    ["¡La peor trampa de todas! Le devuelvo el dinero. «Señor, yo no compro mi licencia. Yo estudié.»", "The worst trap of all! I give him back his money. “Sir, I'm not buying my license. I studied.”"],
    ["Ya no contesta. Mira por la ventana y habla solo. Creo que cuenta mis puntos.", "He's stopped answering. He's looking out the window and talking to himself. I think he's adding up my points."],
    ["Solo falta lo más difícil: estacionar. Y ahí veo un lugar perfecto, entre dos carros blancos.", "Only the hardest part is left: parking. And there I see a perfect spot, between two white cars."],
    ["«Ahí no», dice muy bajito. «Por favor. Ahí no.» «Tranquilo», le digo. «Hay espacio.»", "“Not there,” he says very softly. “Please. Not there.” “Relax,” I tell him. “There's room.”"],
    ["Atrás, vuelta, atrás, derecho. ¡Perfecto! Nadie en el mundo estacionó nunca así.", "Back, turn, back, straighten out. Perfect! Nobody in the world has ever parked like that."],
    ["Los dos carros blancos tienen luces azules en el techo. Qué elegantes.", "The two white cars have blue lights on their roofs. Very stylish."],
    [
      "Seis policías salen de un edificio y le abren la puerta al examinador. Uno hasta le lleva la bolsa. ¡Cuánto respeto!",
      "Six police officers come out of a building and open the door for the examiner. One of them even carries his bag. Such respect!",
    ],
    [
      "El jefe me da la mano por la ventana, por mucho rato. «¡Lo trajo usted solo! ¡Y qué bien estacionado!»",
      "Their chief shakes my hand through the window for a very long time. “You brought him in all by yourself! And what a parking job!”",
    ],
    ["«¿Entonces pasé?», le pregunto. Él se ríe mucho. «¿Me muestra su licencia, por favor?»", "“So I passed?” I ask him. He laughs and laughs. “May I see your license, please?”"],
    ["Qué raro. Yo pensaba que me la daban ellos.", "That's odd. I thought they were supposed to give me one."],
  ],
});

import { story } from "../forms.ts";

export default story({
  title: ["¡Siga ese taxi!", "Follow That Taxi!"],
  picture: "taxi-driver~happy taxi taxi | street",
  lines: [
    ["Una mujer se sube a mi taxi, señala el taxi de adelante y grita: «¡Siga ese carro!»", "A woman jumps into my taxi, points at the taxi in front, and shouts, “Follow that car!”"],
    [
      "Once años llevo esperando esas tres palabras. Once años de «al aeropuerto, por favor». Se me llenan los ojos de lágrimas.",
      "I've been waiting for those three words for eleven years. Eleven years of “to the airport, please.” My eyes fill with tears.",
    ],
    ["«¿Me lo puede decir otra vez?», le pido. «¡Que siga ese carro!» ¡Qué bien lo dice!", "“Could you say it again for me?” I ask her. “I said follow that car!” She says it so well!"],
    [
      "Para este momento tengo unos lentes negros y una música especial. Me pongo los lentes. Pongo la música.",
      "For this moment I have a pair of dark glasses and some special music. I put on the glasses. I put on the music.",
    ],
    ["En el taxi de adelante va un hombre con sombrero. No mira para atrás. Todavía no sabe nada.", "In the taxi ahead there's a man in a hat. He isn't looking back. He doesn't know a thing yet."],
    [
      "«¿Y qué hizo?», pregunto. «Es mi esposo», dice ella, muy seria. No pregunto más. Yo también veo películas.",
      "“So what did he do?” I ask. “He's my husband,” she says, very seriously. I don't ask any more. I watch movies, too.",
    ],
    ["Me acerco. El otro chofer me ve en su espejo, abre mucho los ojos y acelera. ¡Ahora sí!", "I move up close. The other driver sees me in his mirror, opens his eyes wide, and speeds up. Here we go!"],
    ["Entramos al mercado. En las películas, aquí uno choca con las naranjas, y las naranjas vuelan.", "We drive into the market. In the movies, this is where you crash into the oranges, and the oranges go flying."],
    ["Pero yo fui pastelero, y respeto la fruta. Doy la vuelta. «¡Se nos va!», grita ella.", "But I used to be a pastry cook, and I respect fruit. I go around it. “He's getting away!” she shouts."],
    [
      "En la calle Luna, dos hombres cruzan con un espejo enorme. ¡Un espejo! ¡Como en el cine! Casi les doy las gracias.",
      "On Luna Street two men are crossing with an enormous mirror. A mirror! Just like in the movies! I almost thank them.",
    ],
    ["Entro en una calle llena de ropa mojada, y salgo con una camisa en el vidrio. No veo nada.", "I turn into a street full of wet laundry, and I come out with a shirt on my windshield. I can't see a thing."],
    [
      "«¡A la izquierda!», grita ella. «¡Ahora derecho! ¡Más rápido!» Ya se quitó los zapatos. Creo que le está gustando.",
      "“Left!” she shouts. “Now straight ahead! Faster!” She's taken off her shoes. I think she's starting to like this.",
    ],
    [
      "Entonces suena su celular. «¡Es él!», dice. «No conteste», le digo. «En estos casos nunca se contesta.»",
      "Then her phone rings. “It's him!” she says. “Don't answer,” I tell her. “In cases like this, you never answer.”",
    ],
    ["Pasamos el puente. Pasamos la escuela, muy despacio, porque hay niños. Pasamos el puente otra vez.", "We cross the bridge. We go past the school, very slowly, because of the children. We cross the bridge again."],
    [
      "El otro es bueno. Dobla sin avisar, apaga las luces, se esconde detrás de un autobús. Nunca vi manejar así.",
      "That other driver is good. He turns without signaling, he switches off his lights, he hides behind a bus. I've never seen driving like it.",
    ],
    ["Pero no conoce el barrio. Dobla a la derecha, y ahí solo hay una pared.", "But he doesn't know the neighborhood. He turns right, and there's nothing there but a wall."],
    ["Paro detrás de él. Ya no puede salir. Apago la música. Silencio.", "I stop behind him. There's no way out for him now. I turn off the music. Silence."],
    [
      "«Quédese aquí», le digo a ella. «Puede ser peligroso.» Pero ya está afuera, sin zapatos, con una mano en la bolsa.",
      "“Stay here,” I tell her. “It could be dangerous.” But she's already out, with no shoes on and one hand in her bag.",
    ],
    ["El hombre del sombrero también se baja. La ve. Levanta las manos, muy despacio.", "The man in the hat gets out, too. He sees her. He raises his hands, very slowly."],
    ["Ella camina hacia él. Yo cuento los pasos. Siete, ocho, nueve. La mano empieza a salir de la bolsa.", "She walks toward him. I count her steps. Seven, eight, nine. The hand starts to come out of the bag."],
    ["Cierro los ojos.", "I close my eyes."],
    ["«Se te olvidó el almuerzo», dice ella.", "“You forgot your lunch,” she says."],
    ["Abro un ojo. Es arroz con pollo. Todavía está caliente.", "I open one eye. It's chicken and rice. It's still warm."],
    [
      "«¿Y para eso tanto ruido?», dice él. «Es que lleva huevo», dice ella, y se van a comer al parque.",
      "“All that noise for this?” he says. “Well, there's an egg on it,” she says, and they go off to eat in the park.",
    ],
    ["Me quito los lentes negros. Once años, y era un almuerzo.", "I take off my dark glasses. Eleven years, and it was a lunch."],
    ["Entonces se abre la otra puerta, y baja el chofer. Es un señor mayor, y le tiemblan las piernas.", "Then the other door opens, and the driver gets out. He's an older man, and his legs are shaking."],
    ["Viene derecho hacia mí. Seguro que me va a pegar, y tiene razón.", "He comes straight toward me. I'm sure he's going to hit me, and he's right."],
    [
      "Pero me toma la mano con las dos suyas. Está llorando. «Treinta años», dice. «¡Treinta años llevo en este taxi!»",
      "But he takes my hand in both of his. He's crying. “Thirty years,” he says. “Thirty years I've been driving this taxi!”",
    ],
    ["«Y hoy, por fin, le pude decir a un pasajero: ¡agárrese, que nos siguen!»", "“And today, at last, I got to tell a passenger: Hold on tight, we're being followed!”"],
  ],
});

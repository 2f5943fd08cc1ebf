import { story } from "../forms.ts";

export default story({
  title: ["El gato ya bajó", "The Cat Is Down"],
  picture: "firefighter~afraid on tree cat | park",
  lines: [
    ["El gato ya está en su casa. Yo todavía estoy en el árbol, pero es por la vista.", "The cat is back home. I'm still in the tree, but that's because of the view."],
    ["Soy bombero. No le tengo miedo al fuego ni al humo, y mucho menos a un árbol.", "I'm a firefighter. I'm not afraid of fire or smoke, and certainly not of a tree."],
    ["Solo que no miro para abajo. Abajo no hay nada interesante.", "I just don't look down. There's nothing interesting down there."],
    [
      "Todo iba muy bien. Subí, le di la mano al gato, y el gato caminó por mi brazo, por mi casco y por mi espalda hasta el piso.",
      "Everything was going very well. I climbed up, I held out my hand to the cat, and the cat walked along my arm, over my helmet, and down my back to the ground.",
    ],
    ["Eso fue a las tres. Son las cuatro. La escalera se cayó cuando abracé el árbol.", "That was at three. It's four now. The ladder fell over when I hugged the tree."],
    [
      "«¡Ya puede bajar, joven!», grita la dueña del gato. «¡Ya voy!», le grito. «¡Estoy revisando el árbol!»",
      "“You can come down now, young man!” shouts the cat's owner. “I'm coming!” I shout. “I'm inspecting the tree!”",
    ],
    ["«¿Y cómo está?» «¡Muy alto!»", "“And how is it?” “Very tall!”"],
    ["Un niño pone la escalera otra vez. «¡Aquí la tiene!» «¡Gracias! ¡La uso más tarde!»", "A boy puts the ladder back up. “Here you go!” “Thanks! I'll use it later!”"],
    [
      "«¿Tiene miedo?», pregunta el niño. «¡No!» «¿Y por qué tiene los ojos cerrados?» «¡Por el sol!» «¡Pero está nublado!»",
      "“Are you scared?” asks the boy. “No!” “Then why are your eyes closed?” “Because of the sun!” “But it's cloudy!”",
    ],
    ["No me gustan los niños que saben tanto.", "I don't like children who know so much."],
    [
      "Ya hay unas veinte personas abajo. Las cuento por la voz. «¡Pobrecito!», dice una. «¡Voy a llamar a los bomberos!»",
      "There are about twenty people down there now. I count them by their voices. “Poor thing!” says one. “I'm calling the fire department!”",
    ],
    ["Buena idea, pienso. Entonces suena mi bolsillo.", "Good idea, I think. Then my pocket rings."],
    ["«Bomberos, buenas tardes», contesto. «Hay un hombre en mi árbol», dice la dueña del gato.", "“Fire department, good afternoon,” I answer. “There's a man in my tree,” says the cat's owner."],
    ["«¿Está herido, señora?» «No, pero tiene mucho miedo.» «Desde aquí no me parece», le digo.", "“Is he hurt, ma'am?” “No, but he's very scared.” “It doesn't look that way from here,” I tell her."],
    ["«¿Y van a mandar a alguien?» «Tranquila, señora. Ya tenemos a un hombre en el lugar.»", "“And are you going to send somebody?” “Don't worry, ma'am. We already have a man on the scene.”"],
    ["A las cinco, un pájaro se sienta en mi casco. A las cinco y media empieza a traer los muebles.", "At five a bird sits down on my helmet. At half past five it starts moving in the furniture."],
    [
      "A las seis oigo una voz que conozco. «Bruno, baja», dice Inés. Trabaja en el café de la esquina, y nadie le dice que no.",
      "At six I hear a voice I know. “Bruno, come down,” says Inés. She works at the coffee shop on the corner, and nobody says no to her.",
    ],
    ["«¡Estoy muy bien aquí!», le digo. «Te traje un café.» «¡Qué bueno! ¡Tráelo!»", "“I'm just fine up here!” I tell her. “I brought you a coffee.” “Great! Bring it up!”"],
    ["Era un chiste. Pero Inés no tiene tiempo para chistes. Le da los zapatos al niño, y empieza a subir.", "It was a joke. But Inés has no time for jokes. She gives the boy her shoes and starts to climb."],
    [
      "Sube al árbol como uno se sube a un autobús: rápido y sin mirar. En un minuto está a mi lado, y huele a café.",
      "She climbs the tree the way you get on a bus: fast, and without looking. In a minute she's beside me, and she smells of coffee.",
    ],
    ["«A ver, Bruno. Es muy fácil», dice. «Primero pones un pie ahí abajo. Mira.» Y mira ella.", "“All right, Bruno. It's very easy,” she says. “First you put one foot down there. Look.” And she looks."],
    ["Inés tiene una respuesta para todo. Espero. Esta vez no llega ninguna.", "Inés has an answer for everything. I wait. This time none comes."],
    [
      "Muy despacio, abraza el árbol. El árbol es delgado, y yo estoy del otro lado, así que también me abraza a mí.",
      "Very slowly, she hugs the tree. It's a thin tree, and I'm on the other side of it, so she's hugging me, too.",
    ],
    ["«Qué bonita vista», dice. Tiene los ojos cerrados. «¿Verdad que sí?», le digo.", "“What a nice view,” she says. Her eyes are closed. “Isn't it?” I say."],
    ["Tomamos el café, primero ella y después yo, sin mover los brazos. No me pregunten cómo.", "We take turns drinking the coffee, without moving our arms. Don't ask me how."],
    ["Se prenden las luces de la calle. El pájaro ya duerme. «¿Y tú subes mucho a los árboles?», me pregunta.", "The streetlights come on. The bird is already asleep. “So do you climb a lot of trees?” she asks me."],
    ["«Desde hoy, sí», le digo.", "“From now on I do,” I tell her."],
    ["«¡Ahora son dos!», grita la señora allá abajo. «¡Voy a llamar a los bomberos otra vez!»", "“Now there are two of them!” shouts the lady down there. “I'm calling the fire department again!”"],
    ["«Menos mal», dice Inés en mi oreja. «¿Y tardan mucho?»", "“Thank goodness,” says Inés in my ear. “Do they take long?”"],
    ["Mi bolsillo suena, y suena, y suena.", "My pocket rings, and rings, and rings."],
  ],
});

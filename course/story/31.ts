import { story } from "../forms.ts";

export default story({
  title: ["Lo que entra tiene que salir", "What Goes In Must Come Out"],
  length: "Short",
  picture: "dog.white bride~surprised groom~surprised | church",
  lines: [
    [
      "El perro se comió el anillo de la novia. El cura mira al perro, el perro me mira a mí, y alguien grita: «¡Un doctor!»",
      "The dog has eaten the bride's ring. The priest looks at the dog, the dog looks at me, and somebody shouts, “A doctor!”",
    ],
    ["Soy veterinaria. Yo solo vine por la cena.", "I'm a vet. I only came for the dinner."],
    [
      "«¡Haga algo!», dice el papá del novio. «No hay nada que hacer», le digo. «Lo que entra tiene que salir.»",
      "“Do something!” says the groom's father. “There's nothing to do,” I tell him. “What goes in must come out.”",
    ],
    ["«¿Y cuándo?», pregunta la novia. «En una hora. O mañana. Eso lo decide el perro.»", "“And when?” asks the bride. “In an hour. Or tomorrow. That's up to the dog.”"],
    ["El perro se llama Príncipe. Es blanco y gordo, y nunca tuvo prisa en la vida.", "The dog's name is Prince. He's white and fat, and he's never been in a hurry in his life."],
    ["«A veces ayuda caminar», digo. Eso fue un error.", "“Sometimes a walk helps,” I say. That was a mistake."],
    [
      "Ahora caminamos todos: primero Príncipe, después los novios, y detrás, sesenta invitados con sus mejores zapatos.",
      "Now we're all walking: first Prince, then the bride and groom, and behind them, sixty guests in their best shoes.",
    ],
    ["El cura va al final. Sin anillo no hay boda, y sin boda no hay cena.", "The priest comes last. Without a ring there's no wedding, and without a wedding there's no dinner."],
    ["Príncipe se para. Nos paramos todos. Sesenta personas dejan de respirar.", "Prince stops. We all stop. Sixty people hold their breath."],
    ["Príncipe huele una flor y sigue caminando.", "Prince smells a flower and walks on."],
    ["En la fuente levanta una pata, y la gente aplaude. «Eso no es», les digo.", "At the fountain he lifts a leg, and people clap. “That's not it,” I tell them."],
    ["A las nueve, las señoras se quitan los zapatos. A las diez, los músicos empiezan a tocar detrás de nosotros.", "At nine the ladies take off their shoes. At ten the band starts playing behind us."],
    [
      "El problema somos nosotros. «¿Usted podría, con sesenta personas mirando?», le pregunto al cura. Él lo piensa en serio.",
      "The problem is us. “Could you do it, with sixty people watching?” I ask the priest. He gives it some serious thought.",
    ],
    [
      "«¡Todos a mirar la pared!», grito. Y ahí estamos, sesenta personas elegantes, con la nariz contra una pared.",
      "“Everybody face the wall!” I shout. And there we are, sixty elegant people, with our noses to a wall.",
    ],
    ["Nadie ve la cara de nadie. Tal vez por eso pasa lo que pasa.", "Nobody can see anybody's face. Maybe that's why it happens."],
    ["«Yo choqué el carro de papá», dice un tío. «Ya lo sé», dice otro tío. «Y dije que fui yo.»", "“I was the one who wrecked Dad's car,” says an uncle. “I know,” says another uncle. “And I said it was me.”"],
    ["«Tu sopa me gusta más que la mía», dice una abuela. Otra abuela empieza a llorar.", "“I like your soup better than mine,” says a grandmother. Another grandmother starts to cry."],
    ["«¿Y si no sale nunca?», pregunta la novia, muy bajito. «Entonces seguimos caminando», dice el novio.", "“What if it never comes out?” asks the bride, very softly. “Then we keep walking,” says the groom."],
    ["A mí las bodas no me gustan. Es que tengo algo en el ojo.", "I don't like weddings. I just have something in my eye."],
    ["Nos damos la vuelta. Príncipe está sentado. Él también quería saber lo del carro.", "We turn around. Prince is sitting there. He wanted to hear about the car, too."],
    [
      "A medianoche, alguien trae el pastel. Le damos un pedazo a Príncipe. Después le damos otro, por la ciencia.",
      "At midnight somebody brings the cake. We give Prince a piece. Then we give him another one, for science.",
    ],
    ["A las tres bailamos delante del banco. A las cinco desayunamos sentados en la calle.", "At three we're dancing in front of the bank. At five we're having breakfast, sitting in the street."],
    ["El papá del novio ya no grita. Está dormido en el hombro del cura.", "The groom's father has stopped shouting. He's asleep on the priest's shoulder."],
    ["Y entonces sale el sol, y Príncipe da una vuelta alrededor de un árbol. Da otra vuelta. Y otra.", "And then the sun comes up, and Prince walks once around a tree. He walks around it again. And again."],
    ["«¡Silencio!», digo, y me pongo los guantes.", "“Quiet!” I say, and I put on my gloves."],
    ["Sesenta personas miran la pared. Esta vez nadie se lo tiene que pedir.", "Sixty people face the wall. This time nobody has to ask them to."],
    ["«¡Ya está!», grito. Todos se abrazan. Yo lavo el anillo en la fuente. Lo lavo tres veces.", "“Got it!” I shout. They all hug. I wash the ring in the fountain. I wash it three times."],
    ["El cura abre su libro. El novio se pone de rodillas, sin zapatos, con pan en la camisa.", "The priest opens his book. The groom goes down on his knees, with no shoes on and bread on his shirt."],
    ["Nunca vi una novia con los pies tan sucios, ni tan feliz. Ella le da la mano.", "I've never seen a bride with such dirty feet, or such a happy one. She gives him her hand."],
    ["El anillo no entra.", "The ring won't go on."],
    ["La novia lo levanta y lo mira a la luz del sol. Lo mira mucho rato.", "The bride holds it up and looks at it in the sunlight. She looks at it for a long time."],
    ["«Este no es el mío», dice.", "“This isn't mine,” she says."],
  ],
});

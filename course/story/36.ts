import { story } from "../forms.ts";

export default story({
  title: ["El hombre que habla en el cine", "The Man Who Talks at the Movies"],
  picture: "emma:angry man.old:talk grandma:smile | movie-theater",
  lines: [
    [
      "En el cine, un hombre habla detrás de mí todo el tiempo. «Ahora ella abre la puerta», dice. «Ahora está llorando.»",
      "At the movies, a man behind me is talking the whole time. “Now she's opening the door,” he says. “Now she's crying.”",
    ],
    ["¡Ya lo sé! Yo también tengo ojos. Vine a practicar mi español con la película, no con él.", "I know! I have eyes, too. I came here to practice my Spanish with the movie, not with him."],
    ["Soy una persona muy tranquila, así que me doy la vuelta y digo «shhh» una sola vez. Bueno, cuatro.", "I'm a very calm person, so I turn around and say “shhh” just once. All right, four times."],
    [
      "«Perdone, señorita», dice él, y baja la voz. Baja muy poco. «Ahora él le da una carta», dice.",
      "“I'm sorry, miss,” he says, and he lowers his voice. He doesn't lower it much. “Now he's giving her a letter,” he says.",
    ],
    [
      "La película es de dos abogados en una cocina. Llevan cuarenta minutos hablando de una casa. Ya me comí el postre de toda la semana.",
      "The movie is about two lawyers in a kitchen. They've been talking about a house for forty minutes. I've already eaten a week's worth of candy.",
    ],
    ["«Ella sale sin abrigo», dice el hombre. «Es de noche, y hay luna.»", "“She goes out without a coat,” says the man. “It's night, and there's a moon.”"],
    [
      "¡No puedo más! Me doy la vuelta por quinta vez, con mi peor cara. Y entonces veo a la señora que está a su lado.",
      "I can't take it anymore! I turn around for the fifth time, with my worst face on. And then I see the lady beside him.",
    ],
    [
      "Lleva un sombrero muy elegante. Tiene los ojos cerrados y una sonrisa enorme. En las rodillas tiene un bastón blanco.",
      "She's wearing a very elegant hat. Her eyes are closed, and she has an enormous smile. Across her knees lies a white cane.",
    ],
    ["Quiero meterme debajo del asiento. Le dije «shhh» cuatro veces a los ojos de una señora.", "I want to crawl under my seat. I've said “shhh” four times to a lady's eyes."],
    ["Miro para adelante y no digo nada más. Tengo tanta vergüenza que escucho.", "I face the front and say nothing more. I'm so ashamed that I listen."],
    ["«El caballo la está esperando detrás de un árbol», dice él.", "“The horse is waiting for her behind a tree,” he says."],
    ["¿Qué caballo?", "What horse?"],
    ["Miro la pantalla. Hay dos abogados en una cocina. Uno hace café.", "I look at the screen. There are two lawyers in a kitchen. One of them is making coffee."],
    [
      "Tal vez «caballo» también quiere decir otra cosa. Mi español no es perfecto. Busco un caballo detrás del refrigerador.",
      "Maybe “horse” has another meaning in Spanish. My Spanish isn't perfect. I look for a horse behind the refrigerator.",
    ],
    ["«Ella nunca montó a caballo», dice el hombre. «Pero el caballo sabe adónde van.»", "“She's never ridden a horse before,” says the man. “But the horse knows where they're going.”"],
    [
      "«¿Y los tres hermanos?», pregunta la señora. «Vienen detrás, con luces. El menor está enamorado de ella.»",
      "“What about the three brothers?” asks the lady. “They're coming after her, with lights. The youngest one is in love with her.”",
    ],
    ["En la pantalla, un abogado abre el refrigerador. Lo piensa. Lo cierra.", "On the screen, a lawyer opens the refrigerator. He thinks about it. He closes it."],
    ["Entonces cierro los ojos. Solo para probar.", "So I close my eyes. Just to try it."],
    [
      "¡Qué película tan buena! Hay viento, hay mar, y el caballo corre por la playa más rápido que la luna.",
      "What a good movie! There's wind, there's the sea, and the horse is running along the beach, faster than the moon.",
    ],
    [
      "«¿Y qué dice la carta?», pregunta la señora. «Todavía no la abre.» «¿Por qué no?» «Porque está lloviendo, mi amor.»",
      "“And what does the letter say?” asks the lady. “She hasn't opened it yet.” “Why not?” “Because it's raining, my love.”",
    ],
    ["Abro un ojo. El chico de mi izquierda tiene los ojos cerrados. Su novia también.", "I open one eye. The guy on my left has his eyes closed. So does his girlfriend."],
    ["Toda mi fila está igual. Somos nueve personas que pagaron por una película, y nadie la mira.", "My whole row is the same. We're nine people who have paid for a movie, and nobody's watching it."],
    ["En la pantalla, un abogado empieza a gritar. «¡Shhh!», le dice mi fila.", "On the screen, a lawyer starts to shout. “Shhh!” says my row."],
    ["«Llegan al río», dice el hombre. «El puente está roto. Los hermanos ya están muy cerca.»", "“They get to the river,” says the man. “The bridge is broken. The brothers are very close now.”"],
    ["Nueve personas dejan de respirar.", "Nine people stop breathing."],
    [
      "«El caballo mira el agua», dice. «Mira a la mujer. Y entonces...» El hombre tose. Busca un dulce en su bolsa.",
      "“The horse looks at the water,” he says. “He looks at the woman. And then...” The man coughs. He looks for a candy in his bag.",
    ],
    ["El dulce tiene mucho papel. Él lo abre despacio, para no hacer ruido. Tarda un año.", "The candy has a lot of paper around it. He opens it slowly, so as not to make any noise. It takes a year."],
    ["«¿Y el caballo?», grito yo.", "“What about the horse?” I shout."],
    ["Detrás de mí hay un silencio. «El caballo salta, señorita», dice él.", "There's a silence behind me. “The horse jumps, miss,” he says."],
    ["¡Salta! El chico de mi izquierda me toma la mano. Su novia me toma la otra.", "He jumps! The guy on my left takes my hand. His girlfriend takes the other one."],
    ["El hermano menor salta también, pero no sabe nadar. La mujer tiene que elegir: la carta o él.", "The youngest brother jumps, too, but he can't swim. The woman has to choose: the letter or him."],
    ["La carta se va por el río. Nunca vamos a saber qué decía, y estamos todos llorando.", "The letter floats away down the river. We'll never know what it said, and we're all in tears."],
    ["Se prenden las luces. Mi fila aplaude de pie. Los de adelante nos miran como a unos locos.", "The lights come on. My row gives it a standing ovation. The people in front look at us as if we were crazy."],
    ["El hombre va a buscar los abrigos. Entonces siento una mano en el hombro.", "The man goes to get the coats. Then I feel a hand on my shoulder."],
    ["«Usted es la señorita del shhh», dice la señora. Me pongo roja. Ella no lo ve, pero creo que lo sabe.", "“You're the shhh young lady,” says the lady. I turn red. She can't see it, but I think she knows."],
    ["«Perdóneme», le digo. «No, no. Dígame una cosa, antes de que vuelva mi esposo.»", "“Please forgive me,” I say. “No, no. Tell me something, before my husband comes back.”"],
    ["Se acerca a mi oreja. «La película era muy mala, ¿verdad?»", "She leans close to my ear. “The movie was very bad, wasn't it?”"],
    ["«Horrible», le digo. «¿Y usted cómo lo sabe?»", "“Awful,” I say. “But how do you know?”"],
    ["Ella se arregla el sombrero. «Porque salió el caballo.»", "She straightens her hat. “Because the horse was in it.”"],
  ],
});

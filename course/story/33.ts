import { story } from "../forms.ts";

export default story({
  title: ["El último minuto", "The Last Minute"],
  picture: "diego~afraid dentist~happy+soccer-ball | stadium",
  lines: [
    [
      "Falta un minuto, y el hombre que va a patear la pelota es mi dentista. Mañana a las nueve tengo cita con él.",
      "There's one minute left, and the man who's about to kick the ball is my dentist. Tomorrow at nine I have an appointment with him.",
    ],
    ["Yo soy el portero. Detrás de mí solo está el arco, y delante solo está él.", "I'm the goalkeeper. Behind me there's only the goal, and in front of me there's only him."],
    [
      "Vamos ganando uno a cero. Eso no nos pasó nunca. Mi equipo siempre pierde, y la gente ya está acostumbrada.",
      "We're ahead, one to nothing. That's never happened to us before. My team always loses, and people are used to it.",
    ],
    [
      "Si paro esta pelota, tres mil personas van a llorar de alegría. Si la paro, mañana estoy en su silla, con la boca abierta.",
      "If I stop this ball, three thousand people will weep for joy. If I stop it, tomorrow I'll be in his chair, with my mouth open.",
    ],
    [
      "Me tiene que sacar una muela. Arriba, a la izquierda. Llevo un mes sin dormir por esa muela, y dos por la cita.",
      "He has to pull one of my teeth. Top left. I haven't slept for a month because of that tooth, and for two because of the appointment.",
    ],
    ["El doctor Salas pone la pelota en el punto blanco y me sonríe. Tiene unos dientes perfectos.", "Dr. Salas puts the ball on the white spot and smiles at me. His teeth are perfect."],
    [
      "Pienso rápido. Si me tiro a la derecha... No. Él sabe que siempre voy a la derecha. En su silla también lo hago.",
      "I think fast. If I dive to the right... No. He knows I always go right. I do it in his chair, too.",
    ],
    [
      "Entonces, a la izquierda. Pero a la izquierda está la muela. Si caigo sobre esa muela, me oyen en la capital.",
      "Then to the left. But the tooth is on the left. If I land on that tooth, they'll hear me in the capital.",
    ],
    ["Y él también sabe eso. Tiene la radiografía.", "And he knows that, too. He has the X-ray."],
    [
      "Me acerco a él. No sé si está permitido. «Buenas tardes, doctor.» «Buenas tardes, Diego. ¿Cómo está esa muela?»",
      "I walk up to him. I don't know if that's allowed. “Good afternoon, Doctor.” “Good afternoon, Diego. How's that tooth?”",
    ],
    [
      "«Igual. Oiga, lo de mañana, ¿me va a doler?» Él mira la pelota. Me mira a mí. «Depende», dice.",
      "“The same. Listen, about tomorrow, is it going to hurt?” He looks at the ball. He looks at me. “That depends,” he says.",
    ],
    ["«¿Depende de qué?» «De la anestesia. A veces hay, y a veces no.»", "“Depends on what?” “On the anesthetic. Sometimes there is some, and sometimes there isn't.”"],
    ["«¡Señores!», grita el árbitro. «¿Esto es un partido o un consultorio?»", "“Gentlemen!” shouts the referee. “Is this a game or a dentist's office?”"],
    ["Vuelvo a mi lugar. Ahora el arco es mucho más grande que antes.", "I go back to my place. The goal is much bigger now than it was before."],
    [
      "Miro a la gente. Mi tía reza. Inés cerró el café, y eso no lo hizo ni cuando se quemó la máquina.",
      "I look at the crowd. My aunt is praying. Inés has closed the coffee shop, and she didn't do that even when the machine caught fire.",
    ],
    ["Detrás del arco, un niño tiene un cartel: DIEGO, HOY LLEGA A TIEMPO.", "Behind the goal a little boy is holding up a sign: DIEGO, BE ON TIME TODAY."],
    ["No es justo. Yo solo quiero dormir bien y tener amigos.", "It isn't fair. All I want is to sleep well and have some friends."],
    ["Y entonces tengo la idea más inteligente de mi vida: no me muevo.", "And then I have the smartest idea of my life: I won't move."],
    ["Nadie patea al medio. Él patea a un lado, la pelota entra, y yo digo: «¡Qué mala suerte!»", "Nobody kicks it down the middle. He'll kick it to one side, the ball will go in, and I'll say, “What bad luck!”"],
    ["La gente me perdona. El doctor me pone anestesia. Todos contentos.", "People will forgive me. The doctor will give me the anesthetic. Everybody's happy."],
    ["El árbitro levanta el silbato. El doctor Salas da tres pasos atrás.", "The referee raises his whistle. Dr. Salas takes three steps back."],
    ["Tres mil personas se callan. Oigo un pájaro. Oigo mi muela.", "Three thousand people go quiet. I can hear a bird. I can hear my tooth."],
    [
      "Suena el silbato. El doctor corre. Yo estoy en el medio, tranquilo como un árbol, y abro la boca para decir: «¡Qué mala...!»",
      "The whistle blows. The doctor runs. I'm standing in the middle, calm as a tree, and I open my mouth to say, “What bad...!”",
    ],
    ["Veo el cielo. Es muy azul. Tiene pequeñas estrellas, y eso es raro a las cinco de la tarde.", "I see the sky. It's very blue. It has little stars in it, which is odd at five in the afternoon."],
    ["Estoy acostado en el piso. Alguien me besa el zapato. Alguien llora sobre mi camisa.", "I'm lying on the ground. Somebody is kissing my shoe. Somebody is crying on my shirt."],
    ["«¡La paró!», gritan. «¡La paró con la cara! ¡Ganamos! ¡GANAMOS!»", "“He stopped it!” they shout. “He stopped it with his face! We won! WE WON!”"],
    ["Quiero decirles que fue sin querer, pero no siento la boca.", "I want to tell them I didn't mean to, but I can't feel my mouth."],
    ["Después se apartan todos, porque llega el doctor. Se pone de rodillas a mi lado. Ya no sonríe.", "Then they all step aside, because the doctor is coming. He kneels down beside me. He isn't smiling anymore."],
    ["Ahora sí, pienso. Ni siquiera espera hasta mañana.", "This is it, I think. He isn't even going to wait until tomorrow."],
    ["«Abra la boca, Diego.» La abro. En esa posición no se puede discutir.", "“Open your mouth, Diego.” I open it. In that position you can't argue."],
    [
      "Él mira arriba. Mira a la izquierda. Y luego mira el pasto, y busca algo con los dedos.",
      "He looks at the top. He looks at the left. And then he looks at the grass, and feels around for something with his fingers.",
    ],
    ["Cuando abre la mano, ahí está mi muela.", "When he opens his hand, there's my tooth."],
    [
      "«Once años juego al fútbol», dice, «y nunca le di a nada.» La limpia en su camisa, y me la da.",
      "“I've been playing soccer for eleven years,” he says, “and I've never hit a thing.” He wipes it on his shirt and gives it to me.",
    ],
    ["«¿Era esa?», pregunto. Me mira con un poco de orgullo.", "“Was that the one?” I ask. He looks at me with a certain pride."],
    ["«Esa era. ¿Ve, Diego? Y sin anestesia.»", "“That was the one. You see, Diego? And no anesthetic.”"],
  ],
});

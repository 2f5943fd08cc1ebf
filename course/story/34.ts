import { story } from "../forms.ts";

export default story({
  title: ["Una excusa, un helado", "One Excuse, One Ice Cream"],
  picture: "sofia:write+ice-cream | bedroom",
  lines: [
    [
      "Escribo excusas. Una excusa cuesta un helado, y en nuestro refrigerador ya no hay espacio para las verduras.",
      "I write excuses. One excuse costs one ice cream, and there's no room left in our freezer for the vegetables.",
    ],
    [
      "La primera fue para mí: «Sofía no puede correr hoy. Tiene fiebre. Su mamá». La letra de mi mamá es muy fácil.",
      "The first one was for me: “Sofía can't run today. She has a fever. Her mother.” My mom's handwriting is very easy.",
    ],
    ["Tengo nueve años y nunca digo mentiras. Las escribo, y eso es otra cosa.", "I'm nine, and I never tell lies. I write them, and that's different."],
    [
      "El lunes, mi amigo Leo no sabe nada para el examen. Le escribo una fiebre. El martes vienen cuatro niños más.",
      "On Monday my friend Leo doesn't know a thing for the test. I write him a fever. On Tuesday four more kids come.",
    ],
    ["El miércoles, toda la clase tiene fiebre, y la maestra llama a una doctora. Así aprendo mi trabajo.", "On Wednesday the whole class has a fever, and the teacher calls a doctor. That's how I learn my trade."],
    [
      "Ahora tengo una lista. Dolor de muelas: un helado. Una abuela enferma: dos. El perro se comió la tarea: gratis, porque nadie lo cree.",
      "Now I have a list. Toothache: one ice cream. A sick grandmother: two. The dog ate my homework: free, because nobody believes it.",
    ],
    ["El jueves por la noche, mi papá entra en mi cuarto y cierra la puerta. Se acabó, pienso.", "On Thursday night my dad comes into my room and closes the door. It's all over, I think."],
    [
      "«Sofía, ¿es verdad que escribes excusas?» Miro el piso. «Un poco.» Él baja la voz. «¿Y para adultos?»",
      "“Sofía, is it true that you write excuses?” I look at the floor. “A little.” He lowers his voice. “And for adults?”",
    ],
    ["Los domingos comemos en casa de mi abuela Carmen. Todos, siempre, desde antes de los dinosaurios.", "On Sundays we have lunch at my Grandma Carmen's. All of us, always, since before the dinosaurs."],
    ["Primero hay sopa. Después hay más sopa. Nos sentamos a la una, y a las seis todavía estamos sentados.", "First there's soup. Then there's more soup. We sit down at one, and at six we're still sitting there."],
    ["«Solo este domingo», dice papá. «Hay un concierto en el parque.» Los adultos pagan doble. Son las reglas.", "“Just this Sunday,” says Dad. “There's a concert in the park.” Adults pay double. Those are the rules."],
    [
      "«Querida doña Carmen», escribo: «Luis no puede hablar ni comer sopa. Es la garganta.» Papá me da un beso y se va muy contento.",
      "“Dear Doña Carmen,” I write, “Luis can't talk or eat soup. It's his throat.” Dad gives me a kiss and goes off very happy.",
    ],
    [
      "Diez minutos después entra mi mamá. También cierra la puerta. «Tu papá no puede saber nada de esto», dice.",
      "Ten minutes later my mom comes in. She closes the door, too. “Your dad mustn't know anything about this,” she says.",
    ],
    [
      "«Querida mamá: Ana tiene una reunión.» «¿Un domingo?», pregunto. Ella lo piensa. «Pon que es muy importante.»",
      "“Dear Mom, Ana has a meeting.” “On a Sunday?” I ask. She thinks about it. “Say it's a very important one.”",
    ],
    ["El viernes llama mi tía Lucía. «Pon que una vaca va a tener un bebé.» «¿Qué vaca?» «La que tú quieras.»", "On Friday my Aunt Lucía calls. “Say that a cow is having a baby.” “What cow?” “Any cow you like.”"],
    [
      "Mi tío Pablo se cae de la bicicleta. Esa excusa es casi verdad, porque se cae todas las semanas. Le hago un descuento.",
      "My Uncle Pablo falls off his bicycle. That excuse is almost true, because he falls off every week. I give him a discount.",
    ],
    ["Y el sábado suena el teléfono otra vez. «Habla bajito», dice una voz. «Soy el abuelo.»", "And on Saturday the phone rings again. “Keep your voice down,” says a voice. “It's Grandpa.”"],
    ["«¡Abuelo, pero tú vives allí!» «Por eso es urgente. Escribe que estoy dormido.»", "“But Grandpa, you live there!” “That's why it's urgent. Write that I'm asleep.”"],
    ["«¿Y dónde vas a estar de verdad?» «Dormido», dice él.", "“And where are you really going to be?” “Asleep,” he says."],
    ["El sábado por la tarde meto cinco cartas debajo de la puerta de mi abuela. Me voy corriendo.", "On Saturday afternoon I push five letters under my grandma's door. I run away."],
    [
      "Tengo dieciséis helados. Le doy uno a mi hermanito, que siempre pregunta cuánto gano. El mío no me sabe a nada.",
      "I have sixteen ice creams. I give one to my little brother, who's always asking how much I make. Mine doesn't taste of anything.",
    ],
    [
      "Por la noche no puedo dormir. Veo una mesa larga, con ocho platos, y a mi abuela sola, con la olla en las manos.",
      "That night I can't sleep. I see a long table with eight plates, and my grandma all alone, with the pot in her hands.",
    ],
    ["Mira la puerta. Mira el reloj. Llora en la sopa, y la sopa ya tiene sal.", "She looks at the door. She looks at the clock. She cries into the soup, and the soup already has salt in it."],
    ["El domingo me levanto temprano. Me pongo el vestido que no me gusta, el que ella me hizo.", "On Sunday I get up early. I put on the dress I don't like, the one she made me."],
    ["Saco del refrigerador el mejor helado, el de chocolate con nueces, y salgo sin hacer ruido.", "I take the best ice cream out of the freezer, the chocolate one with nuts, and I leave without making a sound."],
    ["Me voy a tomar toda la sopa, pienso. Los ocho platos. Hasta las seis. Hasta las siete.", "I'm going to eat all the soup, I think. All eight plates. Until six o'clock. Until seven."],
    ["Corro, porque hace calor y el helado no espera. Llego a la una en punto.", "I run, because it's hot, and ice cream doesn't wait. I get there at one on the dot."],
    ["Toco a la puerta. Mi abuela siempre abre antes del segundo golpe.", "I knock at the door. My grandma always opens before the second knock."],
    ["Toco tres veces. Toco diez veces. El helado me corre por el brazo.", "I knock three times. I knock ten times. The ice cream is running down my arm."],
    ["Miro por la ventana de la cocina. No hay platos. No hay olla. No huele a nada.", "I look through the kitchen window. There are no plates. There's no pot. There's no smell at all."],
    ["Eso no pasó nunca, ni siquiera en Navidad. El corazón se me va a los zapatos.", "That has never happened, not even at Christmas. My heart sinks into my shoes."],
    ["Leyó las cartas. Las cinco. Y ahora no está, y la culpa es mía.", "She's read the letters. All five. And now she's gone, and it's my fault."],
    ["Entonces veo un papel en la puerta, un poco más abajo de mi nariz.", "Then I see a piece of paper on the door, a little lower than my nose."],
    ["«Querida familia: Hoy no hay sopa. La abuela está muy enferma.»", "“Dear family: There's no soup today. Grandma is very sick.”"],
    ["¡Pobre! Leo lo demás con una mano en la boca. «Está en la playa.»", "Poor thing! I read the rest with my hand over my mouth. “She's at the beach.”"],
    ["Lo leo otra vez. Está escrito con lápiz verde. Al final, en lugar del nombre, hay un dinosaurio.", "I read it again. It's written in green pencil. At the end, instead of a name, there's a dinosaur."],
    ["Ya sé quién fue. Mi hermano cobra la mitad.", "I know who did it. My brother charges half."],
  ],
});

import { story } from "../forms.ts";

export default story({
  title: ["Le duele al oso", "The Bear Is in Pain"],
  picture: "valeria:examine teddy-bear man.old~sad | hospital",
  lines: [
    [
      "El oso tiene fiebre. Eso dice la niña, y yo soy doctora de niños, así que le pongo el termómetro al oso.",
      "The bear has a fever. That's what the little girl says, and I'm a children's doctor, so I take the bear's temperature.",
    ],
    [
      "«Y le duele una oreja», dice ella. Le pongo una curita azul. «Jugo, cama y un cuento», le digo al oso. Ese fue mi error.",
      "“And one of his ears hurts,” she says. I put a blue bandage on it. “Juice, bed, and a story,” I tell the bear. That was my mistake.",
    ],
    ["Al día siguiente, en mi sala de espera hay once osos, un conejo y un dinosaurio sin cabeza.", "The next day, in my waiting room, there are eleven bears, a rabbit, and a dinosaur with no head."],
    ["Empiezo por el dinosaurio. A mí me gusta este trabajo, porque los niños dicen la verdad.", "I start with the dinosaur. I like this job, because children tell the truth."],
    ["Los adultos mienten. Dicen que comen verduras, que duermen ocho horas y que no les duele nada.", "Adults lie. They say they eat vegetables, they sleep eight hours, and nothing hurts."],
    [
      "A las siete de la noche ya tengo puesto el abrigo. Solo queda un paciente en la sala, y no es un niño.",
      "At seven in the evening I already have my coat on. There's only one patient left in the waiting room, and he isn't a child.",
    ],
    ["Es un hombre enorme, de unos sesenta años, con manos de camionero. Debajo del brazo tiene un oso.", "He's an enormous man of about sixty, with a truck driver's hands. Under his arm he has a bear."],
    ["«¿Es de su nieta?», le pregunto. «No, no», dice muy rápido. «Es mío.»", "“Is that your granddaughter's?” I ask him. “No, no,” he says very quickly. “He's mine.”"],
    ["Me quito el abrigo y cierro la puerta. «¿Y qué tiene su oso?»", "I take off my coat and close the door. “And what's wrong with your bear?”"],
    ["«Le duele aquí», dice, y pone un dedo muy gordo en el pecho del oso. «Cuando sube la escalera.»", "“It hurts him here,” he says, and he puts a very thick finger on the bear's chest. “When he climbs the stairs.”"],
    ["Yo no sonrío. «¿Desde cuándo?» «Desde Navidad. Es que a mi oso no le gustan los doctores.»", "I don't smile. “Since when?” “Since Christmas. My bear doesn't like doctors, you see.”"],
    ["«¿El oso fuma?», le pregunto. El hombre mira el piso. «Ya no», dice. «Bueno, el domingo.»", "“Does the bear smoke?” I ask him. The man looks at the floor. “Not anymore,” he says. “Well, on Sunday.”"],
    ["Escucho el pecho del oso por un buen rato. El hombre espera sin respirar.", "I listen to the bear's chest for a good while. The man waits without breathing."],
    [
      "«¿Y?», pregunta. «No estoy segura», le digo. «Necesito otro corazón, para comparar. ¿Me presta el suyo?»",
      "“Well?” he asks. “I'm not sure,” I say. “I need another heart to compare it with. Could I borrow yours?”",
    ],
    ["Él mira la puerta. Mira al oso. Después se abre la camisa, muy despacio, botón por botón.", "He looks at the door. He looks at the bear. Then he opens his shirt, very slowly, button by button."],
    ["Su corazón corre, se para y corre otra vez, como un niño que baja solo por una escalera oscura.", "His heart runs, stops, and runs again, like a child going down a dark staircase alone."],
    ["Yo no cambio de cara. Eso también se aprende.", "My face doesn't change. That's something you learn, too."],
    ["«¿Es grave?», pregunta. «Digo, lo del oso.»", "“Is it serious?” he asks. “The bear's problem, I mean.”"],
    ["«El oso tiene que ir al hospital», le digo. «Ahora mismo.»", "“The bear has to go to the hospital,” I tell him. “Right now.”"],
    ["«Ahora no puede. Mañana lleva un camión a la capital.» «Este oso no va a manejar ningún camión.»", "“He can't go now. Tomorrow he's driving a truck to the capital.” “This bear isn't going to drive any truck.”"],
    ["El hombre no dice nada por un minuto. «¿Y si le da miedo?», pregunta por fin.", "The man says nothing for a minute. “What if he's scared?” he asks at last."],
    ["«A todos los osos les da miedo», le digo. «Por eso no puede ir solo. ¿Quién va con él?»", "“All bears are scared,” I tell him. “That's why he can't go alone. Who's going with him?”"],
    ["Afuera ya se oye la ambulancia. Él se pone de pie. «Yo», dice. «Yo voy con él.»", "You can already hear the ambulance outside. He stands up. “I am,” he says. “I'm going with him.”"],
    ["Abraza al oso, y entonces la veo, en la oreja izquierda: una curita azul.", "He hugs the bear, and then I see it, on the left ear: a blue bandage."],
    ["«A este oso ya lo conozco», le digo. El hombre se pone rojo. «Es de mi nieta.»", "“I've met this bear before,” I say. The man turns red. “He's my granddaughter's.”"],
    ["«El lunes vino ella primero, para ver cómo era usted.» «¿Y qué le dijo de mí?»", "“She came first, on Monday, to see what you were like.” “And what did she tell you about me?”"],
    ["«Que usted les cree a los osos.»", "“That you believe bears.”"],
  ],
});

import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  intro: [
    "[Lo] and [la] stand for him, her, it and the formal you. [Los] and [las] stand for them and the plural you.",
    "They stand for a direct object. The next lesson shows the forms for an indirect one.",
    'Here is a test. Ask about the object. If the question needs the word to, the object is indirect: "Who did you give it to?" If not, it is direct: "What did you give?" [Escuchar] breaks the rule: [Lo escucho], I listen to him. So do [decir] and [preguntar]: [Le digo], I tell him, [Le pregunto], I ask him.',
    "The pronoun matches the word it stands for: [el libro] becomes [lo], [la llave] becomes [la]. It stands before the verb, too: [Lo leo], I read it, not [Leo lo].",
  ],
  sections: [
    {
      title: ["Lo / La", "Him / Her / It"],
      examples: [
        ["Leí *el libro*. *Lo* leí en un día.", "I read *the book*. I read *it* in one day.", "luis:read"],
        ["Perdimos *el tren*. *Lo* perdimos por un minuto.", "We missed *the* *train*. We missed *it* by one minute.", "luis:run ana:run train:leave | station"],
        ["Conozco a *tu hermana*. *La* conozco del gimnasio.", "I know *your sister*. I know *her* from the gym.", "woman:weights man:wave | gym"],
        ["Extraño a *mi hermano*. *Lo* extraño más cuando me toca cocinar.", "I miss *my brother*. I miss *him* most when it's my turn to cook.", "emma:cook>man | kitchen"],
        ["Pablo toca *la guitarra*. *La* toca hasta las dos de la mañana.", "Pablo plays *the guitar*. He plays *it* until two in the morning.", "pablo:guitar clock:2 | bedroom night"],
      ],
      borrowedHint: { lo: "masculine", la: "feminine" },
      borrows: [
        { sentence: ["convo/47/18", "lo", "him"], hint: "" },
        { sentence: ["convo/27/4", "la", "you"], hint: "" },
        { sentence: ["convo/16/6", "lo", "him"], hint: "" },
        { sentence: ["convo/27/6", "lo", "it"], standsFor: "el taxi" },
        { sentence: ["convo/5/5", "la", "it"], standsFor: "la habitación" },
        { sentence: ["block/18/3", "lo", "it"], standsFor: "el juguete" },
        { sentence: ["convo/6/2", "la", "it"], standsFor: "la reservación" },
        { sentence: ["convo/25/3", "lo", "it"], standsFor: "el carro" },
        { sentence: ["convo/19/4", "la", "it"], standsFor: "la cuenta" },
        ["verb/91/5", "lo", "it"],
        ["convo/25/22", "-lo", "it"],
        { sentence: ["convo/52/13", "lo", "it"], standsFor: "el fuego" },
        ["convo/48/7", "-lo", "it"],
      ],
    },
    {
      title: ["Los / Las", "Them"],
      examples: [
        ["Estoy lavando *los platos*. Siempre *los* lavo yo.", "I'm washing *the dishes*. I'm always the one who washes *them*.", "emma:wash+plate | kitchen"],
        [
          "Escondí *los regalos*. *Los* escondí debajo de la cama.",
          "I hid *the presents*. I hid *them* under the bed.",
          "gift under bed",
          { exercise: { foreign: "Escondí _los regalos_. *Los* escondí debajo de la cama." } },
        ],
        ["Llevo a *los niños* a la escuela. *Los* llevo en bicicleta.", "I take *the children* to school. I take *them* by bike.", "ana:ride+bicycle mateo:ride+bicycle school"],
        ["Encontré *las llaves*. *Las* encontré en el refrigerador.", "I found *the keys*. I found *them* in the refrigerator.", "key in fridge"],
        ["Quiero *estos zapatos*. *Los* quiero en azul.", "I want *these shoes*. I want *them* in blue.", "emma:point 2 shoe.blue | shoe-shop"],
      ],
      borrowedHint: { los: "masculine", las: "feminine" },
      borrows: [
        { sentence: ["convo/21/9", "las", "them"], fits: ["me las"], standsFor: "las pastillas" },
        { sentence: ["convo/67/9", "los", "them"], standsFor: "los paraguas" },
        { sentence: ["verb/25/4", "los", "them"], hint: "" },
        { sentence: ["convo/70/5", "los", "them"], standsFor: "los niños" },
        { sentence: ["convo/44/2", "-las", "them"], standsFor: "las manos" },
      ],
    },
  ],
});

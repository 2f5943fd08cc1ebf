import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Cuando", "When"],
      narration: "[Cuando] means when. It joins two parts of a sentence.",
      examples: [
        ["Llámame *cuando* llegues a casa.", "Call me *when* you get home.", "emma:phone | home"],
        ["¿Dónde vivías *cuando* eras niña?", "Where did you live *when* you were little?", "sofia:ask carmen>girl", { voice: "woman", exercise: { english: "Where did you live *when* you were a girl?" } }],
        ["*Cuando* tengo hambre, me pongo de mal humor.", "*When* I'm hungry, I get grumpy.", "emma:angry>hamburger"],
        ["Los niños ya dormían *cuando* llegamos.", "The children were already asleep *when* we got home.", "mateo:sleep luis:enter | bedroom night"],
        ["Mi abuelo se ríe *cuando* cuenta sus propios chistes.", "My grandpa laughs *when* he tells his own jokes.", "ramon:laugh sofia:bored"],
      ],
    },
    {
      title: ["Que", "That"],
      narration: "[Que] means that. In English you can often leave it out, but never in Spanish.",
      examples: [
        ["Creo *que* va a llover.", "I think (*that*) it's going to rain.", "luis:think>rain | street cloudy"],
        ["Mamá dice *que* la cena está lista.", "Mom says (*that*) dinner is ready.", "ana:shout!soup sofia:run | home"],
        ["Espero *que* te mejores pronto.", "I hope (*that*) you get better soon.", "luis:give+flowers pablo:sick | bedroom"],
        ["¿Sabías *que* los pulpos tienen tres corazones?", "Did you know (*that*) octopuses have three hearts?", "octopus 3 heart"],
        ["El libro *que* me prestaste es buenísimo.", "The book (*that*) you lent me is really good.", "luis:give+book emma:love", { voice: "woman" }],
      ],
    },
    {
      title: ["Qué", "What"],
      narration: "With an accent, [qué] means what. Use it when something surprises or delights you: [¡Qué casa!]",
      skipTitle: true,
      examples: [
        ["¡*Qué* casa tan bonita!", "*What* a beautiful house!", "emma:surprise house-with-garden"],
        ["¡*Qué* sorpresa verte aquí!", "*What* a surprise to see you here!", "luis:surprise valeria:surprise | airport"],
      ],
    },
  ],
});

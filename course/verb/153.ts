import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El guardia _teme_ *que* algún día *yo rompa* una estatua.", "The guard is _afraid_ *that I'll break* a statue someday.", "police:worry mateo:push+moai | museum"],
    ["Me _molesta_ *que te preocupes* tanto.", "It _bothers_ me *that you worry* so much. (informal)", "ana:angry luis:worry | museum"],
    ["Me _alegra_ *que la abuela visite* el museo con nosotros.", "I'm _glad_ *that Grandma is visiting* the museum with us.", "carmen:look framed-picture luis:happy | museum"],
    ["Al guardia le _preocupa_ *que fumemos* cerca de los cuadros.", "It _worries_ the guard *that we smoke* near the paintings.", "police:worry framed-picture man:smoke | museum", { voice: "man" }],
    ["Me _encanta_ *que ustedes* me *incluyan* en el cuadro.", "I _love_ *that you're including* me in the painting.", "artist:paint framed-picture carmen:happy | museum", { voice: "woman" }],
    [
      "Me _sorprende_ *que los críticos juzguen* las otras obras sin mirarlas.",
      "It _surprises_ me *that the critics judge* the other works without looking at them.",
      "man:refuse woman:refuse framed-picture framed-picture | museum",
    ],
  ],
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *jugar* al fútbol con mis abuelas?", "Do you want *to play* soccer with my grandmas?", "grandma:kick mateo:ask grandma:run | park"],
    ["*Las abuelas juegan* cuando hace sol.", "*The grandmas play* when it's sunny.", "carmen:kick grandma:run | park sunny"],
    ["Ayer *jugamos* contra nuestras abuelas y perdimos.", "Yesterday *we played* against our grandmas and lost.", "pablo:sad luis:sad carmen:win | park yesterday"],
    ["¿*Tú jugabas* o mirabas las nubes?", "*Were you playing* or looking at the clouds?", "luis:angry goal-net pablo:look | park cloudy"],
    ["Mañana *jugaré* con los otros zapatos.", "Tomorrow *I'll play* in my other shoes.", "pablo+running-shoe soccer-ball | park tomorrow"],
    ["*Carmen jugaría* hasta la noche, pero los jóvenes están cansados.", "*Carmen would play* until dark, but the young people are tired.", "carmen:kick pablo:tired luis:tired | park evening"],
  ],
  puzzle: "mateo:kick sofia:run dog:run | park sunny",
});

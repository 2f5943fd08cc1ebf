import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El próximo verano *iremos* a la montaña.", "Next summer *we'll go* to the mountains.", "ana+backpack luis+backpack | mountains future"],
    ["*Mi hija irá* a la universidad el próximo año.", "*My daughter will go* to college next year.", "woman:proud girl+backpack school", { voice: "woman" }],
    ["No te levantes. *Yo iré* a la puerta cuando termine mi café.", "Don't get up. *I'll go* to the door when I finish my coffee.", "luis:drink+coffee ana:sit closed-door", { voice: "man" }],
    ["¿*Irías* a la Luna si fuera gratis?", "*Would you go* to the Moon if it were free? (informal)", "mateo:ask>rocket ramon:laugh"],
    ["*Yo iría* contigo si no tuviera tanto trabajo.", "*I would go* with you if I didn't have so much work.", "woman:work>beach man+suitcase | office"],
    ["*Nosotras iríamos* a pie si no lloviera.", "*We would go* on foot if it weren't raining.", "ana:wait lucia:wait bus | street rain", { voice: "woman" }],
  ],
  more: [
    ["Si terminas la tarea, *irás* al parque.", "If you finish your homework, *you'll go* to the park. (informal)", "ana:point mateo:write>park"],
    ["*Mis abuelos irán* en avión por primera vez.", "*My grandparents will go* by plane for the first time.", "grandpa:afraid grandma:happy | airport"],
    ["Con esa tos, *yo iría* al médico.", "With that cough, *I would go* to the doctor.", "woman>doctor man:sneeze"],
    ["*Ella iría* a la fiesta, pero está enferma.", "*She would go* to the party, but she's sick.", "woman~sick in bed | bedroom night"],
  ],
  puzzle: "mateo:fly rocket | space",
});

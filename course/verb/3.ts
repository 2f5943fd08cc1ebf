import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mañana a esta hora *estarás* en el avión.", "At this time tomorrow *you'll be* on the plane. (informal)", "emma:sit | plane tomorrow"],
    ["*La cena estará* lista a las ocho.", "*Dinner will be* ready at eight.", "carmen:cook clock:8 | kitchen"],
    ["No llores, mamá. En diciembre *estaremos* aquí otra vez.", "Don't cry, Mom. *We'll be* here again in December.", "month:december carmen:cry ana:hug", { voice: "woman" }],
    ["Sin ti, *yo estaría* perdida en esta ciudad.", "Without you, *I would be* lost in this city.", "emma~sad+map diego:point | street", { voice: "woman" }],
    ["*Tu abuela estaría* muy orgullosa de ti.", "*Your grandmother would be* very proud of you.", "grandma:applaud girl+trophy"],
    ["Con un buen mapa ya *estaríamos* en el hotel.", "With a good map *we would* already *be* at the hotel.", "ana:angry luis+map>hotel | forest"],
  ],
  more: [
    ["Con esta medicina pronto *estarás* mejor.", "With this medicine *you'll be* better soon. (informal)", "valeria:give+pill boy:sick | hospital", { voice: "woman" }],
    ["*El gerente estará* en la oficina el lunes.", "*The manager will be* in the office on Monday.", "day:monday boss:work"],
    ["Sin ese teléfono *estarías* más tranquilo.", "Without that phone *you would be* calmer. (informal)", "ana:point pablo:text | living-room", { voice: "woman" }],
    ["En la playa *estaríamos* más contentos.", "At the beach *we would be* happier.", "woman:tired>beach man:bored | office"],
  ],
  puzzle: "emma:hug tom+suitcase | airport",
});

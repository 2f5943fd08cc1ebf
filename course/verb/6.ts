import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Algún día *yo seré* piloto.", "Someday *I'll be* a pilot.", "sofia>pilot airplane"],
    ["*El examen será* el viernes a las nueve.", "*The exam will be* on Friday at nine.", "day:friday clock:9 student:write"],
    ["*Ustedes serán* los primeros en saberlo.", "*You'll be* the first to know.", "ana:whisper carmen:listen ramon:listen"],
    ["*Tú serías* un buen maestro.", "*You would be* a good teacher.", "ana:like pablo:teach mateo:listen", { voice: "woman" }],
    ["Con más paciencia, *ella sería* la jefa perfecta.", "With more patience, *she would be* the perfect boss.", "businesswoman:angry man:work | office"],
    ["*Ustedes serían* una pareja perfecta si él llegara a tiempo.", "*You would be* a perfect couple if he arrived on time.", "ana:point emma:wait diego:run", { voice: "woman" }],
  ],
  more: [
    ["*La boda será* en la playa.", "*The wedding will be* on the beach.", "bride:kiss groom | beach"],
    ["Desde hoy *ustedes serán* compañeros de cuarto.", "Starting today, *you'll be* roommates.", "woman:point man+suitcase pablo:wave | bedroom", { voice: "woman" }],
    ["Con más práctica, *serías* un gran bailarín.", "With more practice, *you would be* a great dancer. (informal)", "woman:laugh pablo:dance | party"],
    ["En mi equipo, *ustedes serían* los mejores.", "On my team, *you would be* the best.", "man:applaud girl:kick boy:run | park"],
  ],
  puzzle: "bride:kiss groom | church",
});

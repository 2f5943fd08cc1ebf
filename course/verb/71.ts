import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["A los niños les va a *encantar* el zoológico.", "The children are going *to love* the zoo.", "sofia:happy mateo:happy elephant | zoo"],
    ["A mi perro *le encanta* viajar en carro.", "*My dog loves* riding in the car.", "dog in car"],
    ["A mis papás *les encantó* tu regalo.", "*My parents loved* your gift.", "carmen:happy ramon:happy gift"],
    ["De niña, *te encantaba* esta canción.", "As a little girl, *you used to love* this song. (informal)", "carmen:sing lucia:smile"],
    ["No conozco el mar, pero sé que *me encantará*.", "I've never seen the sea, but I know *I will love* it.", "boy>sea"],
    ["A Sofía *le encantaría* tener un caballo.", "*Sofía would love* to have a horse.", "sofia>horse | bedroom"],
  ],
  puzzle: "sofia:hug dog | garden",
});

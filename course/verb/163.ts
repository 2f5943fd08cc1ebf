import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo* te *aconsejaría* no tocar a ese perrito.", "*I would advise* you not to touch that little dog.", "mailman:stop dog.small emma:want | street", { voice: "man" }],
    ["*Tú* también *temblarías* enfrente de ese perrito.", "*You would tremble*, too, in front of that little dog.", "mailman:afraid dog.small | street"],
    ["*Ese perrito* nos *mordería* a todos.", "*That little dog would bite* us all.", "emma:run mailman:hurt dog.small:attack | street"],
    ["*Cruzaríamos* la calle, pero el perrito también.", "*We would cross* the street, but so would the little dog.", "mailman:walk emma:walk crosswalk dog.small:walk | street"],
    ["Si se perdiera el perrito, *ustedes imprimirían* carteles.", "If the little dog got lost, *you would print* posters.", "man+paper printer woman:sad | office"],
    ["Si se perdiera el perrito, *los carteros regresarían* al barrio.", "If the little dog got lost, *the mail carriers would return* to the neighborhood.", "mailman:walk mailman:walk house | street sunny"],
  ],
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El taxi no puede *parar* aquí.", "The taxi can't *stop* here.", "taxi police:stop | street"],
    ["*Todos los carros paran* por una familia de patos.", "*All the cars are stopping* for a family of ducks.", "duck 3 baby-chick automobile taxi | street"],
    ["*El policía paró* el tráfico con una mano.", "*The policeman stopped* the traffic with one hand.", "police:stop automobile | street"],
    ["Antes, *tú* no *parabas* ni en los semáforos.", "*You* never *used to stop*, not even at red lights.", "carmen:angry man:drive traffic-light"],
    ["*Los patos pararán* en medio de la calle para descansar.", "*The ducks will stop* in the middle of the street to rest.", "duck:sleep duck:sleep taxi | street"],
    ["Por unos patos tan lindos, *pararíamos* todo el tiempo.", "For ducks this cute, *we would stop* all the time.", "man:stop woman:love duck baby-chick | street"],
  ],
  puzzle: "duck 3 baby-chick police:smile | street sunny",
});

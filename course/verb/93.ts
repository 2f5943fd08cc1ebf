import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¡Corre, la película va a *empezar*!", "Run, the movie is going *to start*!", "ana:run luis:run | cinema"],
    ["Tranquilo, *tú* apenas *estás empezando*.", "Relax, *you are* just *starting*. (informal)", "luis:teach tom:guitar"],
    ["*Las clases* ya *empezaron*.", "*Classes have* already *started*.", "pablo:run teacher:teach | classroom"],
    ["*Yo empezaba* a dormirme cuando ladró el perro.", "*I was starting* to fall asleep when the dog barked.", "dog!'¡Guau!' man:lie-down | bedroom night"],
    ["*La reunión empezará* a las nueve en punto.", "*The meeting will start* at nine o'clock sharp.", "clock:9 woman:sit man:sit | meeting-room"],
    ["*Nosotros empezaríamos* a comer, pero falta Pablo.", "*We would start* eating, but Pablo isn't here yet.", "ana:sit luis:sit chair | dining-room"],
  ],
  puzzle: "sofia:run mateo:run | stadium sunny",
});

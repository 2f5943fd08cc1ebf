import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["La fiesta está tan buena que nadie quiere *irse*.", "The party is so good that nobody wants *to leave*.", "emma:dance diego:dance lucia:dance | party night"],
    ["*Mis papás se van* al trabajo a las siete.", "*My parents leave* for work at seven.", "luis:walk+bag ana:walk+briefcase clock:7 | street morning"],
    ["*Nos fuimos* porque la música estaba muy fuerte.", "*We left* because the music was too loud.", "ramon:walk carmen:angry music | street night"],
    ["¿*Usted* ya *se iba*? Acabo de hacer café.", "*Were you leaving* already? I just made coffee. (formal)", "carmen+coffee man:walk door"],
    ["*Emma se irá* mañana y ya la extrañamos.", "*Emma will leave* tomorrow and we miss her already.", "emma:wave suitcase ana:sad mateo:cry"],
    ["*Yo me iría* ahora mismo, pero no encuentro mis llaves.", "*I would leave* right now, but I can't find my keys.", "luis:search>keys | living-room"],
  ],
  puzzle: "emma:wave suitcase diego:wave | airport",
});

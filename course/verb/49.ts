import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Ya son las ocho y Mateo no quiere *vestirse*.", "It's eight already and Mateo doesn't want *to get dressed*.", "mateo:refuse clock:8 luis+shirt"],
    ["Mientras *tú te vistes*, yo hago el café.", "While *you are getting dressed*, I'll make the coffee. (informal)", "ana:dress luis+coffee"],
    ["*Me vestí* tan rápido que salí con dos zapatos diferentes.", "*I got dressed* so fast that I went out in two different shoes.", "pablo:surprise shoe.red shoe.blue"],
    ["Mientras *los actores se vestían*, el público ya aplaudía.", "While *the actors were getting dressed*, the audience was already clapping.", "man:dress boy:dress | theatre"],
    ["*Nosotros nos vestiremos* en el hotel antes de la boda.", "*We will get dressed* at the hotel before the wedding.", "luis:dress+necktie ana:dress+dress | hotel"],
    ["Por dormir cinco minutos más, *Pablo se vestiría* en el autobús.", "For five more minutes of sleep, *Pablo would get dressed* on the bus.", "pablo:dress+shirt | bus"],
  ],
  puzzle: "sofia:dress mateo:dress | bedroom",
});

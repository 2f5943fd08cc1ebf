import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No hay que *gritar* en la biblioteca.", "You shouldn't *yell* in the library.", "woman:stop man:shout | library"],
    ["*Mi vecino grita* cada vez que su equipo pierde.", "*My neighbor yells* every time his team loses.", "man:shout television soccer-ball | living-room"],
    ["*Grité* porque vi una araña en mi zapato.", "*I yelled* because I saw a spider in my shoe.", "luis:shout spider on running-shoe | bedroom", { voice: "man" }],
    ["¿*Tú gritabas* por la araña o por el gol?", "*Were you yelling* about the spider or the goal?", "ana:ask luis:shout spider goal-net | living-room"],
    ["La próxima vez no *gritaré*. Llamaré a Sofía.", "Next time *I won't yell*. I'll call Sofía.", "luis:shy sofia:proud+spider | bedroom", { voice: "man" }],
    ["*Las arañas* también *gritarían* si vieran tus pies.", "*The spiders would yell*, too, if they saw your feet.", "sofia:laugh spider foot luis:shy | bedroom"],
  ],
  puzzle: "sofia:laugh+spider luis:shout | garden",
});

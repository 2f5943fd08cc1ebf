import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Estoy respondiendo* mensajes en el autobús.", "*I'm responding* to messages on the bus.", "ana:text | bus", { voice: "woman" }],
    ["*Tú estás dibujando* al chofer con alas.", "*You're drawing* the driver with wings.", "mateo:draw>baby-angel | bus"],
    ["¡Agárrate! *El chofer está acelerando*.", "Hold on! *The driver is accelerating*.", "bus:drive | road"],
    ["*Estamos buscando* el sombrero de una señora.", "*We're looking for* a lady's hat.", "ana:search womans-hat mateo:search | bus"],
    ["¿Por qué *ustedes están aplaudiendo*?", "Why *are you applauding*?", "ana:ask man:applaud woman:applaud | bus"],
    ["Llegamos tan temprano que *mis padres están cenando* todavía.", "We're so early that *my parents are* still *having dinner*.", "carmen:dine ramon:dine ana:surprise | dining-room"],
  ],
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Niños, es hora de *acostarse*.", "Kids, it's time *to go to bed*.", "ana:point sofia:tired mateo:lie-down | bedroom night"],
    ["*Me acuesto* a las ocho, como las gallinas.", "*I go to bed* at eight, like the hens.", "ramon:lie-down clock:8 chicken | bedroom night", { voice: "man" }],
    ["¿*Te acostaste* con los zapatos puestos?", "*Did you go to bed* with your shoes on? (informal)", "ana:surprise running-shoe on pablo:sleep | bedroom morning"],
    ["Antes, *la abuela se acostaba* después de las noticias.", "*Grandma used to go to bed* after the news.", "carmen:lie-down television | bedroom night"],
    ["*Las gallinas se acostarán* después de la fiesta.", "*The hens will go to bed* after the party.", "chicken chicken chicken musical-notes | farm night"],
    ["*Nos acostaríamos*, pero la abuela tiene la música muy alta.", "*We would go to bed*, but Grandma has the music on very loud.", "carmen:dance ana:tired luis:tired | living-room night"],
  ],
  puzzle: "sofia:lie-down cat | bedroom night",
});

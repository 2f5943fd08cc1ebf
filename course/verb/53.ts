import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Niños, es hora de *acostarse*.", "Kids, it's time *to go to bed*.", "ana:point bed sofia:tired mateo:tired"],
    ["*Me acuesto* temprano porque trabajo a las seis.", "*I go to bed* early because I work at six.", "man:lie-down clock:9 | bedroom night"],
    ["¿A qué hora *te acostaste* anoche?", "What time *did you go to bed* last night? (informal)", "luis:ask>clock pablo:tired | kitchen morning"],
    ["*Mi hija* ya *se acostaba* cuando llegó la abuela.", "*My daughter was* already *going to bed* when Grandma arrived.", "carmen:wave sofia:lie-down | bedroom night"],
    ["*Las niñas se acostarán* después de la película.", "*The girls will go to bed* after the movie.", "sofia:watch-tv girl:tired>bed | living-room night"],
    ["*Nosotros nos acostaríamos*, pero los vecinos tienen fiesta.", "*We would go to bed*, but the neighbors are having a party.", "luis:tired ana:angry music | bedroom night"],
  ],
  puzzle: "sofia:lie-down cat | bedroom night",
});

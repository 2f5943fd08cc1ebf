import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Para llegar al centro, tienes que *tomar* el autobús siete.", "To get downtown, you have *to take* the number 7 bus.", "man:point tom:sit 7 | bus"],
    ["Si *tomas* el autobús equivocado, llegas a la playa.", "If *you take* the wrong bus, you end up at the beach. (informal)", "bus tom:surprise | beach"],
    ["Ayer *tomamos* el autobús equivocado.", "Yesterday *we took* the wrong bus.", "ana:surprise tom:surprise | bus yesterday"],
    ["*Emma tomaba* fotos mientras todos nadábamos.", "*Emma was taking* pictures while we all swam.", "emma:photograph tom:swim | beach"],
    ["*Mis tías tomarán* el mismo autobús, en traje de baño.", "*My aunts will take* the same bus, in their swimsuits.", "grandma+towel grandma+parasol bus | street sunny"],
    ["*Yo tomaría* el autobús de la playa todos los días.", "*I would take* the bus to the beach every day.", "tom:happy | bus sunny"],
  ],
  puzzle: "bus tom:happy emma:happy | beach sunny",
});

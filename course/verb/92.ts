import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["En esta foto nadie quiere *sonreír*.", "Nobody wants *to smile* in this photo.", "photographer:smile+camera luis:angry mateo:angry | living-room"],
    ["Cuando el fotógrafo se cae, todos *sonreímos*.", "When the photographer falls, *we* all *smile*.", "photographer:fall ana:smile luis:smile"],
    ["*Mi hermana sonrió* un segundo demasiado tarde.", "*My sister smiled* one second too late.", "photographer:shrug sofia:laugh"],
    ["De bebé, *tú sonreías* en todas las fotos.", "As a baby, *you used to smile* in every picture.", "ana:show+framed-picture baby mateo:laugh"],
    ["*Las abuelas sonreirán* cuando vean el retrato.", "*The grandmas will smile* when they see the portrait.", "carmen:smile framed-picture grandma:smile | living-room"],
    ["*Yo sonreiría*, pero tengo lechuga en los dientes.", "*I would smile*, but I have lettuce in my teeth.", "pablo~shy teeth leafy-green"],
  ],
  puzzle: "ana:hug luis sofia:hug mateo | park",
});

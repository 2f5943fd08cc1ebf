import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["En esta foto nadie quiere *sonreír*.", "Nobody wants *to smile* in this photo.", "photographer:photograph luis:angry mateo:angry sofia:angry"],
    ["Cuando el fotógrafo se cae, todos *sonreímos*.", "When the photographer falls, *we* all *smile*.", "photographer:fall ana:smile luis:smile"],
    ["*Mi hermana sonrió* un segundo demasiado tarde.", "*My sister smiled* one second too late.", "sofia:smile photographer:shrug"],
    ["De bebé, *tú sonreías* en todas las fotos.", "As a baby, *you used to smile* in every picture.", "ana:show+framed-picture mateo baby"],
    ["*Las abuelas sonreirán* cuando vean el retrato.", "*The grandmas will smile* when they see the portrait.", "carmen:smile grandma:smile framed-picture | living-room"],
    ["Por un helado, *yo sonreiría* toda la tarde.", "For ice cream, *I would smile* all afternoon.", "mateo:smile+ice-cream | park"],
  ],
  puzzle: "ana:smile luis:smile sofia:smile mateo:smile | park",
});

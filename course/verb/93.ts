import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["La película va a *empezar*, y no tenemos palomitas.", "The movie is going *to start*, and we don't have any popcorn.", "luis:start no popcorn | cinema"],
    ["¿*Tú estás empezando* la segunda bolsa?", "*Are you starting* the second bag?", "ana:surprise popcorn pablo:eat+popcorn | cinema"],
    ["*Las señoras de atrás* ya *empezaron* a roncar.", "*The ladies behind us have* already *started* to snore.", "grandma:sleep luis:surprise | cinema"],
    ["*Yo empezaba* a entender la historia cuando sonó un celular.", "*I was starting* to understand the story when a cell phone rang.", "ana:angry phone:ring | cinema"],
    ["*La segunda película empezará* en diez minutos.", "*The second movie will start* in ten minutes.", "span:10 ana:sit | cinema"],
    ["*Empezaríamos* otra vez, pero ya no hay palomitas.", "*We would start* again, but there's no more popcorn.", "ana:shrug pablo:belly no popcorn | cinema"],
  ],
  puzzle: "sofia:run mateo:run | stadium sunny",
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["A mi vecino le gusta *cantar* en la ducha.", "My neighbor likes *to sing* in the shower.", "tom:shower!musical-note | bathroom"],
    ["*Tú cantas* muy bien, pero son las tres de la mañana.", "*You sing* very well, but it's three in the morning.", "ana:tired clock:3 tom:sing | hallway night"],
    ["Anoche *cantamos* esta canción con el vecino, a través de la pared.", "Last night *we sang* this song with the neighbor, through the wall.", "ana:sing luis:sing wall tom:sing | night"],
    ["Antes, *los otros vecinos cantaban* en un coro.", "*The other neighbors used to sing* in a choir.", "grandpa:sing grandma:sing woman:sing | church past"],
    ["El sábado *ustedes cantarán* en el techo para todo el edificio.", "On Saturday *you'll sing* on the roof for the whole building.", "day:saturday tom:sing ana:sing | terrace night"],
    ["*Yo* también *cantaría*, pero no quiero perder a mis amigos.", "*I would sing*, too, but I don't want to lose my friends.", "pablo:shy microphone | terrace"],
  ],
  puzzle: "tom:sing ana:sing luis:guitar | terrace night",
});

import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *ver* las fotos del viaje?", "Do you want *to see* the photos from the trip?", "emma:show+camera ana:look"],
    ["*Yo* no *veo* nada sin mis lentes.", "*I* don't *see* anything without my glasses.", "man:search glasses"],
    ["¿*Ustedes vieron* el partido anoche?", "*Did you see* the game last night? (plural)", "diego:ask>ball man woman | cafe"],
    ["Ella estaba tan cansada que *veía* doble.", "She was so tired that *she was seeing* double.", "woman:tired 2 cats"],
    ["Con un poco de suerte, *veremos* ballenas.", "With a little luck, *we will see* whales.", "mateo:look>whale | sea"],
    ["Desde aquí *tú verías* el volcán, pero hoy hay niebla.", "From here *you would see* the volcano, but it's foggy today. (informal)", "emma:look>volcano | mountains fog"],
  ],
  puzzle: "sofia:look mateo:look giraffe | zoo",
});

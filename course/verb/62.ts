import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Con Pablo es imposible no *reírse*.", "With Pablo it's impossible not *to laugh*.", "pablo:juggle ana:laugh luis:laugh"],
    ["¿De qué *te estás riendo*? Hablo en serio.", "What *are you laughing* at? I'm serious. (informal)", "man:angry woman:laugh"],
    ["*Nos reímos* tanto que nos dolía el estómago.", "*We laughed* so hard that our stomachs hurt.", "emma:laugh lucia:laugh | living-room"],
    ["*Las niñas se reían* al fondo de la clase.", "*The girls were laughing* at the back of the classroom.", "girl:laugh sofia:laugh teacher:angry | classroom"],
    ["Un día *usted se reirá* de todo esto.", "One day *you will laugh* about all this. (formal)", "mechanic:talk luis:sad car | street rain"],
    ["*Mi abuelo se reiría* mucho con esta película.", "*My grandfather would laugh* a lot at this movie.", "sofia:think>grandpa | cinema"],
  ],
  puzzle: "ana:laugh luis:laugh sofia:laugh | park",
});

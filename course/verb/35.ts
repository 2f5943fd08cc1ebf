import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Las cebollas siempre me hacen *llorar*.", "Onions always make me *cry*.", "man:cry onion"],
    ["*La niña está llorando* porque perdió su oso.", "*The girl is crying* because she lost her teddy bear.", "girl:cry>teddy-bear"],
    ["Anoche *yo lloré* con el final de la película.", "Last night *I cried* at the end of the movie.", "woman:cry | cinema", { voice: "woman" }],
    ["Mientras *tú llorabas*, el perro se comió tu helado.", "While *you were crying*, the dog ate your ice cream. (informal)", "boy:cry dog:eat+ice-cream"],
    ["Cuando lean la última página, *ustedes llorarán*.", "When you read the last page, *you will cry*. (plural)", "woman:show+book man:read woman:read"],
    ["Si perdiera esta foto, *yo lloraría* una semana.", "If I lost this photo, *I would cry* for a week.", "carmen:think framed-picture", { voice: "woman" }],
  ],
  puzzle: "ana:hug mateo:cry",
});

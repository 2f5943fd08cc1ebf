import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Escribo todo en la mano para no *olvidar* nada.", "I write everything on my hand so I don't *forget* anything.", "emma:write hand diego:forget"],
    ["Siempre *olvido* dónde dejé las llaves.", "*I* always *forget* where I left the keys.", "diego:search key | restaurant"],
    ["¿*Olvidaste* mi cumpleaños otra vez?", "*Did you forget* my birthday again? (informal)", "emma:angry+birthday-cake diego:surprise | living-room"],
    ["*Mis tíos olvidaban* todo lo que la abuela les decía.", "*My uncles were* always *forgetting* everything Grandma told them.", "grandma:angry man:shrug man:shrug | kitchen past"],
    ["Nunca *olvidaré* el pastel con mi nombre mal escrito.", "*I'll* never *forget* the cake with my name misspelled.", "emma:laugh birthday-cake diego:shy | party"],
    ["Si tuviera tres suegras, *usted* también *olvidaría* un cumpleaños.", "If you had three mothers-in-law, *you would forget* a birthday, too.", "diego:talk man:surprise 3 grandma | restaurant"],
  ],
  puzzle: "diego:give+birthday-cake emma:hug | party",
});

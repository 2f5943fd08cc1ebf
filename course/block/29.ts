import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Se", "General"],
      narration: "[Se] tells what people do in general, without saying who. You read it on signs and hear it every day.",
      examples: [
        ["Aquí no *se* fuma.", "No smoking here.", "no cigarette"],
        ["*Se* vende casa con jardín.", "House with garden for sale.", "house sign:'SE VENDE' | garden"],
        ["En el café de Diego *se* come muy bien.", "The food at Diego's is very good.", "emma:dine diego:proud | restaurant"],
        ["En casa *se* habla español.", "We speak Spanish at home.", "ana!spain luis!spain | living-room", { exercise: false }],
        ["¿Cómo *se* escribe tu apellido?", "How do you spell your last name?", "woman:write man:talk!'X...Y...Z' | office"],
      ],
    },
  ],
});

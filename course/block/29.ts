import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "purple",
  sections: [
    {
      title: ["Se", "General"],
      narration: "[Se] tells what people do in general, without saying who. You read it on signs and hear it every day.",
      examples: [
        ["Aquí *se* habla inglés.", "English is spoken here.", "diego:talk!usa door"],
        ["*Se* vende casa.", "House for sale.", "house sign:'SE VENDE'"],
        ["Aquí no *se* fuma.", "No smoking here.", "no cigarette"],
        ["En casa *se* habla español.", "We speak Spanish at home.", "ana!spain luis!spain | living-room", { exercise: false }],
        ["¿Cómo *se* escribe Emma?", "How is Emma spelled?", "man:write emma:talk!'E...M...M...A' | office"],
      ],
    },
  ],
});

import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Las formas", "Shapes", "triangle circle square"],
  words: [
    ["El círculo", "Circle", "circle"],
    ["El óvalo", "Oval", "oval"],
    ["El cuadrado", "Square", "square"],
    ["El rectángulo", "Rectangle", "rectangle"],
    ["El triángulo", "Triangle", "triangle"],
    ["El rombo", "Diamond", "diamond", { fits: ["diamante"] }],
    ["El pentágono", "Pentagon", "pentagon"],
    ["El hexágono", "Hexagon", "hexagon"],
    ["El octágono", "Octagon", "octagon", { fits: ["octógono"] }],
    ["El cubo", "Cube", "cube"],
    ["La esfera", "Sphere", "sphere"],
    ["El cono", "Cone", "cone"],
    ["El cilindro", "Cylinder", "cylinder"],
    ["La pirámide", "Pyramid", "pyramid"],
  ],
});

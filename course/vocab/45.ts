import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["La escuela", "School", "school"],
  words: [
    ["El salón de clases", "Classroom", "| classroom", { fits: ["salón", "aula", "salón de clase", "la clase", "la sala de clases"] }],
    ["La maestra", "Teacher", "woman:teach", { fits: ["profesora", "profe"] }],
    ["El estudiante", "Student", "boy+books", { fits: ["alumno"] }],
    ["La pizarra", "Blackboard", "blackboard", { fits: ["el {pizarrón|tablero}"] }],
    ["El cuaderno", "Notebook", "notebook", { fits: ["la libreta"] }],
    ["La tarea", "Homework", "girl:write | home", { fits: ["los deberes"] }],
    ["El examen", "Exam", "exam-paper", { fits: ["la prueba"] }],
    ["El recreo", "Recess", "boy:run girl:jump | school-yard", { fits: ["descanso"] }],
    ["Las matemáticas", "Math", "sign:'2 + 3 = 5'", { fits: ["la matemática"] }],
    ["La historia", "History", "gladiator pyramid.huge scroll.big"],
    ["La geografía", "Geography", "globe-showing-americas world-map"],
    ["La biología", "Biology", "microscope frog"],
    ["La química", "Chemistry", "sign:'H2O' test-tube"],
    ["La física", "Physics", "magnet atom-symbol"],
    ["La música", "Music", "musical-notes"],
    ["El arte", "Art", "artist-palette"],
    ["Los idiomas", "Languages", "woman:talk!'Hello' man:talk!'Hola'", { fits: ["las lenguas"] }],
    ["La educación física", "Physical education", "boy:exercise girl:exercise | gym"],
  ],
});

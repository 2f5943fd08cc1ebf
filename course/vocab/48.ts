import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["La gente", "People", "people"],
  words: [
    ["El bebé", "Baby", "baby"],
    ["La niña", "Girl", "girl", { fits: ["chica", "muchacha"] }],
    ["El niño", "Boy", "boy", { fits: ["chico", "muchacho"] }],
    ["El adolescente", "Teenager", "teenager:text sign:'13 – 19'", { fits: ["joven"] }],
    ["La mujer", "Woman", "woman", { fits: ["señora"] }],
    ["El hombre", "Man", "man", { fits: ["señor"] }],
    ["La anciana", "Elderly woman", "grandma", { fits: ["{señora|mujer} mayor", "viejita"] }],
    ["El anciano", "Elderly man", "grandpa", { fits: ["{señor|hombre} mayor", "viejito"] }],
    ["La pareja", "Couple", "couple"],
    ["La novia", "Girlfriend", "girlfriend"],
    ["El novio", "Boyfriend", "boyfriend"],
    ["La amiga", "Friend", "emma:laugh *ana:laugh"],
    ["La vecina", "Neighbor", "house *woman:wave house"],
    ["La jefa", "Boss", "*woman:point man:write | office", { fits: ["patrona"] }],
    ["El compañero de trabajo", "Coworker", "woman:work *man:work | office", { fits: ["colega", "compañero"] }],
    ["El compañero de clase", "Classmate", "girl *boy | classroom", { fits: ["compañero"] }],
    ["El cliente", "Customer", "*man:pay woman | shop"],
    ["El invitado", "Guest", "woman:smile *man+gift | party", { fits: ["huésped"] }],
  ],
});

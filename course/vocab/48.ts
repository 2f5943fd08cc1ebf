import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["La gente", "People", "people"],
  words: [
    ["El bebé", "Baby", "baby"],
    ["La niña", "Girl", "girl", { fits: ["chica", "muchacha"] }],
    ["El niño", "Boy", "boy", { fits: ["chico", "muchacho"] }],
    ["El adolescente", "Teenager", "teenager:text sign:'13 – 19'", { fits: ["joven", "la {adolescente|joven}"] }],
    ["La mujer", "Woman", "woman", { fits: ["señora"] }],
    ["El hombre", "Man", "man", { fits: ["señor"] }],
    ["La anciana", "Elderly woman", "grandma", { fits: ["{señora|mujer} mayor", "viejita"] }],
    ["El anciano", "Elderly man", "grandpa", { fits: ["{señor|hombre} mayor", "viejito"] }],
    ["La pareja", "Couple", "couple"],
    ["La novia", "Girlfriend", "girlfriend"],
    ["El novio", "Boyfriend", "boyfriend"],
    ["La amiga", "Friend", "emma:laugh *ana:laugh", { fits: ["el amigo"] }],
    ["La vecina", "Neighbor", "house *woman:wave house", { fits: ["el vecino"] }],
    ["La jefa", "Boss", "*woman:point man:write | office", { fits: ["el jefe"] }],
    ["El compañero de trabajo", "Coworker", "woman:work *man:work | office", { fits: ["colega", "compañero", "la {compañera de trabajo|colega}"] }],
    ["El compañero de clase", "Classmate", "girl *boy | classroom", { fits: ["compañero", "la compañera{| de clase}"] }],
    ["El cliente", "Customer", "*man:pay woman | shop", { fits: ["la {cliente|clienta}"] }],
    ["El invitado", "Guest", "woman:smile *man+gift | party", { fits: ["huésped", "la invitada"] }],
  ],
});

import { vocabularyLesson } from "../forms.ts";

const yours: [string, string] = ["¿A qué te dedicas?", "What do you do?"];
const theirs: [string, string] = ["¿A qué se dedica?", "What does he do?"];

export default vocabularyLesson({
  heading: ["Las profesiones", "Occupations", "chef doctor builder"],
  words: [
    ["El médico", "Doctor", "doctor.short-hair", { fits: ["doctor", "la {médica|doctora}"] }],
    ["El enfermero", "Nurse", "nurse.short-hair:give+syringe", { fits: ["la enfermera"] }],
    ["El maestro", "Teacher", "luis.casual:teach boy:raise-hand | classroom", { fits: ["profesor", "profe", "la {maestra|profesora|profe}"] }],
    ["El abogado", "Lawyer", "lawyer.short-hair | court", { fits: ["la abogada"] }],
    ["El policía", "Police officer", "police", { fits: ["oficial{| de policía}", "agente{| de policía}", "la {policía|oficial|agente}"] }],
    ["El bombero", "Firefighter", "firefighter fire-extinguisher", { fits: ["la bombera"] }],
    ["El periodista", "Journalist", "journalist camera", { fits: ["reportero", "la {periodista|reportera}"] }],
    ["El fotógrafo", "Photographer", "photographer.short-hair", { fits: ["la fotógrafa"] }],
    ["El músico", "Musician", "musician trumpet drum", { fits: ["la músico"] }],
    ["El escritor", "Writer", "writer.short-hair books", { fits: ["autor", "la {escritora|autora}"] }],
    ["El pintor", "Painter", "artist.short-hair framed-picture", { fits: ["la pintora"] }],
    ["El arquitecto", "Architect", "architect house", { fits: ["la arquitecta"] }],
    ["El albañil", "Construction worker", "builder brick", { fits: ["obrero{| de construcción}", "trabajador de{| la} construcción", "la {albañil|obrera}"] }],
    ["El carpintero", "Carpenter", "carpenter wood", { fits: ["la carpintera"] }],
    ["El electricista", "Electrician", "electrician light-bulb", { fits: ["la electricista"] }],
    ["El plomero", "Plumber", "plumber toilet", { fits: ["fontanero", "gasfitero", "gásfiter", "la plomera"] }],
    ["El jardinero", "Gardener", "gardener.short-hair:water-plants", { fits: ["la jardinera"] }],
    ["El dentista", "Dentist", "dentist", { fits: ["odontólogo", "la {dentista|odontóloga}"] }],
    ["El veterinario", "Veterinarian", "veterinarian.short-hair", { fits: ["la veterinaria"] }],
    ["El mecánico", "Mechanic", "mechanic automobile", { fits: ["la mecánica"] }],
    ["El taxista", "Taxi driver", "taxi-driver taxi", { fits: ["la taxista"] }],
    ["El soldado", "Soldier", "soldier", { fits: ["militar", "la soldado"] }],
    ["El cartero", "Mail carrier", "mailman postbox", { fits: ["la cartera"] }],
    ["El panadero", "Baker", "baker", { fits: ["la panadera"] }],
    ["El carnicero", "Butcher", "butcher steak", { fits: ["la carnicera"] }],
    ["El pescador", "Fisherman", "fisherman"],
    ["El cocinero", "Cook", "chef:cook", { fits: ["chef", "la {cocinera|chef}"] }],
    ["El científico", "Scientist", "scientist microscope", { fits: ["la científica"] }],
    ["El peluquero", "Hairdresser", "hairdresser.short-hair comb", { fits: ["estilista", "la {peluquera|estilista}"] }],
  ],
  questions: [
    {
      question: yours,
      answer: ["Soy *periodista*. Trabajo en un periódico.", "I'm a journalist. I work for a newspaper."],
      picture: "ana:work newspaper | office",
    },
    {
      question: theirs,
      answer: ["Luis es *músico* y da clases de guitarra.", "Luis is a musician and gives guitar lessons."],
      picture: "luis:guitar | classroom",
    },
    {
      question: [theirs[0], "What does she do?"],
      answer: ["Es *dentista*, pero no le gusta su trabajo.", "She's a dentist, but she doesn't like her job."],
      picture: "dentist.long-hair~sad | clinic",
    },
    {
      question: theirs,
      answer: ["Es *mecánico*. Puede arreglar tu carro.", "He's a mechanic. He can fix your car."],
      picture: "mechanic:repair automobile | street",
    },
    {
      question: yours,
      answer: ["Soy *cocinero*. Tengo un café en la esquina.", "I'm a cook. I have a coffee shop on the corner."],
      picture: "diego:cook | kitchen",
    },
  ],
});

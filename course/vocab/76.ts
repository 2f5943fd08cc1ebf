import { vocabularyLesson } from "../lesson-format.ts";

const yours: [string, string] = ["¿A qué te dedicas?", "What do you do?"];
const theirs: [string, string] = ["¿A qué se dedica?", "What does he do?"];

export default vocabularyLesson({
  color: "green",
  topic: ["Las profesiones", "Occupations", "chef doctor builder"],
  words: [
    ["El médico", "Doctor", "doctor.short-hair", { fits: ["doctor"] }],
    ["El enfermero", "Nurse", "nurse.short-hair:give+syringe"],
    ["El maestro", "Teacher", "luis.casual:teach boy:raise-hand | classroom", { fits: ["profesor", "profe"] }],
    ["El abogado", "Lawyer", "lawyer.short-hair | court"],
    ["El policía", "Police officer", "police", { fits: ["oficial{| de policía}", "agente{| de policía}"] }],
    ["El bombero", "Firefighter", "firefighter fire-extinguisher"],
    ["El periodista", "Journalist", "journalist camera", { fits: ["reportero"] }],
    ["El fotógrafo", "Photographer", "photographer.short-hair"],
    ["El músico", "Musician", "musician trumpet drum"],
    ["El escritor", "Writer", "writer.short-hair books", { fits: ["autor"] }],
    ["El pintor", "Painter", "artist.short-hair framed-picture"],
    ["El arquitecto", "Architect", "architect house"],
    ["El albañil", "Construction worker", "builder brick", { fits: ["obrero{| de construcción}", "trabajador de{| la} construcción"] }],
    ["El carpintero", "Carpenter", "carpenter wood"],
    ["El electricista", "Electrician", "electrician light-bulb"],
    ["El plomero", "Plumber", "plumber toilet", { fits: ["fontanero", "gasfitero", "gásfiter"] }],
    ["El jardinero", "Gardener", "gardener.short-hair:water-plants"],
    ["El dentista", "Dentist", "dentist", { fits: ["odontólogo"] }],
    ["El veterinario", "Veterinarian", "veterinarian.short-hair"],
    ["El mecánico", "Mechanic", "mechanic automobile"],
    ["El taxista", "Taxi driver", "taxi-driver taxi"],
    ["El soldado", "Soldier", "soldier", { fits: ["militar"] }],
    ["El cartero", "Mail carrier", "mailman postbox"],
    ["El panadero", "Baker", "baker"],
    ["El carnicero", "Butcher", "butcher meat"],
    ["El pescador", "Fisherman", "fisherman"],
    ["El cocinero", "Cook", "chef:cook", { fits: ["chef"] }],
    ["El científico", "Scientist", "scientist microscope"],
    ["El peluquero", "Hairdresser", "hairdresser.short-hair comb", { fits: ["estilista"] }],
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

import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los lugares de la ciudad", "Places in town", "bank church hotel | street"],
  words: [
    ["El mercado", "Market", "| market"],
    ["La panadería", "Bakery", "| bakery"],
    ["El restaurante", "Restaurant", "| restaurant"],
    ["El banco", "Bank", "bank"],
    ["La oficina de correos", "Post office", "| post-office", { fits: ["oficina {postal|de correo}", "el correo"] }],
    ["La farmacia", "Pharmacy", "| pharmacy", { fits: ["droguería", "botica"] }],
    ["El hospital", "Hospital", "hospital"],
    ["La iglesia", "Church", "church"],
    ["La escuela", "School", "school", { fits: ["el colegio"] }],
    ["La universidad", "University", "university"],
    ["La biblioteca", "Library", "| library"],
    ["El parque", "Park", "tree bench dog:walk | park"],
    ["La plaza", "Square", "| square"],
    ["El teatro", "Theater", "| theatre"],
    ["El cine", "Movie theater", "| cinema"],
    ["El museo", "Museum", "| museum"],
    ["El gimnasio", "Gym", "| gym"],
    ["El estadio", "Stadium", "| stadium"],
    ["El zoológico", "Zoo", "| zoo"],
    ["El hotel", "Hotel", "hotel"],
    ["La gasolinera", "Gas station", "| gas-station", { fits: ["estación de gasolina", "bomba{| de gasolina}", "bencinera", "estación de servicio", "el grifo"] }],
    ["La estación de policía", "Police station", "| police-station", { fits: ["comisaría", "delegación"] }],
    ["La estación de tren", "Train station", "| station", { fits: ["estación de trenes", "estación del tren"] }],
    ["La zapatería", "Shoe store", "| shoe-shop", { fits: ["tienda de zapatos"] }],
    ["El puerto", "Port", "ship | port"],
  ],
  questions: [
    {
      question: ["¿Adónde va Pablo después de clases?", "Where does Pablo go after class?"],
      answer: ["Pablo va al *gimnasio*.", "Pablo goes to the gym."],
      picture: "pablo:weights | gym",
    },
    {
      question: ["¿Dónde está tu hermana?", "Where is your sister?"],
      answer: ["Me espera en la *estación de tren*.", "She's waiting for me at the train station."],
      picture: "lucia:wait | station",
    },
    {
      question: ["¿Adónde va Carmen los sábados?", "Where does Carmen go on Saturdays?"],
      answer: ["Los sábados va al *mercado* a comprar fruta.", "On Saturdays she goes to the market to buy fruit."],
      picture: "carmen+basket | market",
    },
    {
      question: ["¿Dónde estás, mi amor?", "Where are you, my love?"],
      answer: ["Estoy en la *farmacia*. Necesito unas pastillas.", "I'm at the pharmacy. I need some pills."],
      picture: "luis:phone pill | pharmacy",
    },
    {
      question: ["¿Adónde van esta noche?", "Where are you going tonight?"],
      answer: ["Vamos al *cine* con unos amigos.", "We're going to the movies with some friends."],
      picture: "ana:sit luis:sit emma:sit | cinema",
    },
  ],
});

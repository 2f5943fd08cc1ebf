import { vocabularyLesson } from "../lesson-format.ts";

const weather: [string, string] = ["¿Cómo está el clima?", "What's the weather like?"];

export default vocabularyLesson({
  color: "green",
  topic: [...weather, "emma:phone!sun-behind-rain-cloud"],
  words: [
    ["Hace sol", "It's sunny", "sun", { fits: ["Hay sol", "Está soleado", "Está asoleado"] }],
    ["Hace calor", "It's hot", "man:hot", { fits: ["Hace mucho calor"] }],
    ["Hace frío", "It's cold", "woman:cold", { fits: ["Hace mucho frío"] }],
    ["Hace viento", "It's windy", "| park wind", { fits: ["Hay viento", "Hace mucho viento", "Está ventoso"] }],
    ["Está lloviendo", "It's raining", "| park rain", { fits: ["Llueve"] }],
    ["Está nevando", "It's snowing", "| park snowing", { fits: ["Nieva"] }],
    ["Está nublado", "It's cloudy", "| park cloudy", { fits: ["Está nuboso", "Hay nubes", "Hay muchas nubes"] }],
    ["Hay niebla", "It's foggy", "| park fog", { fits: ["Hay neblina"] }],
    ["Hay tormenta", "There's a storm", "| park storm", { fits: ["Hay una tormenta"] }],
    ["Hay un arcoíris", "There's a rainbow", "rainbow", { fits: ["Hay un arco iris"] }],
    ["Hay mucha humedad", "It's very humid", "thermometer droplet", { fits: ["Está muy húmedo", "Hace mucha humedad", "Es muy húmedo"] }],
    ["Hace buen tiempo", "The weather is nice", "ana:happy!sun | park sunny", { fits: ["Hace buen clima", "Hay buen {tiempo|clima}", "El {clima|tiempo} está {agradable|bueno|bonito|lindo}"] }],
    ["Hay luna llena", "There's a full moon", "full-moon", { fits: ["Es luna llena", "Hay una luna llena"] }],
    ["Hay un tornado", "There's a tornado", "tornado"],
    ["Hace treinta grados", "It's thirty degrees Celsius", "temperature:30", { fits: ["{Hace|Hay|Son|Está a|Estamos a} {treinta|30} grados{| Celsius| centígrados}"] }],
  ],
  questions: [
    {
      question: weather,
      answer: ["*Hace frío*. Ponte el abrigo.", "It's cold. Put your coat on."],
      picture: "mateo:cold coat | street",
    },
    {
      question: weather,
      answer: ["*Está lloviendo*. Lleva un paraguas.", "It's raining. Take an umbrella."],
      picture: "carmen:umbrella | street rain",
    },
    {
      question: weather,
      answer: ["*Está nevando* y los niños están felices.", "It's snowing, and the children are happy."],
      picture: "sofia:happy mateo:happy | snow snowing",
    },
    {
      question: weather,
      answer: ["*Hay tormenta*. Mejor nos quedamos en casa.", "There's a storm. We'd better stay home."],
      picture: "luis:sit | home storm",
    },
    {
      question: weather,
      answer: ["*Hace buen tiempo*. Vamos a la playa.", "The weather is nice. Let's go to the beach."],
      picture: "emma:talk>beach ana:listen",
    },
  ],
});

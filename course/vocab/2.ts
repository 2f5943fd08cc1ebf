import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Los saludos", "Greetings", "waving-hand"],
  words: [
    ["¡Hola!", "Hello!", "emma:wave diego:wave"],
    ["Buenos días", "Good morning", "carmen:wave rooster | park morning", { fits: ["Buen día"] }],
    ["Buenas tardes", "Good afternoon", "ramon:wave clock:15 | park afternoon"],
    ["Buenas noches", "Good evening, good night", "luis:wave | street night"],
    ["¿Cómo estás?", "How are you? (informal)", "ana:talk!slightly-smiling-face emma | question", { fits: ["¿Qué tal?", "¿Cómo te va?", "¿Qué tal estás?", "¿Cómo andas?"] }],
    ["¿Cómo está usted?", "How are you? (formal)", "pablo:talk!slightly-smiling-face man.old.suit | question", { fits: ["¿Cómo está?", "¿Cómo le va?", "¿Usted cómo está?"] }],
    ["Bien, gracias", "Fine, thanks", "emma:like", { fits: ["Estoy bien, gracias", "Muy bien, gracias"] }],
    ["Más o menos", "So-so", "luis!neutral-face", { fits: ["Regular", "Así así"] }],
    ["No muy bien", "Not so great", "pablo~sad!thumbs-down", { fits: ["No tan bien", "No estoy muy bien", "No estoy tan bien"] }],
    ["¿Y tú?", "And you?", "emma:point~happy!'Bien. ¿...?' diego", { fits: ["¿Y usted?"] }],
    ["¿Cómo te llamas?", "What's your name?", "sofia:talk!identification-card boy | question", { fits: ["¿Cuál es tu nombre?", "¿Cómo se llama?", "¿Cuál es su nombre?"] }],
    ["Me llamo Emma", "My name is Emma", "emma:me!'Emma'", { voice: "woman", fits: ["Mi nombre es Emma", "{Soy|Yo soy|Yo me llamo} Emma"] }],
    [
      "Mucho gusto",
      "Nice to meet you",
      "emma:shake man",
      { fits: ["Encantado", "Encantada", "Un placer", "Encantado de conocerte", "Encantada de conocerte", "Gusto en conocerte", "Un gusto", "{Un|Es un} {placer|gusto} conocer{te|lo|la|le}", "Mucho gusto en conocerte"] },
    ],
    ["Bienvenidos", "Welcome", "diego:greet open-door | home", { fits: ["Bienvenido", "Bienvenida", "Bienvenidas"] }],
    ["¡Qué gusto verte!", "It's so good to see you!", "emma:run~happy carmen:open-arms!'¡Por fin!' sign:'LLEGADAS'", { fits: ["¡Qué bueno verte!", "¡Qué alegría verte!", "¡{Me alegra|Me alegro de} {|mucho }verte!"] }],
    ["¡Adiós!", "Goodbye!", "emma:wave luggage | airport", { fits: ["Chao", "Chau"] }],
    ["Hasta luego", "See you later", "pablo:wave!'17:00' diego:wave", { fits: ["Nos vemos", "Nos vemos luego", "Nos vemos más tarde", "Te veo luego", "Nos vemos después", "Hasta más tarde"] }],
    ["Hasta mañana", "See you tomorrow", "emma:wave crescent-moon arrow-right sun", { fits: ["Nos vemos mañana", "Te veo mañana"] }],
    ["Nos vemos el lunes", "See you on Monday", "ana:wave day:monday", { fits: ["Hasta el lunes", "Te veo el lunes"] }],
    ["Cuídate", "Take care", "carmen:give+scarf mateo | snow", { fits: ["Cuídese", "Cuídense", "Cuídate mucho"] }],
    ["¡Buen viaje!", "Have a good trip!", "luis:wave airplane", { fits: ["¡Feliz viaje!", "Que {tengas|tenga|tengan} {|un }buen viaje"] }],
  ],
});

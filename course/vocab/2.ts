import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los saludos", "Greetings", "waving-hand"],
  words: [
    ["¡Hola!", "Hello!", "emma:wave diego:wave"],
    ["Buenos días", "Good morning", "carmen:wave rooster | park morning"],
    ["Buenas tardes", "Good afternoon", "ramon:wave clock:15 | park afternoon"],
    ["Buenas noches", "Good evening, good night", "luis:wave | street night"],
    ["¿Cómo estás?", "How are you? (informal)", "ana:talk!slightly-smiling-face emma | question"],
    ["¿Cómo está usted?", "How are you? (formal)", "pablo:talk!slightly-smiling-face man.old.suit | question"],
    ["Bien, gracias", "Fine, thanks", "emma:like"],
    ["Más o menos", "So-so", "luis!neutral-face"],
    ["No muy bien", "Not so great", "pablo~sad!thumbs-down"],
    ["¿Y tú?", "And you?", "emma:point~happy!'I am OK. You?' diego"],
    ["¿Cómo te llamas?", "What's your name?", "sofia:talk!identification-card boy | question"],
    ["Me llamo Emma", "My name is Emma", "emma:me!'Emma'", { voice: "woman" }],
    ["Mucho gusto", "Nice to meet you", "emma:shake man"],
    ["Bienvenidos", "Welcome", "diego:greet open-door | home"],
    ["¡Qué gusto verte!", "It's so good to see you!", "emma:run~happy carmen:open-arms!'Finally!' sign:'ARRIVALS'"],
    ["¡Adiós!", "Goodbye!", "emma:wave luggage | airport"],
    ["Hasta luego", "See you later", "pablo:wave!'17:00' diego:wave"],
    ["Hasta mañana", "See you tomorrow", "emma:wave crescent-moon arrow-right sun"],
    ["Nos vemos el lunes", "See you on Monday", "ana:wave day:monday"],
    ["Cuídate", "Take care", "carmen:give+scarf mateo | snow"],
    ["¡Buen viaje!", "Have a good trip!", "luis:wave airplane"],
  ],
});

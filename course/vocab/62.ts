import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Los medios de comunicación", "Media", "television newspaper radio"],
  words: [
    ["La televisión", "Television", "television", { fits: ["tele", "el televisor"] }],
    ["La radio", "Radio", "radio", { fits: ["el radio"] }],
    ["El periódico", "Newspaper", "newspaper", { fits: ["diario"] }],
    ["La revista", "Magazine", "magazine"],
    ["El sitio web", "Website", "website", { fits: ["sitio", "la página web"] }],
    ["El correo electrónico", "Email", "e-mail", { fits: ["correo", "email", "mail", "e-mail"] }],
    ["El mensaje de texto", "Text message", "mobile-phone speech-balloon", { fits: ["mensaje", "texto"] }],
    ["El podcast", "Podcast", "headphone studio-microphone"],
    ["La entrevista", "Interview", "ana:ask+microphone man:talk"],
    ["El anuncio", "Advertisement", "billboard", { fits: ["aviso", "comercial", "la {publicidad|propaganda}"] }],
  ],
});

import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los medios de comunicación", "Media", "television newspaper radio"],
  words: [
    ["La televisión", "Television", "television"],
    ["La radio", "Radio", "radio"],
    ["El periódico", "Newspaper", "newspaper"],
    ["La revista", "Magazine", "magazine"],
    ["El sitio web", "Website", "website"],
    ["El correo electrónico", "Email", "e-mail"],
    ["El mensaje de texto", "Text message", "mobile-phone speech-balloon"],
    ["El podcast", "Podcast", "headphone studio-microphone"],
    ["La entrevista", "Interview", "ana:ask+microphone man:talk"],
    ["El anuncio", "Advertisement", "billboard"],
  ],
});

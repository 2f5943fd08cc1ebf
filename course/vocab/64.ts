import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  words: [
    ["La computadora", "Computer", "computer", { fits: ["el {computador|ordenador}"] }],
    ["La pantalla", "Screen", "computer-screen"],
    ["El teclado", "Keyboard", "keyboard"],
    ["El mouse", "Mouse", "computer-mouse", { say: "El maus", fits: ["ratón"] }],
    ["La impresora", "Printer", "printer"],
    ["Los audífonos", "Headphones", "headphone", { fits: ["auriculares"] }],
    ["El micrófono", "Microphone", "studio-microphone"],
    ["El wifi", "Wi-Fi", "wireless", { say: "El guaifai" }],
    ["El correo electrónico", "Email", "e-mail", { fits: ["correo", "email", "mail", "e-mail"] }],
    ["Una página web", "A web page", "website"],
    ["La contraseña", "Password", "locked sign:'****'", { fits: ["clave"] }],
    ["Buscar en internet", "To search the internet", "website magnifying-glass-tilted-left", { fits: ["Buscar en la {web|red}"] }],
    ["Descargar", "To download", "arrow-down laptop", { fits: ["Bajar"] }],
    ["Escribir", "To type", "typing", { fits: ["Teclear", "Digitar", "Tipear", "Escribir a máquina"] }],
  ],
});

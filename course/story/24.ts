import { story } from "../lesson-format.ts";

export default story({
  title: ["Yo nunca duermo", "I Never Sleep"],
  length: "Short",
  picture: "ramon:sleep man:carry+painting | museum night",
  voice: "ramon",
  lines: [
    [
      "Esta noche alguien va a robar mi cuadro. Nadie me lo dijo, pero es lógico: es el mejor del museo.",
      "Tonight somebody is going to steal my painting. Nobody told me so, but it stands to reason: it's the best one in the museum.",
    ],
    ["Se llama «Mi reina», y lo pinté yo. Por eso esta noche lo cuido yo mismo, y gratis.", "It's called “My Queen,” and I painted it. So tonight I'm guarding it myself, free of charge."],
    [
      "«¿Y no se va a dormir?», pregunta el director. Yo nunca duermo. A veces cierro los ojos, para oír mejor.",
      "“And you won't fall asleep?” asks the director. I never sleep. Sometimes I close my eyes, so that I can hear better.",
    ],
    ["A las diez me siento delante de mi cuadro. A las diez y cinco cierro los ojos, para oír mejor.", "At ten I sit down in front of my painting. At five past ten I close my eyes, so that I can hear better."],
    [
      "Cuando los abro, son las dos, y hay un joven con un cuadro debajo de cada brazo. «Buenas noches», dice.",
      "When I open them, it's two o'clock, and there's a young man with a painting under each arm. “Good evening,” he says.",
    ],
    [
      "«¿Usted trabaja aquí?», le pregunto. Él lo piensa. «Solo de noche», dice. «Me los llevo para limpiarlos».",
      "“Do you work here?” I ask him. He thinks about it. “Only at night,” he says. “I'm taking them to be cleaned.”",
    ],
    ["¡Ya era hora! Pero al pobre no le quedan manos para la puerta. Se la abro yo.", "It's about time! But the poor man doesn't have a hand free for the door. I open it for him."],
    ["Afuera hay un camión con el motor prendido. Estos jóvenes siempre tienen prisa.", "Outside there's a truck with its engine running. These young people are always in a hurry.", { alone: true }],
    ["Él carga, y yo le explico el arte. «¿Y cuál es el mejor?», pregunta.", "He does the carrying, and I explain art to him. “And which one is the best?” he asks."],
    ["¡Qué casualidad! Estamos justo delante.", "What a coincidence! We're standing right in front of it."],
    ["El joven mira mi cuadro. Da un paso atrás. Da otro paso atrás. «¿Qué es?», pregunta.", "The young man looks at my painting. He takes a step back. He takes another step back. “What is it?” he asks."],
    ["«Una reina en un carro rojo», le digo. «Ah», dice él. «¿Antes o después del accidente?»", "“A queen in a red car,” I tell him. “Oh,” he says. “Before or after the accident?”"],
    ["Se ve que no estudió. Le hablo de la luz y de los colores. Él mira mucho el reloj.", "You can tell he never studied. I talk to him about the light and the colors. He looks at his watch a lot."],
    ["«Usted está cansado, maestro», dice, y me trae una cobija del camión.", "“You're tired, maestro,” he says, and he brings me a blanket from the truck."],
    ["«Yo nunca duermo, joven». «Claro que no», dice él, y me tapa los pies.", "“I never sleep, young man.” “Of course you don't,” he says, and he covers my feet."],
    ["Cierro los ojos, para oír mejor. Oigo el mar, un caballo y a mi mamá.", "I close my eyes, so that I can hear better. I hear the sea, a horse, and my mother.", { alone: true }],
    ["A las siete oigo un grito. El director está de rodillas en medio de la sala.", "At seven I hear a scream. The director is on his knees in the middle of the room.", { alone: true }],
    ["Las paredes están blancas. Faltan ciento cuarenta cuadros, y también falta su silla.", "The walls are white. A hundred and forty paintings are missing, and so is his chair."],
    ["¡Mi reina! Me doy la vuelta muy despacio. No quiero mirar.", "My queen! I turn around very slowly. I don't want to look."],
    ["Ahí está, sola en una pared enorme. Ayer estaba un poco torcida. Alguien la puso derecha.", "There she is, alone on an enormous wall. Yesterday she was a little crooked. Somebody has straightened her."],
    ["«¡Qué suerte, don Ramón!», dice el policía. «El suyo no se lo llevaron».", "“You're a lucky man, Don Ramón!” says the policeman. “They didn't take yours.”"],
    ["¿Suerte? ¡Ese hombre se llevó hasta el mapa de los baños!", "Lucky? That man even took the map to the restrooms!"],
    ["«¿Usted lo vio? ¿Cómo es?», pregunta el policía. «Un hombre sin ningún gusto», le digo.", "“Did you see him? What's he like?” asks the policeman. “A man with no taste at all,” I tell him."],
    ["El director llora. Dice que me vaya a casa, que ya no hay nada que cuidar.", "The director is crying. He tells me to go home. There's nothing left to guard, he says."],
    ["No, señor. Esta noche vuelvo, y dejo la puerta abierta.", "No, sir. I'm coming back tonight, and I'm leaving the door open."],
  ],
});

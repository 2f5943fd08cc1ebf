import { story } from "../forms.ts";

export default story({
  title: ["El mejor estudiante", "The Best Student"],
  picture: "sam:talk waiter.casual:write | classroom",
  lines: [
    [
      "El hombre nuevo de mi clase de español escribe todo lo que digo. Yo hablo, él escribe, y a veces llora un poco.",
      "The new man in my Spanish class writes down everything I say. I talk, he writes, and sometimes he cries a little.",
    ],
    ["Lo entiendo muy bien. Yo llevo siete meses aquí y hablo como un libro. Él apenas empieza.", "I know how he feels. I've been here for seven months, and I talk like a book. He's only just starting."],
    [
      "Se llama Rubén y casi nunca abre la boca. Pero cuando la abre, tiene buen acento. Se lo digo, para ayudarlo.",
      "His name is Rubén, and he hardly ever opens his mouth. But when he does, his accent is good. I tell him so, to help him along.",
    ],
    ["El lunes, la profesora pregunta qué hicimos el fin de semana. «Yo cociné a mis amigos», le digo.", "On Monday the teacher asks what we did over the weekend. “I cooked my friends,” I tell her."],
    ["La profesora cierra los ojos. Rubén levanta la mano. «¿Sam lo puede repetir, un poco más despacio?»", "The teacher closes her eyes. Rubén raises his hand. “Could Sam say that again, a little more slowly?”"],
    ["Después de la clase me invita a un café. «Pide tú», dice. «Así aprendo.»", "After class he takes me out for coffee. “You order,” he says. “That way I'll learn.”"],
    ["«Dos cafés», le digo a la mesera, «y una toalla de chocolate.»", "“Two coffees,” I tell the waitress, “and a chocolate towel.”"],
    ["Ella ya me conoce. Trae una torta de chocolate y, por si acaso, una toalla.", "She knows me by now. She brings a chocolate cake and, just in case, a towel."],
    [
      "Rubén llena tres páginas. También copia cómo me siento y cómo muevo las manos. ¡Nadie estudia tanto como él!",
      "Rubén fills three pages. He also copies the way I sit and the way I move my hands. Nobody studies as hard as he does!",
    ],
    ["El miércoles me acompaña al peluquero. «Quiero cortarme el caballo», digo al entrar.", "On Wednesday he comes with me to the barber. “I'd like to get my horse cut,” I say as I walk in."],
    [
      "«¿Y cómo lo quiere?», pregunta el peluquero. «Corto atrás y largo adelante.» Rubén sale corriendo a la calle.",
      "“And how would you like it?” asks the barber. “Short in the back and long in the front.” Rubén runs out into the street.",
    ],
    [
      "Lo encuentro sentado en el piso, con la cara mojada. «Tranquilo», le digo. «Un día, tú también vas a hablar así.»",
      "I find him sitting on the sidewalk with a wet face. “Don't worry,” I tell him. “One day you'll talk like this, too.”",
    ],
    ["Él me abraza. «¿Tú crees?», pregunta.", "He hugs me. “Do you think so?” he asks."],
    ["En mi escuela de Chicago, nadie copió nunca nada de mí. Ni siquiera en los exámenes.", "At my school in Chicago, nobody ever copied anything from me. Not even on tests."],
    ["Por eso ahora estudio el doble. Diez palabras nuevas cada noche, para Rubén. Él merece lo mejor.", "So now I study twice as hard. Ten new words every night, for Rubén. He deserves the best."],
    ["Y funciona. El jueves hablo media hora sin un solo error, y la profesora aplaude.", "And it works. On Thursday I talk for half an hour without a single mistake, and the teacher claps."],
    ["Rubén no escribe nada. Está blanco. «¿Qué te pasa, Sam?», pregunta. «¿Estás enfermo?»", "Rubén doesn't write anything. He's gone pale. “What's wrong, Sam?” he asks. “Are you sick?”"],
    [
      "En la puerta me toma del brazo. «No estudies tanto», me dice. «Es malo para la salud.» ¡Qué buen amigo!",
      "At the door he takes me by the arm. “Don't study so much,” he tells me. “It's bad for your health.” What a good friend!",
    ],
    ["El viernes me da dos boletos para el teatro. «Es mi gran noche», dice. «Sin ti no la tengo.»", "On Friday he gives me two tickets for the theater. “It's my big night,” he says. “Without you I wouldn't have one.”"],
    ["Llevo a mi hermana Emma. Hay cuatrocientas personas. ¡Pobre Rubén! Espero que sea un poema corto.", "I take my sister Emma. There are four hundred people. Poor Rubén! I hope it's a short poem."],
    [
      "Se apagan las luces. Pero no sale Rubén. Sale un americano, con una barba enorme y una camisa como la mía.",
      "The lights go out. But it isn't Rubén who comes on. It's an American, with an enormous beard and a shirt like mine.",
    ],
    ["Camina como un pato y mueve mucho las manos. «Buenas noches», dice. «Quiero cortarme el caballo.»", "He walks like a duck and moves his hands a lot. “Good evening,” he says. “I'd like to get my horse cut.”"],
    [
      "El teatro entero grita de risa. Emma me mira a mí. Yo también me río. ¡El caballo! ¿Quién dice una cosa así?",
      "The whole theater screams with laughter. Emma looks at me. I'm laughing, too. His horse! Who says a thing like that?",
    ],
    ["Luego pide una toalla de chocolate, y una señora se cae de la silla. A mí ya me duele el estómago.", "Then he orders a chocolate towel, and a lady falls off her chair. By now my stomach hurts."],
    [
      "Luego cuenta que cocinó a sus amigos. Emma se tapa la cara con las dos manos. Ella no entiende el humor.",
      "Then he tells us that he cooked his friends. Emma covers her face with both hands. She has no sense of humor.",
    ],
    ["Al final, todos se ponen de pie, y yo aplaudo más que nadie. Pero también me da un poco de tristeza.", "At the end everybody stands up, and I clap louder than anybody. But it makes me a little sad, too."],
    ["Busco a Rubén, y no lo veo por ningún lado. Claro, al final le dio miedo hablar.", "I look for Rubén, and I can't see him anywhere. Of course, he was too scared to speak in the end."],
    ["Y el otro, el de la barba... «Pobre hombre», le digo a Emma. «Nunca va a aprender.»", "And that other guy, the one with the beard... “Poor man,” I say to Emma. “He'll never learn.”"],
  ],
});

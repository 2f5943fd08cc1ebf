import { story } from "../lesson-format.ts";

export default story({
  title: ["La puerta verde", "The Green Door"],
  length: "Short",
  picture: "dog.small:angry door.green mailman:run | street",
  voice: "mateo",
  lines: [
    [
      "Todos los días, a las diez, un hombre con gorra trata de entrar en mi casa. Lo espero detrás de la puerta verde.",
      "Every day at ten, a man in a cap tries to get into my house. I wait for him behind the green door.",
    ],
    [
      "Él mete papeles por un hoyo. Yo grito. Él se va corriendo. Así ya salvé a mi familia doscientas doce veces.",
      "He pushes papers through a hole. I shout. He runs away. That's how I've saved my family two hundred and twelve times.",
    ],
    ["Me llamo Bombón y peso dos kilos, pero por dentro soy un perro enorme.", "My name is Bombón and I weigh two kilos, but on the inside I'm an enormous dog.", { alone: true }],
    ["Mi familia es una mujer que huele a vaca, y un gato. Del gato no hablo. El gato manda.", "My family is a woman who smells like cows, and a cat. I don't talk about the cat. The cat is in charge."],
    [
      "El hombre de la gorra es muy peligroso. «Bonito, bonito», me dice por el hoyo. Así empiezan todos.",
      "The man in the cap is very dangerous. “Good boy, good boy,” he says through the hole. That's how they all start.",
    ],
    [
      "Un martes, la puerta no está bien cerrada. Él corre. Yo corro mejor, y vuelvo con un pedazo de su pantalón.",
      "One Tuesday the door isn't quite closed. He runs. I run better, and I come back with a piece of his pants.",
    ],
    ["Es azul. Me lo como despacio, en el jardín. Nunca comí nada tan rico.", "It's blue. I eat it slowly, in the garden. I've never tasted anything so good."],
    ["El hombre ya no viene. Pasa una semana. Pasan cuatro. Sé que tiene un plan.", "The man stops coming. A week goes by. Four weeks go by. I know he has a plan."],
    ["Y es verdad. Un viernes viene de noche, con flores delante de la cara, para que no lo reconozca.", "And I'm right. One Friday he comes at night, with flowers in front of his face, so that I won't recognize him."],
    [
      "Grito con todo el cuerpo. La mujer baja. No huele a vaca. Huele a jabón, y eso es muy mala señal.",
      "I shout with my whole body. The woman comes down. She doesn't smell like cows. She smells like soap, and that's a very bad sign.",
    ],
    ["Pobre, no sabe quién está afuera. Me acuesto delante de la puerta. Por aquí no pasa nadie.", "Poor thing, she doesn't know who's out there. I lie down in front of the door. Nobody gets past me."],
    ["Ella me levanta con una mano, como un pan, y con la otra abre.", "She picks me up with one hand, like a loaf of bread, and opens the door with the other."],
    ["Y entonces pasa algo horrible: el hombre le muerde la boca.", "And then something horrible happens: the man bites her on the mouth."],
    ["Ella no grita. Al contrario, lo muerde también. Y con los ojos cerrados.", "She doesn't scream. On the contrary, she bites him back. And with her eyes closed."],
    ["Por fin baja el gato. ¡Ahora sí!, pienso. El gato le quita la gorra al hombre y se acuesta en ella.", "At last the cat comes down. Now you'll see, I think. The cat takes the man's cap and lies down on it."],
    ["Desde esa noche estoy solo.", "Since that night I've been on my own."],
    ["El hombre se sienta en mi sofá. Me trae galletas, y yo me las como todas, para no dejar pruebas.", "The man sits on my couch. He brings me cookies, and I eat every one of them, so as not to leave any evidence."],
    ["El lunes trae un cepillo de dientes. El jueves ya no toca a la puerta: tiene una llave.", "On Monday he brings a toothbrush. By Thursday he's stopped knocking: he has a key."],
    ["Esa noche subo a mi cama, y en mi lado hay un hombre.", "That night I go up to my bed, and there's a man on my side."],
    [
      "Le muestro todos los dientes. Él saca una mano y me rasca detrás de la oreja negra. ¿Quién le contó eso?",
      "I show him all my teeth. He puts out a hand and scratches me behind my black ear. Who told him about that?",
    ],
    ["Mi pata empieza a moverse sola. Doscientas doce victorias, y ahora mi propia pata está con él.", "My leg starts to move all by itself. Two hundred and twelve victories, and now my own leg is on his side."],
    ["Luego el hombre se duerme, muy tranquilo, con la boca abierta. Cree que ganó.", "Then the man falls asleep, perfectly calm, with his mouth open. He thinks he's won."],
    ["Yo me siento a sus pies. No tengo prisa. Sale la luna, y le veo el pijama.", "I sit down at his feet. I'm in no hurry. The moon comes out, and I see his pajamas."],
    ["Es azul.", "They're blue."],
  ],
});

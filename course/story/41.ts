import { story } from "../lesson-format.ts";

export default story({
  title: ["El hombre del hacha", "The Man with the Ax"],
  length: "Medium",
  picture: "man.tall~angry+axe door lucia~afraid | street storm",
  lines: [
    ["A medianoche, alguien tocó a la puerta de Lucía, y sus dos perros se escondieron debajo de la cama.", "At midnight somebody knocked at Lucía's door, and both of her dogs hid under the bed."],
    [
      "Se asomó a la ventana. Era un hombre muy alto, completamente mojado, y en la mano derecha llevaba un hacha.",
      "She looked out the window. It was a very tall man, soaked to the skin, and in his right hand he was carrying an ax.",
    ],
    [
      "No era un hacha de jardín. Era de las que tumban un árbol en dos golpes, y brillaba con cada rayo.",
      "It wasn't a little garden ax. It was the kind that brings down a tree in two blows, and it shone with every flash of lightning.",
    ],
    [
      "Ella llevaba tres días en esa casa, vivía sola y todavía no conocía a ningún vecino. Afuera, la tormenta rompía las ramas.",
      "She had been in that house for three days, she lived alone, and she hadn't met any neighbors yet. Outside, the storm was snapping branches.",
    ],
    ["«Abra, por favor», dijo el hombre. No gritó, y eso fue lo peor. «Ya sé que está despierta».", "“Open the door, please,” said the man. He didn't shout, and that was the worst part. “I know you're awake.”"],
    [
      "Lucía apagó la luz. En la oscuridad, oyó unas botas que caminaban alrededor de la casa, y una respiración enorme, como de un gigante.",
      "Lucía turned off the light. In the dark she heard a pair of boots walking around the house, and enormous breathing, like a giant's.",
    ],
    [
      "Las botas pasaron la ventana de la sala y fueron derecho a la del baño, la única que no cerraba bien. ¿Cómo lo sabía?",
      "The boots passed the living room window and went straight to the one in the bathroom, the only one that didn't close properly. How did he know?",
    ],
    [
      "«Treinta años, y nadie arregló esta ventana», dijo la voz desde el baño. Parecía hablar con alguien.",
      "“Thirty years, and nobody has fixed this window,” said the voice from the bathroom. He seemed to be talking to somebody.",
    ],
    [
      "Entonces eran dos. Lucía buscó el celular, y no tenía señal. En la cocina tomó lo primero que encontró: una cuchara de sopa.",
      "So there were two of them. Lucía looked for her phone, and there was no signal. In the kitchen she grabbed the first thing she found: a soup spoon.",
    ],
    [
      "Las botas volvieron a la entrada. Subieron los escalones y se saltaron el tercero, que hacía ruido. Ella había tardado dos días en aprenderlo.",
      "The boots came back to the front of the house. They climbed the steps and skipped the third one, which creaked. It had taken her two days to learn that.",
    ],
    [
      "Algo pesado se arrastró por el piso. Era la maceta. Y debajo de la maceta, Lucía lo recordó en ese momento, había una llave.",
      "Something heavy scraped across the porch. It was the flowerpot. And under the flowerpot, Lucía remembered at that moment, there was a key.",
    ],
    [
      "La puerta se abrió muy despacio. El hombre la llenaba de lado a lado. Tomó el hacha con las dos manos y la levantó.",
      "The door opened very slowly. The man filled it from side to side. He took the ax in both hands and raised it.",
    ],
    ["«Perdone la hora», dijo, y se la ofreció por el mango. «Vengo a devolverla».", "“Forgive me for coming so late,” he said, and he held it out to her, handle first. “I've come to return this.”"],
    [
      "Lucía no bajó la cuchara. «¿A devolverla?» «Me la prestó doña Elvira, la dueña de esta casa. Era solo por una tarde».",
      "Lucía didn't lower the spoon. “To return it?” “Doña Elvira lent it to me, the lady who owns this house. It was only for an afternoon.”",
    ],
    [
      "«Doña Elvira murió hace diez años», dijo Lucía. El hombre se quitó el sombrero. «¿Y cuándo se la prestó?» «Hace treinta».",
      "“Doña Elvira died ten years ago,” said Lucía. The man took off his hat. “And when did she lend it to you?” “Thirty years ago.”",
    ],
    [
      "Vivía solo, arriba en la montaña. Todos los domingos pensaba en bajar a devolverla, y cada domingo le daba más vergüenza.",
      "He lived alone, up on the mountain. Every Sunday he thought of coming down to return it, and every Sunday he was more embarrassed.",
    ],
    [
      "«Esta noche se cayó un árbol contra mi puerta», dijo. «Salí gracias al hacha, y pensé: de hoy no pasa».",
      "“Tonight a tree fell across my door,” he said. “I got out thanks to the ax, and I thought: It can't wait another day.”",
    ],
    [
      "A Lucía le temblaron las piernas, ahora que ya no hacía falta. Hizo café. Un perro sacó la nariz de debajo de la cama.",
      "Lucía's legs began to shake, now that they no longer needed to. She made coffee. One of the dogs stuck his nose out from under the bed.",
    ],
    [
      "El hombre tomó tres tazas, arregló la ventana del baño y le contó de doña Elvira, que nunca en su vida le había dicho que no a un vecino.",
      "The man drank three cups, fixed the bathroom window, and told her about Doña Elvira, who had never in her life said no to a neighbor.",
    ],
    [
      "A las dos se despidió. Pero no se fue. Se quedó en la puerta, con el sombrero en las manos, mirándose las botas.",
      "At two he said good night. But he didn't leave. He stood in the doorway with his hat in his hands, looking at his boots.",
    ],
    [
      "«Es que hay otra cosa», dijo. Lucía dejó de sonreír. «Esa misma tarde, doña Elvira me prestó algo más».",
      "“There's one more thing,” he said. Lucía stopped smiling. “That same afternoon, Doña Elvira lent me something else.”",
    ],
    ["Se hizo a un lado. Detrás de él, bajo la lluvia, había una vaca.", "He stepped aside. Behind him, in the rain, stood a cow."],
    ["«No es la misma», dijo el hombre. «Es la nieta».", "“It isn't the same one,” said the man. “It's her granddaughter.”"],
  ],
});

import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "green",
  title: "¿Qué tal el fin de semana?",
  speakers: ["journalist+coffee", "ana~tired"],
  picture: "journalist+coffee ana~tired+shovel | office",
  lines: [
    ["¡Buenos días, Ana! ¿Con quién fuiste a la playa?", "Good morning, Ana! Who did you go to the beach with?"],
    ["Con toda la familia. ¿Ves mis manos?", "With the whole family. Do you see my hands?"],
    ["¡Están rojas! ¿Qué les pasó?", "They're red! What happened to them?"],
    ["Cavé seis horas en la arena. ¿Sabes qué buscábamos?", "I dug in the sand for six hours. Do you know what we were looking for?", { alsoAnsweredBy: [9] }],
    ["¿Un tesoro de piratas?", "A pirate treasure?", { wantsReply: false, offeredAsReply: false }],
    ["Las llaves del carro. Las enterró Mateo.", "The car keys. Mateo buried them."],
    ["¿Y él no sabía dónde estaban?", "And he didn't know where they were?"],
    ["Claro que sí. Hizo un mapa muy bonito, en la arena.", "Of course he did. He made a very nice map, in the sand."],
    ["En la arena, claro. ¿Y qué pasó con el mapa?", "In the sand, of course. And what happened to the map?"],
    ["Se lo llevó el mar. Pero encontramos otra cosa. ¿Adivinas qué?", "The sea took it. But we found something else. Can you guess what?", { alone: false }],
    ["Una botella, un zapato, un cangrejo.", "A bottle, a shoe, a crab.", { offeredAsReply: false }],
    ["Un anillo de boda. Y al novio, que lo buscaba llorando.", "A wedding ring. And the groom, who was crying and looking for it."],
    ["¡Qué romántico!", "How romantic!"],
    ["Nos invitó a la boda, el sábado. ¿Quieres venir?", "He invited us to the wedding on Saturday. Do you want to come?", { alsoAnsweredBy: [13, 17] }],
    ["¡Claro! Me encantan las bodas. Voy a comprar un regalo.", "Of course! I love weddings. I'm going to buy a gift.", { offeredAsReply: false }],
    ["Mejor trae una pala. ¿Tienes una grande?", "Bring a shovel instead. Do you have a big one?"],
    ["Tengo una enorme. ¿Y dónde es la boda?", "I have an enormous one. And where's the wedding?"],
    ["En la playa, y las llaves siguen allí.", "On the beach, and the keys are still there.", { offeredAsReply: false }],
  ],
});

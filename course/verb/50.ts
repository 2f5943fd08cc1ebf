import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Está lloviendo, no quiero *salir*.", "It's raining, I don't want *to go out*.", "emma:refuse umbrella | home rain"],
    ["¿A qué hora *sales* del trabajo hoy?", "What time *are you getting out* of work today? (informal)", "ana:phone>clock luis:exit"],
    ["*Nosotros salimos* del cine a medianoche.", "*We got out* of the movie theater at midnight.", "luis:exit ana:walk | cinema"],
    ["*Ella salía* de la ducha cuando sonó el teléfono.", "*She was getting out* of the shower when the phone rang.", "telephone:ring woman:shower | bathroom"],
    ["*Mis amigas y yo saldremos* a bailar el sábado.", "*My friends and I will go out* dancing on Saturday.", "lucia:dance emma:dance woman:dance | party", { voice: "woman" }],
    ["*Mi abuela* nunca *saldría* sin sus aretes.", "*My grandmother would* never *go out* without her earrings.", "carmen:show earrings door"],
  ],
  puzzle: "ana:exit luis:exit | street night",
});

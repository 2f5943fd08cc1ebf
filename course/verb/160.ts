import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No *voy a permitir* una serpiente en esta casa.", "*I'm not going to permit* a snake in this house.", "ana:refuse mateo+snake | hallway"],
    ["Mañana *vas a volver* de la escuela con una rana.", "Tomorrow *you're going to return* from school with a frog.", "school mateo:walk+frog ana:surprise | street tomorrow"],
    ["*El loro va a repetir* todo lo que decimos.", "*The parrot is going to repeat* everything we say.", "luis!'¡Hola!' parrot!'¡Hola!' ana:surprise | living-room"],
    ["Algún día *vamos a desear* un poco de silencio.", "Someday *we're going to wish* for a little silence.", "ana:wish luis:headache parrot:talk dog:bark | living-room"],
    ["Con esas galletas, *ustedes van a atraer* a todos los ratones.", "With those cookies, *you're going to attract* every mouse.", "mateo+cookie sofia+cookie 3 mouse | kitchen"],
    ["¿*Tus hijos van a explicar* por qué hay un caballo en la cocina?", "*Are your kids going to explain* why there's a horse in the kitchen?", "carmen:surprise horse sofia:shrug | kitchen"],
  ],
});

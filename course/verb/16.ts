import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Con esta llave vas a *poder* entrar.", "With this key you're going *to be able to* get in.", "woman:give+key man:take~happy closed-door"],
    ["*Puedo* ayudarte con las maletas.", "*I can* help you with the suitcases.", "pablo:carry+suitcase woman:smile+suitcase | station"],
    ["Hoy *yo puedo* llevar a los niños a la escuela.", "*I can* take the children to school today.", "luis:drive sofia:wave mateo:happy", { voice: "man" }],
    ["¿*Puedes* hablar más despacio, por favor?", "*Can you* speak more slowly, please? (informal)", "emma:listen diego:talk | street", { voice: "woman" }],
    ["*Tú puedes* dormir en el sofá con el perro.", "*You can* sleep on the couch with the dog. (informal)", "ana:point dog on sofa pablo:tired"],
    ["¿*Usted puede* tomarnos una foto?", "*Can you* take a photo of us?", "man:photograph emma:happy tom:happy | beach"],
    ["*Mi esposo* no *puede* comer pescado.", "*My husband can't* eat fish.", "man:refuse+fish woman:shrug | restaurant"],
    ["*Ella puede* ver el mar desde su ventana.", "*She can* see the sea from her window.", "woman:look sea in window"],
    ["*Nosotros podemos* esperar diez minutos más.", "*We can* wait ten more minutes.", "span:10 man:wait woman:wait"],
    ["*Nosotros* te *podemos* llevar en nuestro carro.", "*We can* take you in our car.", "luis:drive emma+suitcase"],
    ["¿*Ustedes pueden* bajar la música, por favor?", "*Can you* turn down the music, please?", "woman:angry man:guitar man:sing | hallway"],
    ["Si tienen frío, *pueden* cerrar la ventana.", "If you're cold, *you can* close the window. (plural)", "teacher:point boy:cold girl:cold | classroom", { voice: "woman" }],
    ["*Los perros* no *pueden* entrar al restaurante.", "*Dogs can't* come into the restaurant.", "waiter:stop dog | restaurant", { voice: "man" }],
    ["*Ellas pueden* trabajar desde casa.", "*They can* work from home.", "woman:work woman:work | living-room"],
  ],
  more: [
    ["*Yo* no *puedo* abrir este frasco.", "*I can't* open this jar.", "woman~angry+jar | kitchen"],
    ["¿*Tú puedes* guardar un secreto?", "*Can you* keep a secret?", "sofia:whisper mateo:listen"],
    ["*La doctora puede* atenderlo a las cuatro.", "*The doctor can* see you at four.", "clock:4 valeria:wave | clinic"],
    ["¿*Podemos* sentarnos aquí?", "*Can we* sit here?", "man:ask woman:point chair chair | restaurant"],
    ["*Ustedes* me *pueden* llamar a cualquier hora.", "*You can* call me at any time. (plural)", "carmen:phone ana:listen luis:happy"],
    ["*Las niñas pueden* quedarse a dormir.", "*The girls can* stay the night.", "sofia:sleep girl:sleep | bedroom night"],
  ],
  puzzle: "mateo:weights ramon:applaud | park",
});

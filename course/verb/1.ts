import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Hoy quiero *estar* en la playa.", "Today I want *to be* at the beach.", "tom:think>beach | office"],
    ["*Yo estoy* en la cocina.", "*I'm* in the kitchen.", "ana:wave | kitchen"],
    ["No puedo salir: *estoy* muy cansada.", "I can't go out. *I'm* very tired.", "ana~tired on sofa | living-room night", { voice: "woman" }],
    ["¿Dónde *estás*? Ya empezó la película.", "Where *are you*? The movie has started. (informal)", "pablo:call | cinema"],
    ["*Tú estás* en mi silla.", "*You're* in my chair.", "mateo:point sofia:sit on chair"],
    ["¿*Usted está* en la fila?", "*Are you* in line?", "emma:ask man:wait woman:wait | bank"],
    ["*Mi papá está* en el hospital, pero ya se siente mejor.", "*My dad is* in the hospital, but he's already feeling better.", "ramon:sleep | hospital"],
    ["*Ella está* lista para la fiesta.", "*She's* ready for the party.", "sofia:happy+balloon | party"],
    ["*Nosotros estamos* perdidos.", "*We're* lost.", "luis+map ana:point | forest"],
    ["*Estamos* enojados con el mapa.", "*We're* angry at the map.", "luis:angry map ana:angry | forest"],
    ["*Ustedes están* muy callados hoy.", "*You're* very quiet today.", "teacher:ask 3 student:sit | classroom"],
    ["¿*Están* ustedes de vacaciones?", "*Are you* on vacation?", "diego:ask man+suitcase woman+camera | hotel"],
    ["*Los niños están* en el parque.", "*The children are* in the park.", "sofia:play mateo:run | park"],
    ["*Ellas están* ocupadas. Llame más tarde.", "*They're* busy. Call later.", "lucia:write ana:call | office"],
  ],
  more: [
    ["*Yo estoy* en el autobús.", "*I'm* on the bus.", "pablo:sit | bus"],
    ["*Tú estás* muy guapo esta noche.", "*You're* looking very handsome tonight.", "ana:like luis.elegant:proud | restaurant night"],
    ["*El café está* frío.", "*The coffee is* cold.", "coffee.cold"],
    ["*Nosotras estamos* en la última página.", "*We're* on the last page.", "ana:read sofia+book", { voice: "woman" }],
    ["*Ustedes están* en su casa.", "Make yourselves at home. (*You're* in your house.)", "carmen:greet emma:sit pablo:sit | living-room"],
    ["*Mis llaves están* debajo del sofá.", "*My keys are* under the couch.", "keys under sofa"],
  ],
  puzzle: "ana:wave luis:wave sofia:jump mateo:jump | beach sunny",
});

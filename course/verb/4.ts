import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi hija quiere *ser* veterinaria.", "My daughter wants *to be* a vet.", "sofia>veterinarian dog"],
    ["*Soy* de Estados Unidos, pero vivo aquí.", "*I'm* from the United States, but I live here.", "emma:me+united-states | street", { voice: "woman" }],
    ["*Yo soy* la mamá de Mateo.", "*I'm* Mateo's mom.", "ana:hug mateo teacher:wave | classroom", { voice: "woman" }],
    ["*Tú eres* mi mejor amiga.", "*You're* my best friend.", "emma:hug lucia | park", { voice: "woman" }],
    ["¿*Tú eres* alérgico a los gatos?", "*Are you* allergic to cats?", "woman:ask cat man:sneeze"],
    ["¿*Usted es* el dueño de este perro?", "*Are you* the owner of this dog?", "police:ask dog man:shy | park"],
    ["*Él es* el nuevo profesor de música.", "*He's* the new music teacher.", "girl:point luis:guitar | classroom"],
    ["*Ella es* más alta que su hermano.", "*She's* taller than her brother.", "*woman.tall man.short"],
    ["*Nosotros somos* vegetarianos. ¿Qué nos recomienda?", "*We're* vegetarians. What do you recommend?", "woman:refuse man:refuse waiter+steak | restaurant"],
    ["No *somos* novios, solo amigos.", "*We're* not a couple, just friends.", "emma no heart diego"],
    ["¿*Ustedes son* gemelas?", "*Are you* twins?", "twins"],
    ["¿De dónde *son* ustedes?", "Where *are you* from?", "diego:ask tom+camera woman+map | restaurant"],
    ["*Mis suegros son* muy simpáticos.", "*My in-laws are* very nice.", "luis:smile carmen+cake ramon:laugh | home", { voice: "man" }],
    ["*Ellas son* las dueñas de la panadería.", "*They're* the owners of the bakery.", "woman+bread woman:wave | bakery"],
  ],
  more: [
    ["*Yo soy* el siguiente en la fila.", "*I'm* next in line.", "pablo:me woman:wait man:wait | bank", { voice: "man" }],
    ["*Tú eres* muy joven para manejar.", "*You're* too young to drive.", "luis:refuse mateo:drive"],
    ["*Mi tía es* enfermera en un hospital.", "*My aunt is* a nurse at a hospital.", "nurse | hospital"],
    ["*Nosotros somos* los padres de Sofía.", "*We're* Sofía's parents.", "ana:shake teacher luis:wave | classroom", { voice: "woman" }],
    ["*Ustedes son* los primeros clientes del día.", "*You're* the first customers of the day.", "diego:greet man:happy woman:happy | restaurant morning", { voice: "man" }],
    ["*Estos zapatos son* de Pablo.", "*These shoes are* Pablo's.", "ana:point 2 shoe pablo:shy", { voice: "woman" }],
  ],
  puzzle: "ana:hug luis sofia:jump mateo:wave | park sunny",
});

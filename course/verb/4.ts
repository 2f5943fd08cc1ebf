import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Mi hija quiere *ser* veterinaria.", "My daughter wants *to be* a vet.", "sofia>veterinarian dog"],
    ["*Soy* de Estados Unidos, pero vivo aquí.", "*I am* from the United States, but I live here.", "emma:me+united-states | street", { voice: "woman" }],
    ["*Yo soy* la mamá de Mateo.", "*I am* Mateo's mom.", "ana:me mateo teacher:listen | classroom", { voice: "woman" }],
    ["*Tú eres* mi mejor amiga.", "*You are* my best friend. (informal)", "emma:hug lucia | park", { voice: "woman" }],
    ["¿*Tú eres* alérgico a los gatos?", "*Are you* allergic to cats?", "woman:ask cat man:sneeze"],
    ["¿*Usted es* el dueño de este perro?", "*Are you* the owner of this dog? (formal)", "police:ask dog man:shy | park"],
    ["*Él es* el nuevo profesor de música.", "*He is* the new music teacher.", "girl:point luis:guitar | classroom"],
    ["*Ella es* más alta que su hermano.", "*She is* taller than her brother.", "*woman.tall man.short"],
    ["*Nosotros somos* vegetarianos. ¿Qué nos recomienda?", "*We are* vegetarians. What do you recommend?", "woman:refuse man:refuse waiter+steak | restaurant"],
    ["No *somos* novios, solo amigos.", "*We are* not a couple, just friends.", "emma no heart diego"],
    ["¿*Ustedes son* gemelas?", "*Are you* twins?", "twins"],
    ["¿De dónde *son* ustedes?", "Where *are you* from? (plural)", "diego:ask tom+camera woman+map | restaurant"],
    ["*Mis suegros son* muy simpáticos.", "*My in-laws are* very nice.", "luis:smile carmen+cake ramon:laugh | home", { voice: "man" }],
    ["*Ellas son* las dueñas de la panadería.", "*They are* the owners of the bakery.", "woman+bread woman:wave | bakery"],
  ],
  more: [
    ["*Yo soy* el siguiente en la fila.", "*I am* next in line.", "pablo:me woman:wait man:wait | bank", { voice: "man" }],
    ["*Tú eres* muy joven para manejar.", "*You are* too young to drive. (informal)", "luis:refuse mateo:drive"],
    ["*Mi tía es* enfermera en un hospital.", "*My aunt is* a nurse at a hospital.", "nurse | hospital"],
    ["*Nosotros somos* los padres de Sofía.", "*We are* Sofía's parents.", "ana:greet luis teacher | classroom", { voice: "woman" }],
    ["*Ustedes son* los primeros clientes del día.", "*You are* the first customers of the day.", "diego:greet man woman | restaurant morning", { voice: "man" }],
    ["*Estos zapatos son* de Pablo.", "*These shoes are* Pablo's.", "ana:point 2 shoe pablo:shy", { voice: "woman" }],
  ],
  puzzle: "ana luis sofia mateo | park sunny",
});

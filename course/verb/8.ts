import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Tuve* permiso para quedarme con mi tía por dos noches.", "*I got* permission to stay with my aunt for two nights.", "sofia:happy+backpack lucia:welcome | home", { voice: "woman" }],
    ["*Él tuvo* muchos regalos, pero tres eran calcetines.", "*He got* many presents, but three of them were socks.", "mateo:shrug 3 sock wrapped-gift | party"],
    ["*Nosotros tuvimos* suerte: quedaban dos boletos.", "*We got* lucky. There were two tickets left.", "man:happy tickets woman:happy | cinema"],
    ["De niño *yo tenía* un perro llamado Pirata.", "As a boy *I had* a dog named Pirata.", "boy:hug dog | park past", { voice: "man" }],
    ["Antes de los niños *teníamos* más tiempo para leer.", "Before the kids, *we had* more time to read.", "ana:read luis:read | living-room past"],
    ["*Mi abuelo tenía* una tienda de zapatos.", "*My grandfather had* a shoe store.", "grandpa:sell+shoe | shoe-shop past"],
  ],
  more: [
    ["Esta mañana *tuve* buenas noticias.", "*I got* good news this morning.", "woman:happy+letter | home morning"],
    ["Por fin *tuvimos* respuesta del banco.", "*We* finally *got* an answer from the bank.", "man+letter woman:happy | bank"],
    ["Perdón, *yo* no *tenía* tu número.", "Sorry, *I* didn't *have* your number.", "diego:shrug+mobile-phone emma:angry", { voice: "man" }],
    ["*Mi abuela tenía* un jardín lleno de flores.", "*My grandmother had* a garden full of flowers.", "grandma:water-plants | garden past"],
  ],
  puzzle: "mateo:hug dog | beach",
});

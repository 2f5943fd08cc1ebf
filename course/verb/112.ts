import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No sé qué vestido *llevar* en la boda.", "I don't know which dress *to wear* to the wedding.", "ana:wear dress.red dress.blue | bedroom"],
    ["¡*Tú llevas* el mismo vestido que yo!", "*You're wearing* the same dress as me!", "lucia.dress:surprise ana.dress:surprise | party", { voice: "woman" }],
    ["En la boda, *mis tíos llevaron* pijama.", "*My uncles wore* pajamas to the wedding.", "man.pajamas:happy man.pajamas:wave bride:surprise | church"],
    ["*Llevábamos* nuestros trajes nuevos cuando empezó a llover.", "*We were wearing* our new suits when it started to rain.", "luis.suit:sad pablo.suit:sad | garden rain"],
    ["*La novia llevará* botas debajo del vestido.", "*The bride will wear* boots under her dress.", "bride womans-boot"],
    ["*Pablo llevaría* sandalias hasta en la nieve.", "*Pablo would wear* sandals even in the snow.", "pablo:cold thong-sandal | snow"],
  ],
  puzzle: "bride:dance groom:dance | party",
});

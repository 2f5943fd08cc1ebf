import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Ayer *fui* al médico.", "Yesterday *I went* to the doctor.", "doctor:examine man:sit | hospital yesterday"],
    ["*Nosotros fuimos* a tres tiendas y no compramos nada.", "*We went* to three stores and didn't buy anything.", "ana:tired luis:shrug | clothes-shop"],
    ["*Mis papás fueron* a Perú el año pasado.", "*My parents went* to Peru last year.", "man+camera llama woman:happy | mountains past"],
    ["*Yo iba* al trabajo cuando empezó a llover.", "*I was going* to work when it started to rain.", "woman:run+briefcase | street rain"],
    ["*Ellos iban* al aeropuerto cuando se acordaron de los pasaportes.", "*They were going* to the airport when they remembered their passports.", "man:surprised>passport woman:surprised+suitcase | street"],
    ["*Íbamos* a la playa, pero el carro se descompuso.", "*We were going* to the beach, but the car broke down.", "luis:repair car ana:bored>beach | road"],
  ],
  more: [
    ["El sábado *fui* a una boda.", "On Saturday *I went* to a wedding.", "man:applaud bride:kiss groom | church"],
    ["*Ella fue* sola a la fiesta.", "*She went* to the party alone.", "woman:dance | party"],
    ["¿Adónde *ibas* tan temprano esta mañana?", "Where *were you going* so early this morning? (informal)", "ana:ask pablo:run clock:6", { voice: "woman" }],
    ["*Nosotros íbamos* por la calle equivocada.", "*We were going* down the wrong street.", "tom+map emma:shrug | street past"],
  ],
  puzzle: "emma:ride+horse | beach",
});

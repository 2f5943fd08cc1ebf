import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Pablo quiere *vender* su bicicleta para comprar una guitarra.", "Pablo wants *to sell* his bike to buy a guitar.", "man:pay pablo:sell>guitar bicycle | street"],
    ["*Pablo vende* de todo, hasta los calcetines de su hermano.", "*Pablo sells* everything, even his brother's socks.", "pablo:sell+sock luis:surprise | market"],
    ["Señora, *usted* me *vendió* una guitarra sin cuerdas.", "Ma'am, *you sold* me a guitar without strings.", "pablo:angry+guitar valeria.casual:shrug | market", { voice: "man" }],
    ["En la esquina, *su hijo vendía* cuerdas de guitarra.", "On the corner, *her son was selling* guitar strings.", "boy:sell+thread guitar | street"],
    ["*Esos dos* te *venderán* tu propia casa.", "*Those two will sell* you your own house.", "valeria.casual:sell boy:sell house pablo:surprise | street"],
    ["*Nosotros* nunca *venderíamos* la guitarra del abuelo.", "*We would* never *sell* Grandpa's guitar.", "luis:hug+guitar pablo:refuse | living-room", { voice: "man" }],
  ],
  puzzle: "pablo:guitar luis:guitar | park",
});

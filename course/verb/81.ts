import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Queremos *alquilar* una casa con vista al mar.", "We want *to rent* a house with an ocean view.", "ana:rent luis:happy | beach"],
    ["*Mi tío alquila* la misma casa todos los veranos.", "*My uncle rents* the same house every summer.", "pablo+luggage house | beach sunny"],
    ["El año pasado *alquilamos* una casa sin techo.", "Last year, *we rented* a house without a roof.", "ana:umbrella luis:sad | living-room rain"],
    ["Por suerte, *los vecinos alquilaban* paraguas.", "Luckily, *the neighbors were renting* out umbrellas.", "woman:sell man+umbrella luis:happy | beach rain"],
    ["*Mi hermana alquilará* un carro, y dormiremos en él.", "*My sister will rent* a car, and we'll sleep in it.", "lucia:pay boss:take car | street"],
    ["Por ese precio, *yo alquilaría* un castillo.", "For that price, *I would rent* a castle.", "ana:surprise price:900 | castle"],
  ],
  puzzle: "ana:happy luis:happy sofia house | beach sunny",
});

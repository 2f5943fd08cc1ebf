import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Después de la operación *yo podré* caminar sin dolor.", "After the operation *I'll be able to* walk without pain.", "doctor:applaud woman:walk | hospital"],
    ["*Su hijo podrá* volver a la escuela el lunes.", "*Your son will be able to* go back to school on Monday.", "valeria:talk!school ana:listen mateo:happy | clinic", { voice: "woman" }],
    ["*Ellas podrán* viajar más cuando se jubilen.", "*They'll be able to* travel more when they retire.", "woman:work>beach woman:work>airplane"],
    ["Con un buen libro, *yo podría* vivir en esta playa.", "With a good book, *I could* live on this beach.", "tom:read | beach sunny"],
    ["*Ella podría* ser tu hermana. ¡Son iguales!", "*She could* be your sister. You look just alike!", "diego:surprised ana:laugh ana.blue:laugh", { voice: "man" }],
    ["*Algunos vecinos podrían* cuidar a nuestro gato.", "*A few neighbors could* take care of our cat.", "woman+cat man:smile | home"],
  ],
  more: [
    ["Con tu receta *podré* hacer este pan en casa.", "With your recipe *I'll be able to* make this bread at home.", "carmen:give+paper emma>bread | kitchen"],
    ["*Las niñas podrán* salir cuando deje de llover.", "*The girls will be able to* go out when it stops raining.", "sofia:bored girl:bored | living-room rain"],
    ["Con un poco de suerte, *ella podría* ganar.", "With a little luck, *she could* win.", "sofia:play-chess ramon:think"],
    ["¡Escóndete! *Mis papás podrían* llegar en cualquier momento.", "Hide! *My parents could* arrive at any moment.", "ana:hide luis:whisper+cake | home night"],
  ],
  puzzle: "sofia:fly mateo:fly | sky",
});

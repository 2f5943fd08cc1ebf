import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No sé cómo *decir*te esto.", "I don't know how *to tell* you this.", "pablo:talk~worried ana:listen | living-room"],
    ["¿*Tú dices* que el perro habla?", "*You say* that the dog talks?", "ana:surprise dog:talk pablo:point | living-room"],
    ["*El perro dijo* “hola”. ¡Es verdad!", "*The dog said* “hello.” It's true!", "dog:talk pablo:point | living-room"],
    ["Doctora, ¿qué *decía* usted? El perro hablaba.", "Doctor, what *were you saying*? The dog was talking.", "pablo:ask dog:talk valeria:shrug | clinic"],
    ["*El loro* te *dirá* quién habla en esta casa.", "*The parrot will tell* you who talks in this house.", "parrot:talk dog:stand ana:laugh | living-room"],
    ["*Yo* te *diría* el secreto, pero el loro escucha.", "*I would tell* you the secret, but the parrot is listening.", "ana:whisper parrot pablo:listen | living-room"],
  ],
  puzzle: "sofia:whisper carmen:smile | garden",
});

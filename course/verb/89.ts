import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quiere *sentarse*, señora?", "Would you like *to sit down*, ma'am?", "boy:point grandma | bus"],
    ["¿Por qué *el gato* siempre *se sienta* sobre mi libro?", "Why *is the cat* always *sitting* on my book?", "cat on book ana:tired"],
    ["*Me senté* un minuto y me desperté dos horas después.", "*I sat down* for a minute and woke up two hours later.", "luis~tired:sit clock:5"],
    ["*Nosotros* siempre *nos sentábamos* en la última fila.", "*We* always *used to sit* in the last row.", "boy:sit girl:sit | cinema past"],
    ["*Ustedes se sentarán* cerca de los novios.", "*You will sit* near the bride and groom. (plural)", "luis:sit ana:sit bride groom | wedding-hall"],
    ["*Yo* no *me sentaría* ahí: la pintura está fresca.", "*I* wouldn't *sit* there: the paint is wet.", "woman:stop bench sign:'PINTURA FRESCA'"],
  ],
  puzzle: "carmen:sit ramon:sit | park sunny",
});

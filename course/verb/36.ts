import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Luis no sabe *bailar*, pero toca la guitarra.", "Luis doesn't know how *to dance*, but he plays the guitar.", "ana:dance luis:guitar lucia:dance2 | party"],
    ["*Las abuelas están bailando* sobre la mesa.", "*The grandmas are dancing* on the table.", "carmen:dance on table grandma:dance2 on table | party"],
    ["*Carmen bailó* con todos los meseros.", "*Carmen danced* with all the waiters.", "carmen:dance waiter:dance waiter:dance | restaurant"],
    ["Mientras *ustedes bailaban*, alguien se llevó mis zapatos.", "While *you were dancing*, somebody took my shoes.", "emma:surprise foot carmen:dance | party", { voice: "woman" }],
    ["No importa, *bailaré* sin zapatos.", "It doesn't matter. *I'll dance* without shoes.", "emma:dance foot | party"],
    ["Si tuviera mis zapatos, *yo bailaría* contigo hasta mañana.", "If I had my shoes, *I would dance* with you until tomorrow.", "emma:dance diego:dance | party", { voice: "woman" }],
  ],
  puzzle: "carmen:dance ramon:dance | party",
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["A los niños les va a *encantar* el zoológico.", "The kids are going *to love* the zoo.", "sofia:love elephant mateo:love | zoo"],
    ["A Mateo *le encanta* el mono que roba sombreros.", "*Mateo loves* the monkey that steals hats.", "mateo:laugh monkey+womans-hat | zoo"],
    ["A los monos *les encantó* mi sombrero nuevo.", "*The monkeys loved* my new hat.", "monkey+womans-hat monkey ana:surprise | zoo", { voice: "woman" }],
    ["De niña, *te encantaba* darles pan a los patos.", "As a little girl, *you used to love* giving bread to the ducks. (informal)", "girl+bread duck:swim duck:swim | park past"],
    ["Mañana veré los pingüinos, y sé que *me encantarán*.", "Tomorrow I'll see the penguins, and I know *I'll love* them.", "mateo:think>penguin | zoo"],
    ["A Sofía *le encantaría* llevarse una jirafa a casa.", "*Sofía would love* to take a giraffe home.", "sofia:hug giraffe | zoo"],
  ],
  puzzle: "sofia:hug dog | garden",
});

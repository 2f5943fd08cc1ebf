import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi abuela _quiere_ *que yo estudie* medicina.", "My grandma _wants_ *me to study* medicine.", "carmen:talk>stethoscope pablo:study | living-room"],
    ["El abuelo _desea_ *que* le *cocines* un flan.", "Grandpa _wishes_ *for you to cook* him a flan. (informal)", "ramon:think>custard ana:cook | kitchen"],
    ["_Necesitamos_ *que Pablo* nos *invite* a su fiesta.", "We _need_ *Pablo to invite* us to his party.", "sofia:pray mateo:pray pablo+envelope | living-room"],
    ["La abuela _exige_ *que investiguemos* quién se comió el flan.", "Grandma _demands_ *that we investigate* who ate the flan.", "sofia:search plate carmen:angry | kitchen", { voice: "woman" }],
    ["Les _agradezco_ *que* me *presten* su lupa.", "I'm _grateful_ *that you're lending* me your magnifying glass.", "man:give+magnifying-glass-tilted-left sofia:thank woman | hallway"],
    ["La abuela _insiste en_ *que los niños resuelvan* el misterio.", "Grandma _insists_ *that the kids solve* the mystery.", "ramon:hide+custard sofia:search mateo:search carmen:angry | kitchen"],
  ],
});

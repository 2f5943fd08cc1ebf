import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "Taller than, as good as, not as much as: this lesson shows how to compare things. Better and worse follow in the next lesson.",
    "English can add an ending to a word: tallER, fastER. Spanish has no such ending.",
    "You say that something is more: [más alto], more tall. Taller than me is [más alto que yo], never [más alto que mí]. But more than ten is [más de diez].",
  ],
  sections: [
    {
      title: ["Más ... que", "More ... than"],
      examples: [
        ["Pablo es *más* alto *que* yo.", "Pablo is *taller than* (more tall than) I (me).", "pablo.tall luis:surprise", { exercise: { foreign: "Pablo es *más* alto _que_ yo." } }],
        ["Valeria trabaja *más que* su jefe.", "Valeria works *more than* her boss.", "valeria:run man:sleep | hospital", { exercise: { foreign: "Valeria trabaja *más* _que_ su jefe." } }],
        ["Sofía es *más* rápida *que* yo.", "Sofía is *faster than* (more fast than) I (me).", "sofia:run mateo:tired", { exercise: { foreign: "Sofía es *más* rápida _que_ yo." } }],
        ["El té es *más* barato *que* el café.", "Tea is *cheaper than* coffee.", "tea.cheap coffee.expensive", { exercise: { foreign: "El té es *más* barato _que_ el café." } }],
      ],
    },
    {
      title: ["Menos ... que", "Not as ... as"],
      examples: [
        ["El tren es *menos* caro *que* el avión.", "The train is *not as* expensive *as* the plane.", "train.cheap airplane.expensive", { exercise: { foreign: "El tren es *menos* caro _que_ el avión." } }],
        ["Mateo es *menos* tímido *que* yo.", "Mateo is *not as* shy *as* I (me).", "mateo:sing sofia:hide", { exercise: { foreign: "Mateo es *menos* tímido _que_ yo." } }],
        ["Hoy hace *menos* frío *que* ayer.", "Today it's *not as* cold *as* yesterday.", "woman:happy thermometer | sunny", { exercise: { foreign: "Hoy hace *menos* frío _que_ ayer." } }],
        ["El español es *menos* difícil *que* el chino.", "Spanish is *not as* difficult *as* Chinese.", "emma:read spain china", { exercise: { foreign: "El español es *menos* difícil _que_ el chino." } }],
      ],
    },
    {
      title: ["Tan ... como", "As ... as"],
      examples: [
        ["Eres *tan* terco *como* él.", "You're *as* stubborn *as* he (him).", "woman:angry man:angry", { exercise: { foreign: "Eres *tan* terco _como_ él." } }],
        ["El perro de Lucía es *tan* grande *como* un caballo.", "Lucía's dog is *as* big *as* a horse.", "lucia dog.huge horse", { exercise: { foreign: "El perro de Lucía es *tan* grande _como_ un caballo." } }],
      ],
    },
    {
      title: ["Tanto ... como", "As much ... as"],
      heading: { english: "As much ... as / As many ... as" },
      narration: "[Tanto] or [tantos], with a masculine word.\n[Tanta] or [tantas], with a feminine word.",
      examples: [
        [
          "No tengo *tanto* dinero *como* ellos.",
          "I don't have *as much* money *as* they (them).",
          "man:sad+coin businessman+money businesswoman+money",
          { exercise: { foreign: "No tengo *tanto* dinero _como_ ellos." } },
        ],
        ["Nadie tiene *tanta* paciencia *como* ella.", "Nobody has *as much* patience *as* she (her).", "carmen:sit sofia:jump mateo:jump", { exercise: { foreign: "Nadie tiene _tanta_ paciencia *como* ella." } }],
      ],
    },
  ],
});

import { vocabularyLesson } from "../lesson-format.ts";

const feminine = { mark: "*" } as const;

export default vocabularyLesson({
  color: "blue",
  mark: "",
  words: [
    ["El mundo", "World", "world-map"],
    ["América", "The Americas", "americas", { ...feminine, fits: ["Las Américas"] }],
    ["Estados Unidos", "United States", "united-states", { fits: ["Los Estados Unidos"] }],
    ["Canadá", "Canada", "canada"],
    ["México", "Mexico", "mexico"],
    ["Guatemala", "Guatemala", "guatemala", feminine],
    ["Honduras", "Honduras", "honduras", feminine],
    ["El Salvador", "El Salvador", "el-salvador"],
    ["Nicaragua", "Nicaragua", "nicaragua", feminine],
    ["Costa Rica", "Costa Rica", "costa-rica", feminine],
    ["Panamá", "Panama", "panama"],
    ["Cuba", "Cuba", "cuba", feminine],
    ["República Dominicana", "Dominican Republic", "dominican-republic", feminine],
    ["Puerto Rico", "Puerto Rico", "puerto-rico"],
    ["Colombia", "Colombia", "colombia", feminine],
    ["Venezuela", "Venezuela", "venezuela", feminine],
    ["Ecuador", "Ecuador", "ecuador"],
    ["Perú", "Peru", "peru"],
    ["Bolivia", "Bolivia", "bolivia", feminine],
    ["Chile", "Chile", "chile"],
    ["Argentina", "Argentina", "argentina", feminine],
    ["Uruguay", "Uruguay", "uruguay"],
    ["Paraguay", "Paraguay", "paraguay"],
    ["Brasil", "Brazil", "brazil"],
    ["España", "Spain", "spain", feminine],
  ],
});

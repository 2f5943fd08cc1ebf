import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["_No es cierto_ *que yo* le *tema* al chile.", "_It's not true_ *that I fear* hot peppers.", "tom:afraid hot-pepper | restaurant", { voice: "man" }],
    ["_Dudo_ *que agregues* más salsa.", "I _doubt_ *that you'll add* more sauce. (informal)", "diego:surprise taco tom:pour+sauce | restaurant"],
    ["_No pienso_ *que Tom* se *merezca* otro taco tan picante.", "I _don't think_ *that Tom deserves* another taco that spicy.", "tom:want taco emma:shake-head | restaurant"],
    ["El cocinero _no cree_ *que apreciemos* su comida.", "The cook _doesn't believe_ *that we appreciate* his food.", "chef:sad tom:hot emma:drink+water | restaurant"],
    ["_No creo_ *que ustedes pronuncien* bien “guacamole” con la boca llena.", "I _don't think_ *that you pronounce* “guacamole” well with your mouths full.", "waitress:laugh tom:eat+taco emma:eat+taco | restaurant"],
    ["_Dudo_ *que mis labios celebren* una cena tan picante.", "I _doubt_ *that my lips are celebrating* such a spicy dinner.", "tom:hot biting-lip | restaurant"],
  ],
});

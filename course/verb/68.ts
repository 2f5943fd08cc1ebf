import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Emma quiere *vivir* cerca del mar.", "Emma wants *to live* near the ocean.", "emma:live | beach"],
    ["*Vivimos* en un faro con noventa y nueve escalones.", "*We live* in a lighthouse with ninety-nine steps.", "grandpa:wave grandma:go-up lighthouse.huge.huge | beach"],
    ["*Yo viví* aquí noches muy largas durante los huracanes.", "*I have lived* through very long nights here during the hurricanes.", "grandpa:proud lighthouse.huge.huge | beach storm", { voice: "man" }],
    ["*Yo vivía* en la ciudad cuando conocí a tu abuela.", "*I was living* in the city when I met your grandmother.", "man:give+flower woman:happy | street past", { voice: "man" }],
    ["Algún día *ustedes vivirán* aquí con las gaviotas.", "Someday *you'll live* here with the seagulls.", "grandpa:point lighthouse.huge.huge boy:surprise girl:happy | beach future"],
    ["¿*Tú vivirías* en un faro sin internet?", "*Would you live* in a lighthouse without internet?", "grandpa:ask emma:think lighthouse.huge.huge no laptop"],
  ],
  puzzle: "lighthouse.huge.huge emma:wave grandpa:wave | beach sunny",
});

import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["En el campo, *yo dependía* de una sola vaca.", "In the country, *I depended* on a single cow.", "ramon:drink+glass-of-milk cow | farm past", { voice: "man" }],
    ["*Tú* siempre nos *ofrecías* leche.", "*You were* always *offering* us milk.", "man:give+glass-of-milk boy:take girl:happy | farm past"],
    ["Cada primavera *nacía* un ternero en el establo.", "Every spring, *a calf was born* in the barn.", "cow cow.small | farm"],
    ["*Enviábamos* queso a nuestros primos de la ciudad.", "*We used to send* cheese to our cousins in the city.", "grandma:send package cheese-wedge | farm past", { voice: "woman" }],
    ["*Ustedes* me *forzaban* a cantarles a las vacas.", "*You used to force* me to sing to the cows.", "woman:point man:sing cow | farm past", { voice: "man" }],
    ["*Las vacas* se *morían* de risa.", "*The cows were dying* of laughter.", "cow!'¡Ja, ja!' cow!'¡Ja, ja!' man:shy | farm past"],
  ],
});

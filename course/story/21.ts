/*
 * Defines a short comic story as data and exports what story() makes of it. Each entry of lines
 * pairs a Spanish passage with its English, and the order of the entries is the order of the
 * telling. The joke rests on a narrator who misreads what he sees: he takes the firefighters for
 * hungry guests, while the reader understands that his chicken burns each Thursday. He never says
 * so himself, and an edit in either language must not let him.
 */
import { story } from "../lesson-format.ts";

export default story({
  title: ["Los jueves cocino yo", "Thursdays I Cook"],
  length: "Short",
  picture: "luis:cook~happy firefighter:run | kitchen",
  voice: "luis",
  lines: [
    [
      "Mi suegra dice que no sé cocinar. ¿Entonces por qué vienen los bomberos a mi casa todos los jueves, y vienen corriendo?",
      "My mother-in-law says I can't cook. Then why do the firefighters come to my house every Thursday, and why do they come running?",
    ],
    ["Nadie los invita. Pongo el pollo en el horno, toco un poco la trompeta, y ya están en la puerta.", "Nobody invites them. I put the chicken in the oven, I play a little trumpet, and there they are at the door."],
    [
      "Son seis hombres grandes, con casco y botas. Bruno, el primero, dice que mi casa es lo mejor de su semana.",
      "They're six big men, in helmets and boots. Bruno, the first one in, says my house is the best part of his week.",
    ],
    ["«¿Dónde está?», grita. «En el horno», le digo, y él corre a la cocina como un niño en Navidad.", "“Where is it?” he shouts. “In the oven,” I tell him, and he runs to the kitchen like a child at Christmas."],
    ["Después abren todas las ventanas, para que toda la calle lo huela. Yo nunca les pedí eso.", "Then they open all the windows, so that the whole street can smell it. I never asked them to do that."],
    ["Mis vecinos salen en pijama y miran hacia mi cocina con los ojos llenos de lágrimas.", "My neighbors come out in their pajamas and look up at my kitchen with tears in their eyes.", { alone: true }],
    ["Pero mi suegra cocina desde hace sesenta años, y nunca tiene una palabra buena para mí.", "But my mother-in-law has been cooking for sixty years, and she never has a kind word for me.", { alone: true }],
    ["«Luis, tu arroz suena cuando uno lo come», dice. ¡Claro que suena! Soy músico.", "“Luis, your rice makes noise when you eat it,” she says. Of course it does! I'm a musician."],
    ["Por eso este jueves la invito a cenar. Quiero que lo vea todo con sus propios ojos.", "So this Thursday I'm having her over for dinner. I want her to see it all with her own eyes."],
    ["Doña Carmen llega con un delantal debajo del abrigo y una olla de sopa. «Por si acaso», dice.", "Doña Carmen arrives with an apron under her coat and a pot of soup. “Just in case,” she says."],
    [
      "Le quito la sopa y le doy una silla, lejos del horno. Hoy hay pollo con arroz, mi especialidad.",
      "I take the soup away from her and give her a chair, far from the oven. Tonight it's chicken with rice, my specialty.",
    ],
    ["A las siete y diez levanta la nariz. «Luis, aquí huele raro». «Es la receta», le digo.", "At ten past seven she lifts her nose. “Luis, something smells funny.” “That's the recipe,” I tell her."],
    [
      "A las siete y cuarto ya no veo a mi suegra. Solo oigo su voz en el humo: «¡Luis, abre ese horno!»",
      "At a quarter past seven I can't see my mother-in-law anymore. I only hear her voice in the smoke: “Luis, open that oven!”",
    ],
    ["«Todavía no», le digo. «El pollo necesita calma». Miro el reloj. Los muchachos nunca llegan tan tarde.", "“Not yet,” I say. “A chicken needs peace and quiet.” I look at the clock. The guys are never this late."],
    [
      "¿Y si hoy no vienen? ¿Y si ya comieron en otra casa? Abro la ventana y saco la cabeza.",
      "What if they don't come today? What if they've already eaten at somebody else's house? I open the window and stick my head out.",
    ],
    [
      "Abajo solo están mis vecinos. Uno llora y grita algo por teléfono. ¡Está invitando a más gente!",
      "There's nobody down there but my neighbors. One of them is crying and shouting into his phone. He's inviting more people!",
    ],
    [
      "Y entonces la oigo, todavía lejos: la sirena. En toda mi vida de músico, nunca oí una nota tan linda.",
      "And then I hear it, still far away: the siren. In all my life as a musician, I've never heard such a beautiful note.",
    ],
    ["Seis hombres suben la escalera de dos en dos. Bruno ni saluda. Va derecho al pollo.", "Six men come up the stairs two at a time. Bruno doesn't even say hello. He goes straight for the chicken."],
    [
      "Doña Carmen está de pie, con la boca abierta. Por primera vez en doce años no sabe qué decir.",
      "Doña Carmen is standing there with her mouth open. For the first time in twelve years, she doesn't know what to say.",
    ],
    ["Le pongo una mano en el hombro. Detrás de Bruno, los otros suben algo muy largo por la escalera.", "I put a hand on her shoulder. Behind Bruno, the others are bringing something very long up the stairs."],
    ["«¿Ya ve, doña Carmen?», le digo. «Hasta traen su propia agua».", "“You see, Doña Carmen?” I say. “They even bring their own water.”"],
  ],
});

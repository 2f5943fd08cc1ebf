import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  title: ["Los verbos: El pasado reciente", "Verbs: The recent past"],
  intro: [
    "[Acabar de] and an infinitive tell what has just happened: [Acabo de comer], I just ate.",
    "It isn't a tense of its own, but you'll hear it every day.",
    "English puts *just* in front of the past tense. Don't do that in Spanish: [Solo comí] means I only ate.",
  ],
  sections: [
    {
      title: ["Acabar de", "Just"],
      skipsHeading: true,
      examples: [
        ["*Acabar de*", "*Just*", "clock luis:run"],
        ["*Yo acabo de lavar* el piso. ¡No entres con esos zapatos!", "*I just washed* the floor. Don't come in with those shoes on!", "ana:mop pablo:walk shoe | kitchen"],
        ["*Tú acabas de comer*. ¿Ya tienes hambre otra vez?", "*You just ate*. Are you hungry again already?", "ana:ask plate mateo:belly>hamburger"],
        ["¡Silencio! *Él acaba de dormirse*.", "Quiet! *He just fell asleep*.", "ana:whisper baby:sleep | bedroom night"],
        ["*Nosotros acabamos de cocinar* para diez, y vienen veinte.", "*We just cooked* for ten, and twenty are coming.", "emma:cook diego:surprised 20"],
        ["*Ustedes acaban de hablar* con la jefa. ¿Está de buen humor?", "*You just talked* to the boss. Is she in a good mood?", "man:ask ana:shrug businesswoman | office"],
        ["*Ellos acaban de cantar* la última canción, y la gente quiere otra.", "*They just sang* the last song, and people want another one.", "woman:sing man+guitar | theater"],
      ],
    },
  ],
});

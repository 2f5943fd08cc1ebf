import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["Los pronombres reflexivos", "Reflexive Pronouns"],
  intro: [
    "Some verbs end in [se]: [lavarse], [levantarse]. They are called reflexive, or pronominal, and they always bring a pronoun along: [me], [te], [nos] or [se].",
    "These pronouns look like object pronouns, but here you do something to yourself. [Lavo el carro] means I wash the car. [Me lavo] means I wash myself.",
    "Many Spanish verbs are reflexive where English adds nothing: [levantarse] simply means to get up. The pronoun goes before the verb: [Me levanto], I get up. Say only [Levanto], and people will ask what you are lifting.",
  ],
  sections: [
    {
      title: ["Me", "Myself"],
      examples: [
        ["*Me* levanto a las seis.", "I get (*myself*) up at six.", "emma:wake-up clock:6"],
        ["*Me* visto en cinco minutos.", "I get (*myself*) dressed in five minutes.", "pablo:dress span:5"],
        ["Siempre *me* pierdo en esta ciudad.", "I always get (*myself*) lost in this city.", "emma:search+map | street"],
      ],
      borrows: ["convo/45/20", ["verb/53/2", "me", "go to bed"], ["block/5/5", "me", "get up"], ["verb/89/3", "me", "sat down"]],
    },
    {
      title: ["Te", "Yourself (informal)"],
      examples: [
        ["¿*Te* afeitas todos los días?", "Do you shave (*yourself*) every day?", "man:shave | bathroom"],
        ["¿De quién *te* escondes?", "Who are you hiding (*yourself*) from?", "sofia:ask mateo:hide"],
        ["Si comes otro helado, *te* vas a enfermar.", "If you eat another ice cream, you'll get (*yourself*) sick.", "mateo:belly 3 ice-cream"],
      ],
      borrowedHint: "informal",
      borrows: [
        ["block/76/2", "te", "go to sleep"],
        ["convo/41/18", "te", "get up"],
        ["block/86/13", "-te", "sit"],
        ["verb/12/3", "te", "get up"],
        ["verb/49/2", "te", "getting dressed"],
        ["convo/57/23", "te", "staying"],
        ["verb/44/6", "te", "fall"],
        ["verb/56/5", "te", "have fun"],
        { sentence: ["convo/44/8", "te", "go"], fits: ["tú"] },
      ],
    },
    {
      title: ["Nos", "Ourselves"],
      examples: [
        ["Siempre *nos* sentamos en la primera fila.", "We always sit (*ourselves*) down in the front row.", "ana:sit luis:sit | cinema"],
        ["En mi familia *nos* reímos mucho.", "We laugh a lot in my family. (We laugh *ourselves* a lot.)", "luis:laugh ana:laugh sofia:laugh mateo:laugh"],
        ["El próximo mes *nos* mudamos a Chile.", "Next month we're moving to Chile. (We move *ourselves* to Chile.)", "ana:carry+box>chile truck"],
      ],
      borrows: ["block/77/4", ["verb/49/5", "nos", "get dressed"], ["verb/109/3", "nos", "woke up"], ["verb/56/2", "nos", "having fun"], ["verb/89/4", "nos", "sit"]],
    },
    {
      title: ["Se", "Varies"],
      heading: { english: "Himself / Herself\nYourself (formal) / Yourselves\nThemselves" },
      examples: [
        ["Mi abuelo *se* baña con agua fría y canta.", "My grandpa bathes (*himself*) in cold water and sings.", "ramon:bathe!musical-notes | bathroom"],
        ["Ella *se* casa en mayo.", "She's getting (*herself*) married in May.", "bride month:may"],
        ["¿Cómo *se* llama usted?", "What's your name? (How do you call *yourself*?)", "nurse:ask man+identification-card | hospital", { voice: "woman" }],
        ["¿Ustedes *se* divirtieron en la fiesta?", "Did you enjoy *yourselves* at the party?", "sofia:dance mateo:dance2 | party"],
        ["Ellos *se* preparan para su viaje.", "They're getting (*themselves*) ready for their trip.", "man:pack woman:pack"],
        ["Ellas *se* despiertan antes que el gallo.", "They wake (*themselves*) up before the rooster.", "woman:wake-up woman:wake-up rooster:sleep"],
      ],
      borrows: [
        ["block/86/14", "se", "fall asleep"],
        ["verb/49/4", "se", "getting dressed"],
        ["verb/53/5", "se", "go to bed"],
        ["verb/62/4", "se", "laughing"],
        ["verb/60/5", "se", "wakes up"],
      ],
    },
  ],
});

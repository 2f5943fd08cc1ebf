// Notes on the start covers of verb lessons. `*...*` is bold, `_..._` is green.

const toBe = "Spanish has two verbs for “to be”. *Estar* tells how somebody is, where things are, and what is going on right now.";
const toBeByNature = "Spanish has two verbs for “to be”. *Ser* tells who or what somebody is: name, family, job, origin, character. The time, the date and the place of an event take it too.";
const preteriteForHave = (spanish: string, english: string) => `\n\nIn much of Latin America the preterite also says what English says with “have”: *${spanish}* is “${english}”.`;
const toKnow =
  "Spanish has two verbs for “to know”.\n*Conocer*: to know people, pets and places, to be familiar with them; also to meet somebody for the first time.\n*Saber*: to know facts and information, and how to do something.";
const toHaveDone =
  "*Haber* means “to have”, but not as *tener* does: it helps other verbs into the perfect tenses.\n\nThe sentences show whole tenses. Pay attention to the forms of *haber*: with a past participle they give you the perfect tenses of every verb.";
const pleasing = (meaning: string, singular: string, plural: string) =>
  `Spanish says that something is ${meaning} to you. *Gustar* and *encantar* take *me*, *te*, *le*, *nos* or *les* for the person, and agree with the thing: singular for one thing, plural for several.\n\n${singular}\n${plural}\n\nTo stress who likes it, add *a mí*, *a ti*, *a él*: *A mí me gusta*, never “Yo me gusta”.`;

export const lessonCoverNotes: Record<number, string> = {
  1: toBe,
  2: toBe + preteriteForHave("Ya estuve aquí", "I have already been here"),
  3: toBe,
  4: toBeByNature,
  5: toBeByNature + preteriteForHave("Siempre fue amable", "He has always been kind"),
  6: toBeByNature,
  15: "The conditional of *querer* is rare: people use it to be very polite. The usual polite form is the imperfect subjunctive, *quisiera*. You will meet it in the conversation lessons.",
  60: toKnow,
  61: toKnow,
  64: "*Irse* is the verb *ir* with a reflexive pronoun. *Ir* is to go somewhere; *irse* is to leave. To leave something behind is *dejar*. When a train or a flight leaves, that is *salir*.",
  66: pleasing("pleasing", "Me gust*a* el café. (I like coffee.)", "Me gust*an* los perros. (I like dogs.)"),
  71: pleasing("delightful", "Me encant*a* la playa. (I love the beach.)", "Me encant*an* las flores. (I love flowers.)"),
  152: "The subjunctive joins two people and two verbs with *que*. Word for word, *Quiero que vengas* is “I want that you come”. English says: “I want you to come”. The subjunctive never states a fact. You will get a feeling for it by hearing it often. What calls for it is shown in _green_.",
  153: "A verb that follows a feeling is often in the subjunctive. Learn it by hearing it often. The feelings are shown in _green_.",
  154: "*Es*, an adjective and *que* make an impersonal expression: Es importante que... With few exceptions the subjunctive follows. The expressions are shown in _green_.",
  155: "A verb that follows a recommendation or a request is often in the subjunctive. The recommendations are shown in _green_.",
  156: "Most of these phrases say no: *No creo que...* takes the subjunctive, *Creo que...* does not. What calls for it is shown in _green_.",
  157: "*Ojalá* means “I hope” or “hopefully”, and English has no exact word for it. The subjunctive always follows, even without *que*. It is shown in _green_.",
  167: toHaveDone,
  168: toHaveDone,
  169: toHaveDone,
};

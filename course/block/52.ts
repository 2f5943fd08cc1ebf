import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["No", "Not"],
      narration: "To say that something is not so, put [no] before the verb.",
      examples: [
        ["Hablo español. *No* hablo francés.", "I speak Spanish. I *don't* speak French.", "man!spain no france", { fits: ["yo no"] }],
        ["Ana come carne. Su hermana *no* come carne.", "Ana eats meat. Her sister *doesn't* eat meat.", "ana:eat+meat lucia:eat+carrot"],
        ["Hoy es lunes. *No* es domingo.", "Today is Monday. It *isn't* Sunday.", "pablo:tired day:monday"],
        ["El gato duerme. El bebé *no* duerme.", "The cat is sleeping. The baby is *not* sleeping.", "cat:sleep baby | night"],
        ["Pablo sabe cantar. *No* sabe bailar.", "Pablo can sing. He *can't* dance.", "pablo:sing emma:dance", { fits: ["él no"] }],
        ["Valeria tiene dinero. *No* tiene tiempo.", "Valeria has money. She *doesn't* have time.", "valeria:run money clock", { fits: ["ella no"] }],
      ],
      borrows: [
        "convo/22/11",
        "block/4/1",
        "block/60/4",
        "verb/75/1",
        "verb/16/13",
        "convo/50/17",
        "convo/44/1",
        "convo/64/4",
        { sentence: "block/54/1", fits: ["ya no"] },
        "block/65/5",
        "verb/49/1",
        "block/65/6",
        "convo/33/2",
      ],
    },
    {
      title: ["No", "Before object pronouns"],
      narration: "When a pronoun such as [me], [te] or [lo] stands before the verb, [no] goes before the pronoun.",
      skipsHeading: true,
      examples: [
        ["Te veo, Emma. *No* te escucho.", "I can see you, Emma. I *can't* hear you.", "luis:listen mobile-phone emma:talk", { fits: ["yo no"] }],
        ["El perro me obedece. El gato *no* me obedece.", "The dog obeys me. The cat *doesn't* obey me.", "woman:point dog:sit cat:sleep"],
        ["Me gusta el café. *No* me gusta frío.", "I like coffee. I *don't* like it cold.", "ramon:sad+coffee coffee.cold"],
      ],
      borrows: ["verb/12/3", "convo/21/21", "block/53/6", "convo/72/29", "block/70/5"],
    },
  ],
});

import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  sections: [
    {
      title: ["No ... más", "No more / Not ... any more"],
      examples: [
        ["Carmen, *no* puedo comer *más*.", "Carmen, I ca*n't* eat any *more*.", "carmen:carry+cake luis:belly 3 plate", { fits: ["nada más"] }],
        ["*No* hay *más* leche.", "There's *no more* milk.", "girl:sad no milk | kitchen", { exercise: { english: "There is*n't* any *more* milk." } }],
      ],
      borrows: [["block/75/4", "_no_ ... más", "no ... more"], { sentence: ["verb/65/5", "_no_ ... más", "-n't ... anymore"], fits: ["nunca", "nunca más"] }],
    },
    {
      title: ["Nunca", "Never"],
      examples: [
        ["Mi jefa *nunca* llega tarde.", "My boss is *never* late.", "businesswoman:walk clock:8 | office", { fits: ["jamás"] }],
        ["*Nunca* es tarde para aprender.", "It's *never* too late to learn.", "ramon:read | classroom", { fits: ["jamás"] }],
      ],
      borrows: [
        { sentence: "vocab/37/7", fits: ["jamás"] },
        { sentence: "convo/14/16", fits: ["jamás"] },
        { sentence: "verb/164/1", fits: ["jamás"] },
        { sentence: "convo/4/9", fits: ["jamás"] },
        { sentence: "convo/47/19", fits: ["jamás"] },
        { sentence: "verb/95/6", fits: ["jamás"] },
        { sentence: "convo/57/14", fits: ["jamás"] },
      ],
    },
    {
      title: ["No ... nada", "Nothing"],
      examples: [
        ["*No* hay *nada* en el refrigerador.", "There's *nothing* in the refrigerator.", "pablo:sad refrigerator"],
        ["Emma *no* entiende *nada*, pero sonríe.", "Emma understands *nothing*, but she smiles.", "carmen:talk ramon:talk emma:smile"],
      ],
      borrows: [
        ["vocab/38/7", "_no_ ... nada", "nothing"],
        ["vocab/40/9", "_no_ ... nada", "nothing"],
        ["block/64/5", "_no_ ... nada", "nothing"],
        ["block/64/6", "_no_ ... nada", "nothing"],
      ],
    },
  ],
});

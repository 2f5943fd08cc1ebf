import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["No ... más", "No more / Not ... any more"],
      examples: [
        ["Carmen, *no* puedo comer *más*.", "Carmen, I ca*n't* eat any *more*.", "carmen:carry+cake luis:belly 3 plate"],
        ["*No* hay *más* leche.", "There's *no more* milk.", "girl:sad no milk | kitchen", { exercise: { english: "There is*n't* any *more* milk." } }],
      ],
    },
    {
      title: ["Nunca", "Never"],
      examples: [
        ["Mi jefa *nunca* llega tarde.", "My boss is *never* late.", "businesswoman:walk clock:8 | office"],
        ["*Nunca* es tarde para aprender.", "It's *never* too late to learn.", "ramon:read | classroom"],
      ],
    },
    {
      title: ["No ... nada", "Nothing"],
      examples: [
        ["*No* hay *nada* en el refrigerador.", "There's *nothing* in the refrigerator.", "pablo:sad refrigerator"],
        ["Emma *no* entiende *nada*, pero sonríe.", "Emma understands *nothing*, but she smiles.", "carmen:talk ramon:talk emma:smile"],
      ],
    },
  ],
});

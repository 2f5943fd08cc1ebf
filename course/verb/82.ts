import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Pablo quiere *reparar* la tostadora él solo.", "Pablo wants *to repair* the toaster by himself.", "pablo:repair toaster | kitchen"],
    ["¿*Tú estás reparando* la tostadora o la radio?", "*Are you repairing* the toaster or the radio?", "carmen:ask pablo:repair toaster radio"],
    ["*Reparé* la tostadora, pero ahora canta.", "*I repaired* the toaster, but now it sings.", "pablo:proud toaster musical-notes | kitchen", { voice: "man" }],
    ["Mientras *ustedes reparaban* la tostadora, yo me comí el pan.", "While *you were repairing* the toaster, I ate the bread.", "pablo:repair toaster luis:eat+bread | kitchen"],
    ["Mañana *repararemos* la puerta, la mesa y la pared.", "Tomorrow *we'll repair* the door, the table, and the wall.", "pablo+hammer luis+wrench door table wall", { voice: "man" }],
    ["Por otra taza de café, *yo repararía* toda la casa.", "For another cup of coffee, *I would repair* the whole house.", "pablo:drink+coffee house"],
  ],
  puzzle: "pablo:repair toaster carmen:laugh",
});

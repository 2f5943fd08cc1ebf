import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Quisiera *volar* como los pájaros.", "I'd like *to fly* like the birds.", "tom:look dove:fly dove:fly | park sunny"],
    ["Las maletas van a Lima, pero *nosotros volamos* a Quito.", "The suitcases are going to Lima, but *we're flying* to Quito.", "tom:surprise luggage emma:laugh | plane"],
    ["Durante la tormenta, *el avión voló* muy bajo.", "During the storm, *the plane flew* very low.", "airplane:fly | mountains storm"],
    ["*Yo volaba* por primera vez, y el piloto también.", "*I was flying* for the first time, and so was the pilot.", "tom:afraid pilot:afraid | plane", { voice: "man" }],
    ["*Las maletas volarán* mañana, si hay espacio.", "*The suitcases will fly* tomorrow, if there's room.", "luggage luggage airplane | airport tomorrow"],
    ["Perrito, con esas orejas *volarías* sin avión.", "Little dog, with those ears *you would fly* without a plane. (informal)", "tom:laugh dog | airport"],
  ],
  puzzle: "airplane:fly emma:wave | park sunny",
});

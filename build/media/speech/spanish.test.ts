import { expect, test } from "vitest";
import { respelledForLatinAmerica } from "./spanish.ts";

test.each([
  ["cinco zapatos", "sinco sapatos"],
  ["Cecilia García", "Sesilia Garsía"],
  ["una lección de acción", "una lecsión de acsión"],
  ["la piscina, la escena", "la pisina, la esena"],
  ["excelente", "exelente"],
  ["casa, chico, actor", "casa, chico, actor"],
  // A word that ends in z is stressed at its end: in s it needs the accent for that.
  ["feliz, arroz, nariz", "felís, arrós, narís"],
  ["luz, pez, juez", "lus, pes, jues"],
  ["lápiz, Gómez", "lápis, Gómes"],
])("%s is spoken as %s", (written, spoken) => {
  expect(respelledForLatinAmerica(written)).toBe(spoken);
});

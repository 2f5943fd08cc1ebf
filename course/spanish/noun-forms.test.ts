import { expect, it } from "vitest";
import { spanishBuildData } from "./language-build-data.ts";
import { feminineOfPerson, otherGenderOfPerson, pluralOfNounPhrase } from "./noun-forms.ts";

it.each([
  ["El avión", "Los aviones"],
  ["la luz", "las luces"],
  ["El joven", "Los jóvenes"],
  ["El lunes", "Los lunes"],
  ["El autobús", "Los autobuses"],
  ["El mes", "Los meses"],
  ["El menú", "Los menús"],
  ["El agua", "Las aguas"],
  ["el asta", "las astas"],
  ["el crimen", "los crímenes"],
  ["la papa al horno", "las papas al horno"],
  ["la memoria USB", "las memorias USB"],
  ["el acta de nacimiento", "las actas de nacimiento"],
  ["el país", "los países"],
  ["el paraguas", "los paraguas"],
  ["El oso polar", "Los osos polares"],
  ["La estación de tren", "Las estaciones de tren"],
  ["la nariz que moquea", "las narices que moquean"],
  ["la fecha límite", "las fechas límite"],
  ["el límite", "los límites"],
  ["el desorden", "los desórdenes"],
])("several of %s are %s", (one, several) => expect(pluralOfNounPhrase(one)).toBe(several));

it.each([
  ["El profesor", "La profesora"],
  ["el compañero de clase", "la compañera de clase"],
  ["El zapato", null],
  ["El cartero", null],
])("%s, and of a woman %s", (man, woman) => expect(feminineOfPerson(man)).toBe(woman));

it.each([
  ["El compañero de clase", ["la compañera de clase"]],
  ["El cliente", ["la clienta", "la cliente"]],
  ["la maestra", ["el maestro"]],
  ["La música", []],
  ["El vaso", []],
])("%s may be %j", (person, others) => expect(otherGenderOfPerson(person)).toEqual(others));

it.each([
  ["El sobrino", "Nephew", [["Los sobrinos", "Nephews"]]],
  ["la batería está baja", "the battery is low", []],
])("has no wrong forms of %s (%s)", (foreign, english, forms) => {
  expect(spanishBuildData.pluralsAndFeminines([foreign, english])).toEqual(forms);
});

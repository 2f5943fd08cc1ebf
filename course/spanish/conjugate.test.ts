/*
 * Compares the output of `conjugate` with full forms of verbs that need a spelling change, a stem
 * change or irregular forms. Three tables cover the tenses, the gerund with the participle, and
 * the orders, and each row becomes a test of its own. The persons of a tense are joined with
 * spaces into one string, so a failure shows the whole tense at once, and the order of the persons
 * is part of what is checked.
 */
import { describe, expect, it } from "vitest";
import { type Conjugation, conjugate } from "./conjugate.ts";

/**
 * Leaves the members that are an array of five persons, which `join` needs below. `imperative` is
 * an object, and the other two are single strings.
 */
type Tense = Exclude<keyof Conjugation, "imperative" | "gerund" | "participle">;

describe("the tenses of hard verbs", () => {
  // The forms run yo, tú, él, nosotros, ellos. The rows reach different rules: "averiguar" needs
  // "gü" before "e", "seguir" drops its "u" before "o", and "oír" loses the accent of its
  // infinitive in the future.
  it.each<[infinitive: string, tense: Tense, forms: string]>([
    ["llegar", "preterite", "llegué llegaste llegó llegamos llegaron"],
    ["averiguar", "subjunctive", "averigüe averigües averigüe averigüemos averigüen"],
    ["tocar", "subjunctive", "toque toques toque toquemos toquen"],
    ["empezar", "preterite", "empecé empezaste empezó empezamos empezaron"],
    ["empezar", "subjunctive", "empiece empieces empiece empecemos empiecen"],
    ["encontrar", "present", "encuentro encuentras encuentra encontramos encuentran"],
    ["jugar", "subjunctive", "juegue juegues juegue juguemos jueguen"],
    ["moler", "present", "muelo mueles muele molemos muelen"],
    ["enviar", "present", "envío envías envía enviamos envían"],
    ["continuar", "present", "continúo continúas continúa continuamos continúan"],
    ["pedir", "present", "pido pides pide pedimos piden"],
    ["pedir", "preterite", "pedí pediste pidió pedimos pidieron"],
    ["competir", "present", "compito compites compite competimos compiten"],
    ["mentir", "subjunctive", "mienta mientas mienta mintamos mientan"],
    ["dormir", "preterite", "dormí dormiste durmió dormimos durmieron"],
    ["seguir", "present", "sigo sigues sigue seguimos siguen"],
    ["elegir", "present", "elijo eliges elige elegimos eligen"],
    ["escoger", "subjunctive", "escoja escojas escoja escojamos escojan"],
    ["conocer", "present", "conozco conoces conoce conocemos conocen"],
    ["merecer", "subjunctive", "merezca merezcas merezca merezcamos merezcan"],
    ["traducir", "preterite", "traduje tradujiste tradujo tradujimos tradujeron"],
    ["traducir", "subjunctive", "traduzca traduzcas traduzca traduzcamos traduzcan"],
    ["leer", "preterite", "leí leíste leyó leímos leyeron"],
    ["caer", "preterite", "caí caíste cayó caímos cayeron"],
    ["oír", "present", "oigo oyes oye oímos oyen"],
    ["oír", "preterite", "oí oíste oyó oímos oyeron"],
    ["oír", "future", "oiré oirás oirá oiremos oirán"],
    ["incluir", "present", "incluyo incluyes incluye incluimos incluyen"],
    ["incluir", "preterite", "incluí incluiste incluyó incluimos incluyeron"],
    ["huir", "preterite", "hui huiste huyó huimos huyeron"],
    ["huir", "subjunctive", "huya huyas huya huyamos huyan"],
    ["oler", "present", "huelo hueles huele olemos huelen"],
    ["sonreír", "present", "sonrío sonríes sonríe sonreímos sonríen"],
    ["sonreír", "preterite", "sonreí sonreíste sonrió sonreímos sonrieron"],
    ["sonreír", "conditional", "sonreiría sonreirías sonreiría sonreiríamos sonreirían"],
    ["ser", "imperfect", "era eras era éramos eran"],
    ["ver", "present", "veo ves ve vemos ven"],
    ["decir", "preterite", "dije dijiste dijo dijimos dijeron"],
    ["decir", "subjunctive", "diga digas diga digamos digan"],
    ["poder", "subjunctive", "pueda puedas pueda podamos puedan"],
    ["querer", "conditional", "querría querrías querría querríamos querrían"],
    ["haber", "future", "habré habrás habrá habremos habrán"],
    ["dar", "present", "doy das da damos dan"],
    ["obtener", "preterite", "obtuve obtuviste obtuvo obtuvimos obtuvieron"],
    ["atraer", "subjunctive", "atraiga atraigas atraiga atraigamos atraigan"],
    ["tener que", "present", "tengo que tienes que tiene que tenemos que tienen que"],
    ["Despertarse", "present", "me despierto te despiertas se despierta nos despertamos se despiertan"],
  ])("%s, %s", (infinitive, tense, forms) => {
    // A joined string also suits forms of several words: "tengo que" and "me despierto" need no
    // quotes of their own in the table.
    expect(conjugate(infinitive)[tense].join(" ")).toBe(forms);
  });
});

// "Caerse" passes two rules: "ca" and "iendo" give "cayendo", and the attached pronoun then adds
// the accent. The vowel change by rule is for -ir verbs, so "pudiendo" has to come from the
// irregular forms of "poder".
it.each([
  ["caerse", "cayéndose", "caído"],
  ["vestirse", "vistiéndose", "vestido"],
  ["irse", "yéndose", "ido"],
  ["reírse", "riéndose", "reído"],
  ["seguir", "siguiendo", "seguido"],
  ["poder", "pudiendo", "podido"],
  ["dormir", "durmiendo", "dormido"],
  ["huir", "huyendo", "huido"],
  ["oler", "oliendo", "olido"],
  ["resolver", "resolviendo", "resuelto"],
  ["hacer", "haciendo", "hecho"],
])("gerund and participle of %s", (infinitive, gerund, participle) => {
  // `toMatchObject` looks at these two members only and ignores the tenses.
  expect(conjugate(infinitive)).toMatchObject({ gerund, participle });
});

it.each([
  ["tocar", "toca toques toque toquemos toquen"],
  ["obtener", "obtén obtengas obtenga obtengamos obtengan"],
  ["caerse", "cáete te caigas cáigase caigámonos cáiganse"],
  ["poner", "pon pongas ponga pongamos pongan"],
  ["quedarse", "quédate te quedes quédese quedémonos quédense"],
  ["asegurarse", "asegúrate te asegures asegúrese asegurémonos asegúrense"],
])("orders with %s", (infinitive, forms) => {
  // `Object.values` follows the order in which `conjugate` writes the keys: tú, no tú, usted,
  // nosotros, ustedes. Reordering that object breaks these rows even if the forms stay the same.
  expect(Object.values(conjugate(infinitive).imperative).join(" ")).toBe(forms);
});

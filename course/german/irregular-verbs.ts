// Each line: infinitive, present for "er" ("-" if regular), past for "er", participle. Verbs with a prefix such as "be"
// or "ver" need no line of their own.

const list = `
backen - backte gebacken
befehlen befiehlt befahl befohlen
beginnen - begann begonnen
beißen - biss gebissen
bieten - bot geboten
binden - band gebunden
bitten - bat gebeten
blasen bläst blies geblasen
bleiben - blieb geblieben
braten brät briet gebraten
brechen bricht brach gebrochen
brennen - brannte gebrannt
bringen - brachte gebracht
denken - dachte gedacht
empfehlen empfiehlt empfahl empfohlen
erschrecken erschrickt erschrak erschrocken
essen isst aß gegessen
fahren fährt fuhr gefahren
fallen fällt fiel gefallen
fangen fängt fing gefangen
finden - fand gefunden
fliegen - flog geflogen
fliehen - floh geflohen
fließen - floss geflossen
fressen frisst fraß gefressen
frieren - fror gefroren
geben gibt gab gegeben
gehen - ging gegangen
gelingen - gelang gelungen
gelten gilt galt gegolten
genießen - genoss genossen
geschehen geschieht geschah geschehen
gewinnen - gewann gewonnen
gießen - goss gegossen
graben gräbt grub gegraben
greifen - griff gegriffen
haben hat hatte gehabt
halten hält hielt gehalten
hängen - hing gehangen
heben - hob gehoben
heißen - hieß geheißen
helfen hilft half geholfen
kennen - kannte gekannt
klingen - klang geklungen
kommen - kam gekommen
kriechen - kroch gekrochen
laden lädt lud geladen
lassen lässt ließ gelassen
laufen läuft lief gelaufen
leiden - litt gelitten
leihen - lieh geliehen
lesen liest las gelesen
liegen - lag gelegen
lügen - log gelogen
messen misst maß gemessen
nehmen nimmt nahm genommen
nennen - nannte genannt
pfeifen - pfiff gepfiffen
raten rät riet geraten
reißen - riss gerissen
reiten - ritt geritten
rennen - rannte gerannt
riechen - roch gerochen
rufen - rief gerufen
scheiden - schied geschieden
scheinen - schien geschienen
schieben - schob geschoben
schießen - schoss geschossen
schlafen schläft schlief geschlafen
schlagen schlägt schlug geschlagen
schließen - schloss geschlossen
schmeißen - schmiss geschmissen
schmelzen schmilzt schmolz geschmolzen
schneiden - schnitt geschnitten
schreiben - schrieb geschrieben
schreien - schrie geschrien
schweigen - schwieg geschwiegen
schwimmen - schwamm geschwommen
schwören - schwor geschworen
sehen sieht sah gesehen
senden - sandte gesandt
singen - sang gesungen
sinken - sank gesunken
sitzen - saß gesessen
sprechen spricht sprach gesprochen
springen - sprang gesprungen
stechen sticht stach gestochen
stehen - stand gestanden
stehlen stiehlt stahl gestohlen
steigen - stieg gestiegen
sterben stirbt starb gestorben
stinken - stank gestunken
stoßen stößt stieß gestoßen
streiten - stritt gestritten
tragen trägt trug getragen
treffen trifft traf getroffen
treiben - trieb getrieben
treten tritt trat getreten
trinken - trank getrunken
tun tut tat getan
verderben verdirbt verdarb verdorben
vergessen vergisst vergaß vergessen
verlieren - verlor verloren
vermeiden - vermied vermieden
verschwinden - verschwand verschwunden
verzeihen - verzieh verziehen
wachsen wächst wuchs gewachsen
waschen wäscht wusch gewaschen
weisen - wies gewiesen
wenden - wandte gewandt
werben wirbt warb geworben
werden wird wurde geworden
werfen wirft warf geworfen
wiegen - wog gewogen
wissen weiß wusste gewusst
ziehen - zog gezogen
zwingen - zwang gezwungen
dürfen darf durfte gedurft
können kann konnte gekonnt
mögen mag mochte gemocht
müssen muss musste gemusst
sollen soll sollte gesollt
wollen will wollte gewollt
sein ist war gewesen`;

/**
 * The words after the infinitive on one line of the list. Just the form for "er" is stored for
 * each tense, so other persons have to be derived from it.
 */
interface IrregularForms {
  /**
   * Holds the "-" of the list as it stands, for instance for "beginnen". That is a non-empty
   * string, so a check for truth doesn't reveal a regular present.
   */
  presentOfEr: string;
  /**
   * The whole form with any ending it has: "fuhr" for "fahren", but "brachte" for "bringen".
   */
  pastOfEr: string;
  /**
   * Includes the "ge" where the listed verb has one: "gesprochen", but "begonnen".
   */
  participle: string;
}

/**
 * Maps each infinitive to its forms. Without the trim, the line break after the opening quote
 * would add an entry with an empty infinitive. If an infinitive is listed twice, the later line
 * wins.
 */
const verbs = new Map(
  list
    .trim()
    .split("\n")
    .map((line): [string, IrregularForms] => {
      // Fields are told apart by single spaces alone, so a doubled space would shift them. The
      // cast isn't checked when the code runs: a line with three words would leave the participle
      // undefined.
      const [infinitive, now, then, participle] = line.split(" ") as [string, string, string, string];
      return [infinitive, { presentOfEr: now, pastOfEr: then, participle }];
    }),
);

/** Matches a prefix such as "be" or "ver". Participles with these prefixes have no "ge": "besucht". */
const inseparablePrefix =
  /^(?:be|emp|ent|er|ge|miss|ver|zer|über(?!prüf$)|um(?=arm|geb)|unter|durch(?=quer|such)|hinter|wider|wieder(?=hol))(?=.{4})/;

/**
 * Returns the irregular forms of a verb, if it has any. For "versprechen" it returns those of "sprechen", and "ver" as
 * `before`.
 */
export function irregularFormsOf(verb: string): { irregular?: IrregularForms; before: string } {
  // The whole verb is looked up first, because some listed verbs begin like a prefix. "beginnen"
  // would otherwise be cut into "be" and "ginnen", which isn't in the list. The lookup is exact,
  // so the infinitive must be in small letters.
  const known = verbs.get(verb);
  if (known) return { irregular: known, before: "" };
  // At least four letters must follow the prefix, so "beten" isn't cut into "be" and "ten". A
  // separable prefix doesn't match: "ankommen" leaves this empty and gets no irregular forms.
  const before = inseparablePrefix.exec(verb)?.[0] ?? "";
  const irregular = verbs.get(verb.slice(before.length));
  // `before` is returned for regular verbs too: "besuchen" gives "be" alone. Spreading a false or
  // empty value adds no key, so `irregular` is then absent. "bereiten" shows why weakVerbs is
  // asked: "reiten" is in the list and would lend it "ritt".
  return { before, ...(before && irregular && !weakVerbs.has(verb) && { irregular }) };
}

/** Regular verbs that look like an irregular verb with a prefix: "beantragen" isn't conjugated like "tragen". */
const weakVerbs = new Set([
  "beantragen",
  "erheitern",
  "bereiten",
  "verbreiten",
  "begrenzen",
  "veranlassen",
  "beeilen",
]);

/**
 * Lists the German titles of the vocabulary topics, one a line, from which the course map makes
 * its shared vocabulary rows. "Gegensätze" stands on two lines in a row, so a title doesn't
 * identify a topic and the lines can't be reduced to a set. The text begins and ends with a line
 * break, which a plain split would turn into empty titles.
 */
export const vocabularyTopics = `
Wichtige Ausdrücke
Begrüßung und Abschied
Das Alphabet
Die Zahlen von null bis zwanzig
Die Zahlen von zwanzig bis zu einer Million
Die Ordnungszahlen
Die Farben
Gegensätze
Gegensätze
Die Mahlzeiten
Die Getränke
Das Obst
Das Gemüse
Fleisch, Fisch und Milchprodukte
Die Zutaten
Leckere Sachen
Die Haustiere
Die Tiere Afrikas
Die Tiere des Waldes
Die Tiere auf dem Bauernhof
Die Tiere des Meeres
Insekten und Spinnen
Wie spät ist es?
Die Zeit
Die Monate
Die Wochentage
Die Jahreszeiten
Das Haus
Die Küche
Das Badezimmer
Das Büro
Das Schlafzimmer
Das Wohnzimmer
Der Garten
Wie?
Wann?
Wie oft?
Wie viele?
Wohin?
Wer?
Das Restaurant
Der Flughafen
Die Finanzen
Die Gesundheit
Die Schule
Die Gefühle
Die Familie
Die Leute
Die Persönlichkeit
Das Aussehen
Das Auto
Die Straße
Die Verkehrsmittel
Die Welt
Orte in der Stadt
Wie komme ich zum Museum?
Wie ist das Wetter?
Die Natur
Der Himmel
Die Unterhaltung
Die Sportarten
Die Medien
Die Spielzeuge
Der Computer
Die Feste
Die Musikinstrumente
Die Werkzeuge
Der Bürobedarf
Sachen fürs Bad
Die Kleidung
Die Accessoires
Geschirr und Besteck
Die Anatomie
Der Körper
Das Gesicht
Die Berufe
Die Liebe
Die Notfälle
Die Fabelwesen
Die Formen
Die Materialien
Schreiben
Die Sprache
Das Gesetz
Die Motivation
Die Firma
`;

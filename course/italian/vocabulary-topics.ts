export const vocabularyTopics = `
Espressioni essenziali
I saluti
L'alfabeto
I numeri da zero a venti
I numeri dal venti al milione
I numeri ordinali
I colori
I contrari
I contrari
I pasti
Le bevande
La frutta
La verdura
La carne, il pesce e i latticini
Gli ingredienti
Le cose buone
Gli animali domestici
Gli animali dell'Africa
Gli animali del bosco
Gli animali della fattoria
Gli animali del mare
Gli insetti e i ragni
Che ore sono?
Il tempo
I mesi
I giorni della settimana
Le stagioni
La casa
La cucina
Il bagno
L'ufficio
La camera da letto
Il soggiorno
Il giardino
Come?
Quando?
Ogni quanto?
Quanti? Quante?
Dove?
Chi?
Il ristorante
L'aeroporto
Le finanze
La salute
La scuola
I sentimenti
La famiglia
La gente
Il carattere
L'aspetto fisico
La macchina
La strada
I mezzi di trasporto
Il mondo
I luoghi della città
Come arrivo al museo?
Che tempo fa?
La natura
Il cielo
Il divertimento
Gli sport
I mezzi di comunicazione
I giocattoli
Il computer
Le feste
Gli strumenti musicali
Gli attrezzi
Gli articoli da ufficio
Gli articoli da bagno
I vestiti
Gli accessori
I piatti e le posate
L'anatomia
Il corpo
La faccia
I mestieri
L'amore
Le emergenze
Le creature fantastiche
Le forme
I materiali
Scrivere
La lingua
La legge
La motivazione
L'azienda
`;

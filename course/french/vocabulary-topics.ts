/**
 * Lists the French vocabulary topics in one template string, one title to a line. The string
 * starts and ends with a line break, so splitting it without trimming gives an empty first and
 * last item. Titles may hold commas, apostrophes and question marks, which leaves the line break
 * as the separator. "Les contraires" stands on two lines in a row, so a title alone doesn't
 * identify a line.
 */
export const vocabularyTopics = `
Les expressions essentielles
Les salutations
L'alphabet
Les nombres de zéro à vingt
Les nombres de vingt à un million
Les nombres ordinaux
Les couleurs
Les contraires
Les contraires
Les repas
Les boissons
Les fruits
Les légumes
La viande, le poisson et les produits laitiers
Les ingrédients
Les bonnes choses
Les animaux de compagnie
Les animaux d'Afrique
Les animaux de la forêt
Les animaux de la ferme
Les animaux marins
Les insectes et les araignées
Quelle heure est-il ?
Le temps
Les mois
Les jours de la semaine
Les saisons
La maison
La cuisine
La salle de bains
Le bureau
La chambre
Le salon
Le jardin
Comment ?
Quand ?
À quelle fréquence ?
Combien ?
Où ?
Qui ?
Le restaurant
L'aéroport
Les finances
La santé
L'école
Les sentiments
La famille
Les gens
Le caractère
L'apparence physique
La voiture
La rue
Les transports
Le monde
Les lieux de la ville
Pour aller au musée, s'il vous plaît ?
Quel temps fait-il ?
La nature
Le ciel
Les loisirs
Les sports
Les médias
Les jouets
L'ordinateur
Les fêtes
Les instruments de musique
Les outils
Les fournitures de bureau
Les affaires de toilette
Les vêtements
Les accessoires
La vaisselle et les couverts
L'anatomie
Le corps
Le visage
Les métiers
L'amour
Les urgences
Les créatures fantastiques
Les formes
Les matières
Écrire
La langue
La loi
La motivation
L'entreprise
`;

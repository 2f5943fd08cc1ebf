/** Learners type them in lower case: "my name is john". Without this list the dictionary would correct it to "join". */
export const firstNames = `
Alex Alice Amanda Amy Andrew Andy Angela Anna Anne Anthony Barbara Ben Betty Bob Brian Carol Caroline Charles Charlie
Chris Christine Claire Dan Daniel Dave David Deborah Dennis Diana Donald Donna Dorothy Eddie Edward Elizabeth Ellen Emily
Emma Eric Fiona Fred Gary George Gordon Graham Greg Hannah Harry Heather Helen Henry Ian Isabel Jacob James Jane Janet
Jason Jean Jeff Jennifer Jenny Jerry Jessica Jim Jimmy Joan Joe John Johnny Jonathan Joseph Josh Joshua Judy Julia Julie
Karen Kate Katie Keith Kelly Kevin Kim Larry Laura Lauren Leo Lewis Liam Linda Lisa Liz Louis Louise Lucas Lucy Luke
Margaret Martin Mary Matt Matthew Megan Melissa Mia Michael Michelle Mike Molly Nancy Natalie Nathan Nicholas Nick Nicole
Noah Oliver Olivia Pamela Patricia Patrick Paul Paula Peter Phil Philip Rachel Ralph Rebecca Richard Rick Robert Roger Ross
Ruth Ryan Sally Sam Samantha Samuel Sandra Sara Sarah Scott Sean Sharon Simon Sophia Sophie Stephanie Stephen Steve Steven
Stuart Susan Teresa Thomas Tim Tina Toby Todd Tom Tommy Tony Tracy Vanessa Victoria Vincent Walter Wendy William Zoe`;

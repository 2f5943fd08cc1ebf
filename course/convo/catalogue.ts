// What each conversation must hold. Lines are counted from 1; speaker 1 says the odd ones.
// The situation ends with who the speakers are, where that is given. From 62 on it is one story: the traveler is
// tom, the friend valeria, out of her coat: "valeria.casual".

interface ConversationPlan {
  situation: string;
  lines: number;
  /** Lines of speaker 1 and of speaker 2 that "Quick response" asks for their reply. */
  prompts: [number, number];
  /** How many wrong replies are kept for the lines of speaker 1 and for those of speaker 2. */
  replies: [number, number];
  /** Lines that "Translation snap" neither asks nor offers; one in parentheses is offered all the same. */
  notAsked: number[];
  onlyOffered: number[];
}

const table = `
    lines  prompts  replies  not asked            situation
1   26     4/4      8/9      1,4,6,7,13,24        Strangers meet and talk about names, where they live, languages | 1 a visitor, 2 a local woman
2   25     3/6      10/7     1,2,5                Old friends meet again: work and studies
3   23     6/3      6/6      1,2,4,6              A friend comes to visit: a drink, plans for dinner | 1 the host
4   22     2/5      11/10    1                    An informal phone call about the caller's birthday party | 2 the caller. End the title in "(informal)"
5   25     6/5      9/12     1,4,22               Booking a room by phone | 1 the clerk, who greets with the hotel's name, Tavlo; 2 the guest
6   21     5/3      8/10     3,6,8,11,14          Checking in | 1 the receptionist, 2 the guest
7   17     3/2      7/7      -                    The room has not been cleaned | 1 the hotel, 2 the guest, a woman
8   23     3/6      10/9     22,23                Arriving at a restaurant, a table, a starter | 1 the waiter, who greets with the restaurant's name, Tavlo; 2 the guest
9   22     6/3      4/10     6,7,12,18,22         Ordering main course, dessert and drinks | 1 the waiter, 2 the guest
10  15     2/3      7/7      3,13,14,15           The bill, paying, leaving | 1 the waiter, 2 the guest
11  22     5/4      9/10     -                    Families, partners, children, pets
12  20     3/5      7/8      3,6,15               Hobbies, sports, music
13  21     5/5      7/7      2,12                 Two people talk about their jobs
14  19     1/4      8/6      14                   The weather and the forecast
15  21     1/4      10/10    1,8,9,21             A question for the teacher, the next exam | 1 the student, a woman; 2 the teacher
16  22     2/2      9/10     -                    Colleagues talk about others who are away, holidays, a meeting
17  24     2/9      9/9      23,24                Tourist information: tours, transport, maps, shows | 1 the clerk, 2 the visitor
18  22     7/3      7/8      8,22                 Sending a letter and a postcard | 1 the clerk, 2 the customer
19  21     7/1      4/8      20,21                Bank: depositing a check, withdrawing money, the balance | 1 the clerk, 2 the customer
20  26     6/1      9/12     5,8,12,13,16,18,26   Trouble breathing | 1 the doctor, 2 the patient
21  23     5/1      9/9      5,7,15               Medicine, and how to take it | 1 the customer, 2 the pharmacist
22  22     3/4      11/8     20,22                Fallen off a bicycle: the arm hurts | 1 the doctor, 2 the patient
23  25     3/3      10/9     4,10,12              A toothache | 1 the dentist, 2 the patient
24  24     4/2      8/6      1,17,23,24           Lost in town | 1 asks the way, 2 passes by
25  25     5/3      11/12    21,24,25             Renting a car | 1 the clerk, 2 the customer
26  21     2/5      9/6      5,15,19,21           The car won't start | 1 the driver, 2 passes by and helps
27  19     1/5      9/8      3,7,17,19            Calling a taxi | 1 the caller, 2 the dispatcher. Line 3 is only a name
28  26     5/3      12/12    1,2,6,20             A short taxi ride, and paying | 1 the passenger, 2 the driver
29  24     4/6      7/10     1,6,24               A return ticket for the train | 1 the clerk, 2 the traveler
30  22     2/6      10/7     9,15,21,22           Collecting a ticket, checking a bag | 1 the traveler, 2 the airline's clerk
31  18     5/0      6/8      4,8,16,18            Airport security | 1 the officer, 2 the traveler
32  24     2/4      11/10    14,22,24             The first flight, with the safety instructions | 1 the flight attendant, 2 the passenger
33  20     2/5      8/7      17,18                Choosing a mattress | 1 sells, 2 buys
34  25     6/3      6/12     6,18,21,25           Trying on pants | 1 sells, 2 buys
35  19     5/1      6/9      1,4,6,14             Paying at the checkout | 1 the cashier, 2 the customer
36  19     5/4      5/8      2,16,18              Late with a document: the next appointment | 1 arrives late, 2 the client
37  26     7/5      8/11     1,2,4,7,18           A job interview | 1 the employer, 2 wants the job
38  21     5/1      5/7      4,5,6                A call to someone who is in a meeting | 1 answers at the office, 2 insists. End the title in "(formal)"
39  24     7/2      7/9      1,6,8,11,12,22       Flirting over a drink, and meeting again
40  24     4/2      9/9      6,8,20,22,24         An evening together
41  20     6/3      8/6      2,9                  A couple in the morning | 1 brings coffee, 2 slept badly
42  31     1/7      7/11     8,12,16,20,24,31     Showing a new house | 1 the owner, 2 the visitor
43  21     2/5      5/7      -                    New in the building | 1 has just moved in, 2 the neighbor
44  26     8/1      6/9      11,13,24,25          A match at the stadium | one explains the rules, the other is puzzled
45  21     5/3      7/7      -                    Shoes that are elegant but comfortable | one sells, one buys
46  20     3/5      8/4      1,3,13,19            A birthday party: two guests bought the same present
47  26     2/8      13/8     1,26                 Car repair: the brakes
48  17     5/2      5/4      4,9,10,12,13,14      Gas station: filling up, oil, tires, paying
49  25     3/3      7/5      9,19,21              Modern art: a visitor mocks a painting in front of its painter
50  17     7/0      5/8      12,16                Fast food to take away | 1 the counter, 2 the customer
51  21     9/0      5/10     15,20                A witness of a robbery | 1 the police, 2 the witness
52  19     1/4      9/6      10                   After work: whose job is more stressful?
53  23     5/3      5/6      10,16,20,21,22,23    After school | 1 the father asks; 2 the daughter reminds him what day it is
54  19     4/3      7/5      10,13                The evening before: one went out, the other stayed home
55  18     5/5      8/4      13                   The weekend: a family day at the beach, and the next weekend
56  21     8/0      4/5      5                    Back from abroad: a missed flight, good food | 1 asks
57  24     10/0      9/11     4,24                 Back from a long flight with a free upgrade | 1 asks
58  20     4/1      4/5      4,7,18               Strange sounds: pronunciation
59  19     6/2      5/4      15                   Reading to practice: simple books, comics
60  27     7/2      10/13    -                    Watching TV with subtitles | lines 18 and 19 name Tavlo, the program that 2 learns with
61  24     4/5      5/4      22,24                No wish to go on learning | one the student, one the teacher
62  36     7/4      5/11     2,3,13,16,36         #1 The flight there: a drink, a snack, the toilets | 1 the flight attendant, 2 the traveler. Line 33 names the airline, Tavlo
63  24     3/5      9/5      6,16                 #2 To the hotel downtown, and a tip: the lookout on the hill | 1 the driver, 2 the traveler. Line 9 names the hotel, Tavlo
64  29     5/6      11/9     1,16,17,18           #3 He takes another guest for staff; they will see the lookout together | 1 the traveler, 2 the friend
65  28     5/4      5/5      7,10,13,14,28        #4 Where is the bus stop? | 1 the traveler; 2 the friend, from line 8 a passer-by who is no local, from line 12 a local
66  36     3/5      17/11    8,28                 #5 Ages, hometowns, jobs, up to the cable car | 1 the friend, 2 the traveler
67  26     6/4      8/6      3,4,7,21             #6 A tourist from a neighboring country: home, languages, plans | 1 the tourist, 2 the traveler
68  23     3/4      5/5      10,19,20             #7 Souvenirs, paid by card | 1 the traveler; 2 the friend, from line 6 the clerk
69  32     1/9      4/4      1,7,13,(32)          #8 She invites him: a table, drinks, starter, main dish, coffee | 1 the friend; 2 the traveler, from line 12 the waiter
70  31     6/4      8/11     9                    #9 Her children and husband, his parents and dog | 1 the traveler, 2 the friend
71  24     7/1      5/8      -                    #10 Plates, another coffee, the bill in cash, a tip | 1 the waiter, 2 the friend
72  35     7/3      7/9      7                    #11 This week's weather, tomorrow's forecast; where to spend her last day | 1 the traveler, 2 the friend
73  28     5/5      6/6      -                    #12 Walking to the main square: how each learned languages | 1 the friend, 2 the traveler, who in line 14 names the app Tavlo
74  26     7/1      5/8      -                    #13 She is a children's doctor, part time; her children's school | 1 the traveler, 2 the friend
75  32     6/1      8/11     -                    #14 Goodbye: phone numbers, the best season for a visit | 1 the traveler, 2 the friend
76  31     5/5      13/13    5,29                 #15 Flying home: whose seat is it? Travel tips | 1 the friend, 2 a passenger
77  27     4/3      11/8     1,25                 #16 She wakes up: sleeping on planes, films, jet lag | 1 the friend, 2 the passenger
78  33     7/1      9/5      9                    #17 Home: the trip, the weather, the new friend who learned with an app | 1 her husband, 2 the friend
`;

export const conversationCatalogue: Record<number, ConversationPlan> = Object.fromEntries(table.trim().split("\n").slice(1).map(planOf));

function planOf(row: string): [number, ConversationPlan] {
  const [number, lines, prompts, replies, notAsked, ...situation] = row.split(/\s+/);
  const numbers = (text: string) => (text.match(/\d+/g) ?? []).map(Number);
  const pair = (text: string) => numbers(text) as [number, number];
  return [
    Number(number),
    {
      situation: situation.join(" "),
      lines: Number(lines),
      prompts: pair(prompts!),
      replies: pair(replies!),
      notAsked: numbers(notAsked!.replace(/\(\d+\)/, "")),
      onlyOffered: numbers(/\(\d+\)/.exec(notAsked!)?.[0] ?? ""),
    },
  ];
}

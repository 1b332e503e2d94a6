/**
 * Builds the declarations that parents are asked to sign, from short ones of a sentence or two to
 * one of many paragraphs. `rules` becomes the numbered middle part of `camp`, and `camp` is the
 * text of the newest entry in `consents`; all of it is put together once, when the module loads,
 * so the three must stay in this order. Entries are tuples, read by position, and the remarks at
 * the end may be left out. `withdrawn` names its entry by the subject, so the two strings have to
 * be changed together.
 */
type Status = 'Pending' | 'Accept' | 'Reject';

/** How many days ago it was issued, its status, subject, text, and the school's remarks. */
export type SampleConsent = [number, Status, string, string, string?];

/**
 * Pairs of a title and its text. The titles carry no numbers, since `camp` counts them by their
 * place here: moving a pair renumbers the points after it. Some texts contain double quotes, an
 * apostrophe or the rupee sign, so they need escaping wherever they are put into JSON by hand.
 */
const rules = [
  [
    'Getting there',
    'The coaches leave the main gate at 6:30 am. Pupils who come later than that stay at school and are looked after in the library. Every coach has a first-aid box, a teacher and an attendant; seat belts stay fastened during the whole ride.',
  ],
  [
    'Meals',
    'The camp kitchen is vegetarian. Please tell the class teacher in writing of every allergy, also of those that seem harmless. Sweets, nuts and fizzy drinks stay at home.',
  ],
  [
    'Sleeping',
    'Pupils sleep in tents for six, girls and boys apart, each group beside the tent of a teacher. Lights go out at "nine sharp".',
  ],
  [
    'Water',
    "Nobody enters the river. The pool is open for an hour a day while a lifeguard stands beside it; pupils who can't swim stay in the shallow part.",
  ],
  [
    'Medicine',
    'Medicines are handed to the nurse in their own box, with the dose written on it. The nurse may give paracetamol against a fever; for everything else she calls you first.',
  ],
  [
    'Phones and money',
    "Phones stay at home. The teachers share a number on which you reach them day and night. Pocket money of up to ₹200 is enough for the last day's market.",
  ],
  [
    'Behaviour',
    'Whoever leaves the camp without a teacher, or puts others at risk, is collected by the parents on the same day. The fee is not returned.',
  ],
  [
    'Photos',
    'The school takes photos for its magazine. Write "no photos" on the packing list if your child should not be on them.',
  ],
  [
    'Costs',
    'The camp costs ₹4,850. It covers the ride, all meals, the tents and the guides. The amount stands among your fees from the day on which you accept.',
  ],
  [
    'If plans change',
    'Heavy rain may shorten the camp. You will then hear of the new time of arrival by SMS, and pupils wait at school until they are collected.',
  ],
];

/**
 * Gives thirteen paragraphs with a blank line between them: two to open, the ten rules and one to
 * close. A single line break parts a title from its text, so the fourth rule, at place 3, begins
 * with "4. Water" and goes on in the next line. Whoever shows this text has to keep its line
 * breaks, or the points run together.
 */
const camp = [
  'Dear parents,',
  'Class teachers and three guides take the pupils to "Camp Riverstone" for two nights. Please read all of this before you sign: with your signature you agree to each point.',
  ...rules.map(([title, text], place) => `${place + 1}. ${title}\n${text}`),
  'I have read this declaration, have told the school of every illness and allergy of my child, and agree that my child takes part.',
].join('\n\n');

/** The oldest first, as the school lists them. */
export const consents: SampleConsent[] = [
  [
    74,
    'Accept',
    'Photos in the school magazine',
    'The school may print photos of my child in its yearly magazine.',
  ],
  [
    52,
    'Reject',
    'Evening practice of the choir',
    'My child stays for choir practice until 6:30 pm on Tuesdays and goes home by the late bus.',
    'Please answer by Friday',
  ],
  [
    23,
    'Accept',
    'Eye test at school',
    'An optician looks at the eyes of all pupils. The test takes ten minutes, does not hurt and costs nothing.',
  ],
  [
    9,
    'Pending',
    'Medicine during school hours',
    'The school nurse may give my child paracetamol against a fever or pain, once a day at most, and tells me of it on the same day.',
  ],
  [
    6,
    'Pending',
    'Visit to the water park',
    'The class spends Saturday at the water park. Pupils bring a towel, a cap and a lunch box.',
  ],
  [
    4,
    'Pending',
    'Visit to the science museum',
    'The class visits the science museum on Thursday from 9 am to 2 pm. The ride and the tickets are free.',
    'Bring the "blue" form, too',
  ],
  [1, 'Pending', 'Three days at Camp Riverstone', camp],
];

/** The school withdraws this one before anybody can answer it. */
export const withdrawn = 'Visit to the water park';

/**
 * What the classes learn, by stage: "Chapter: topic | topic (subtopic; subtopic)". A class takes five
 * chapters of each subject and begins at a place of its own.
 */
type Subjects = readonly (readonly [name: string, ...chapters: string[]])[];

/**
 * For classes 1 to 5. Each subject has six chapters, one more than a class takes, so classes that
 * begin at different places can differ in what they learn. The marks between the parts are
 * reserved: "The Kind Baker: The story (Beginning; Ending) | Opposites | Capital letters" is one
 * chapter with three topics, the first of which has two subtopics. A colon, bar, semicolon or
 * bracket inside a title would be taken for such a mark, while commas are free, as in "He, she and
 * they".
 */
const primary: Subjects = [
  [
    'English',
    'A Visit to the Farm: New words (Animals; Tools; Sounds) | Reading aloud | Naming words',
    'The Kind Baker: The story (Beginning; Ending) | Opposites | Capital letters',
    'Rain on the Roof: The poem | Rhyming words (Long sounds; Short sounds)',
    'My Family Album: Describing people | He, she and they (At home; At school)',
    'Letters from Grandma: Writing a letter (Greeting; Closing line) | Polite words',
    'The Lost Kite: Telling a story | Yesterday and today',
  ],
  [
    'Mathematics',
    'Numbers up to a Thousand: Place value (Ones and tens; Hundreds) | Before and after | Skip counting',
    'Adding and Taking Away: With carrying (Two digits; Three digits) | Word problems',
    'Shapes around Us: Corners and sides | Patterns (Rangoli; Tiles)',
    'Time and Calendar: Reading a clock (Half past; Quarter to) | Days and months',
    'Money at the Market: Coins and notes | Making change',
    'Sharing Equally: Halves and quarters | Times tables (Two to five; Six to ten)',
  ],
  [
    'EVS',
    'Plants Are Our Friends: Parts of a plant (Root; Stem; Leaf) | Seeds and sprouts | Who eats plants?',
    'Water for Everyone: Where water comes from | Saving water (At home; In the garden)',
    'Animal Homes: Nests and burrows (Birds; Rabbits) | Caring for pets',
    'Food We Eat: Grains and pulses | A healthy plate',
    'Our Neighbourhood: People who help us (Postman; Nurse) | Road safety',
    'The Sky Above: Sun and moon | Seasons (Summer; Monsoon; Winter)',
  ],
];

/**
 * For classes 6 to 10. History has just five chapters where the other subjects have six, so every
 * class gets all of them, and one that doesn't begin at the first must go round to the front to
 * reach five. A subject with fewer than five could not fill a class without repeating itself. The
 * apostrophes within the titles are the curly ones, which need no escaping in these strings; a
 * search for such a title has to use the same character.
 */
const middle: Subjects = [
  [
    'English',
    'A Letter to the Editor: Formal letters (Opening; Body; Closing) | Tone and register | Practice letters',
    'The Road Not Taken: The poem line by line (First stanza; Last stanza) | Figures of speech | The poet’s life',
    'Tenses in a Story: Past and present perfect | Reported speech (Questions; Commands)',
    'The Fun They Had: Summary | Characters (Margie; Tommy) | Schools of the future',
    'Writing a Diary Entry: Voice | Dates and places',
    'Debate and Speech: Opening strongly | Arguments (For; Against)',
  ],
  [
    'Mathematics',
    'Number Systems: Rational numbers (Fractions; Decimals) | Irrational numbers | The number line',
    'Polynomials: Degree and terms | Remainder theorem (Proof; Examples) | Factorising',
    'Triangles: Congruence (SSS; SAS; ASA) | Inequalities in a triangle',
    'Linear Equations: One variable | Two variables (Table of values; Graph)',
    'Statistics: Mean, median and mode | Bar graphs and histograms',
    'Circles: Chords and arcs | Angles in a circle',
  ],
  [
    'Science',
    'Life Processes in Plants: Photosynthesis (Light reaction; Role of chlorophyll; Test for starch) | Transpiration | Respiration in plants',
    'The Cell: Discovery of the cell | Parts of a cell (Nucleus; Cytoplasm; Cell wall) | Plant and animal cells',
    'Force and Motion: Speed and velocity | Newton’s laws (First law; Second law; Third law)',
    'Matter around Us: Solids, liquids and gases | Evaporation (Why clothes dry; Cooling)',
    'Sound: How sound travels | Echo and pitch',
    'Light: Reflection (Plane mirrors; Curved mirrors) | Refraction',
  ],
  [
    'History',
    'The French Revolution: Causes (Taxes; Hunger) | The storming of the Bastille | Rights of citizens',
    'The Revolt of 1857: How it began | Leaders (Rani Lakshmibai; Tatya Tope)',
    'Forest Society: Life in the forests | Colonial laws',
    'The Harappan Cities: Streets and drains | Seals and script',
    'The Mughal Court: Akbar’s ministers | Painting and buildings',
  ],
];

/**
 * For classes 11 and 12; `subjectsOf` tests for these first, because a grade over 10 is also over
 * 5. Each subject has five chapters, the number that a class takes. With the three subjects of
 * `forAll` after them, such a class has seven, from Physics to Value Education. English and
 * Mathematics go by the same names in all three stages but have other chapters in each, so a
 * subject's name alone does not tell which chapters belong to it: the grade is needed, too.
 */
const senior: Subjects = [
  [
    'Physics',
    'Units and Measurement: Dimensions (Checking equations; Deriving units) | Errors | Significant figures',
    'Laws of Motion: Momentum | Friction (Static; Kinetic) | Circular motion',
    'Gravitation: Kepler’s laws | Escape speed',
    'Waves: Transverse and longitudinal | Beats (Two tuning forks; Formula)',
    'Electrostatics: Coulomb’s law | Electric field lines',
  ],
  [
    'Mathematics',
    'Sets and Functions: Venn diagrams (Union; Intersection) | Domain and range',
    'Limits and Derivatives: Limits by graph | First principles (Powers; Sine)',
    'Probability: Events | Conditional probability (Tree diagrams; Bayes)',
    'Matrices: Adding and multiplying | Determinants',
    'Conic Sections: Parabola | Ellipse',
  ],
  [
    'Chemistry',
    'Structure of the Atom: Bohr’s model (Energy levels; Spectra) | Quantum numbers | Orbitals',
    'Chemical Bonding: Ionic bonds | Covalent bonds (Sigma; Pi)',
    'Equilibrium: Le Chatelier’s principle | Acids and bases',
    'Hydrocarbons: Alkanes | Alkenes and alkynes',
    'Thermodynamics: Enthalpy | Spontaneous change',
  ],
  [
    'English',
    'The Portrait of a Lady: Summary | The grandmother (At the village; In the city)',
    'Note-Making: Headings and points | Abbreviations',
    'A Photograph: The poem | Time and memory',
    'Business Letters: Enquiries | Complaints',
    'Reading for the Board Paper: Unseen passages | Vocabulary',
  ],
];

/** Every class has these too. The last one goes by no picture of its own. */
const forAll: Subjects = [
  [
    'Hindi',
    'Hamara Gaon: Shabdarth | Prashn aur Uttar (Chhote prashn; Lambe prashn)',
    'Vasant: Kavita paath | Paryayvachi shabd',
    'Mera Priya Tyohar: Anuchhed lekhan | Muhavare',
    'Chidiya ki Kahani: Kahani | Sangya aur sarvanam',
    'Patra Lekhan: Aupcharik patra | Anaupcharik patra',
  ],
  ['Art and Craft'],
  [
    'Value Education',
    'Honesty: A story from the Panchatantra | What would you do?',
    'Sharing: Lunch break | Helping at home',
    'Respect for Nature: One tree each | Festivals without smoke',
    'Courage: Speaking up | Trying again',
    'Patience: Waiting for mangoes | Slow and steady',
  ],
];

/** The subjects of a class, from 1 to 12, before those that are made up of numbers. */
export const subjectsOf = (grade: number): Subjects => [
  ...(grade > 10 ? senior : grade > 5 ? middle : primary),
  ...forAll,
];

/**
 * Fifteen names; the two spread lists only break the row and give one flat array. With the ten
 * themes they make the 150 chapters of `generalKnowledge`, all themes of one state before the next
 * state begins. The chapter at index 23 is thus from the third state and the fourth theme: "Dances
 * of Assam". One more state adds ten chapters, and a new one in the middle moves all chapters
 * after it.
 */
const states = [
  ...['Kerala', 'Punjab', 'Assam', 'Gujarat', 'Odisha', 'Bihar', 'Goa', 'Sikkim', 'Rajasthan'],
  ...['Tamil Nadu', 'Karnataka', 'Uttarakhand', 'Maharashtra', 'West Bengal', 'Himachal Pradesh'],
];
/**
 * Used twice, and read while the module loads, so it has to stand above both lists.
 * `generalKnowledge` puts a theme at the start of a title, hence the capitals; `quizRounds` puts
 * it after a comma and makes it lower case. There the themes take turns: index 13 leaves 3 and
 * gives "Round 14, dances", and each theme comes up twenty times in 200 rounds. Another theme
 * would add fifteen chapters, one for each state, but leave the number of rounds as it is.
 */
const themes = [
  ...['Rivers', 'Festivals', 'Cities', 'Dances', 'Birds', 'Monuments', 'Dishes', 'Crafts'],
  ...['Rulers', 'Forests'],
];

/** 150 chapters of general knowledge. */
export const generalKnowledge = states.flatMap(state =>
  themes.map(theme => `${theme} of ${state}: Ten questions | Answers`),
);

/** The 200 topics of its first chapter, which also has 800 resources. */
export const quizRounds = Array.from(
  {length: 200},
  (_, round) => `Round ${round + 1}, ${themes[round % themes.length]!.toLowerCase()}`,
);

/** Records as schools have them too: without a file, with a broken one, with an address that is none. */
export const oddResources = {
  document: [
    ['Holiday worksheet (file to follow)', '{}'],
    ['Old question paper', '{"filename": "Old question paper.pdf", "cloud_front_serv'],
    ['Model answers', '{"filename": "Model answers.pdf"}'],
    ['Worksheet of the library', '{}', 'greenvalley.example/library/worksheet'],
  ],
  video: [
    ['Recording of Tuesday’s lesson', ''],
    ['A film that has left YouTube', 'https://www.youtube.com/watch?v=gone0000001'],
  ],
  audio: [
    ['Dictation for Friday', '{}'],
    ['Recording of the poem', '', 'greenvalley.example/library/poem'],
  ],
  link: [
    ['Reading corner', 'see the blue book, page 12'],
    ['Class blog', ''],
  ],
} as const;

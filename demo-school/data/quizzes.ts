/*
 * Builds the question papers and the live quizzes of the sample school when the module loads.
 * Questions come from a written list of 18, and from `sum`, which makes up arithmetic for every
 * number beyond it; `paper` joins the two, so a quiz can be of any length. The quizzes then add
 * time, kind and special cases to a paper. Because all of this runs at load, the helpers and
 * `written` have to stand above `liveQuizzes`.
 */
import {fileAt} from '../core/files';

/** `right` is the place of the right option; a question without options takes a written answer. */
export type PaperQuestion = {
  /**
   * HTML, so a literal `<` has to be written as `&lt;`.
   */
  text: string;
  options?: string[];
  /**
   * Counts from zero, so 0 is a valid answer and must not be tested for truth.
   */
  right?: number;
  /**
   * Set here only on questions with a written answer; `choice` leaves it out unless `more` brings
   * it.
   */
  marks?: number;
  /** a file of the question */
  file?: string;
  /**
   * Shown as HTML too: one sample holds `3 &lt; 4 &lt; 5`.
   */
  solution?: string;
};

/**
 * The options are split at a bar with a blank on both sides, so an option may hold HTML but not
 * that sequence. '2 | 4 | 8 | 32' with `right` 1 makes 4 the answer. `more` is spread last and
 * would override the fields before it.
 */
const choice = (text: string, options: string, right: number, more?: Partial<PaperQuestion>) => ({
  text,
  options: options.split(' | '),
  right,
  ...more,
});

/**
 * The result is used both inside a question and as an option, so it must not contain ` | `.
 */
const picture = (name: string, alt: string) =>
  `<img src="${fileAt(name)}" alt="${alt}" width="200">`;

/**
 * Joined with `<br>` and not with paragraphs, since the verse is placed inside a `<p>`.
 */
const poem = [
  'The woods are wide, the path is thin,',
  'the evening calls the swallows in;',
  'a lantern by the river gate',
  'still burns for those who travel late.',
].join('<br>');

/**
 * Stands after the closing `</p>` of its question, as HTML doesn't allow a table in a paragraph.
 * Venus has the longest day, 5832 hours, which is why `right` is 2 there.
 */
const planets =
  '<table border="1"><tr><th>Planet</th><th>Moons</th><th>Day in hours</th></tr>' +
  '<tr><td>Mars</td><td>2</td><td>24.6</td></tr><tr><td>Jupiter</td><td>95</td><td>9.9</td></tr>' +
  '<tr><td>Venus</td><td>0</td><td>5832</td></tr></table>';

/**
 * One half plus x² equals the root of 16, which is 4; so x² is 3.5, the first option of its
 * question.
 */
const equation =
  '<math xmlns="http://www.w3.org/1998/Math/MathML"><mfrac><mn>1</mn><mn>2</mn></mfrac><mo>+</mo>' +
  '<msup><mi>x</mi><mn>2</mn></msup><mo>=</mo><msqrt><mn>16</mn></msqrt></math>';

/** As teachers' editors write them: pasted styles, blanks as entities, pictures, tables, formulas. */
const written: PaperQuestion[] = [
  choice(
    '<P>What&nbsp;is the <b>capital</b> of India?</P>',
    'Mumbai | New Delhi | Kolkata | Chennai',
    1,
  ),
  choice('<p>What is the value of 16<sup>1/2</sup>?</p>', '2 | 4 | 8 | 32', 1),
  choice(
    `<p>Which value of x<sup>2</sup> solves the equation?</p><p>${equation}</p>`,
    '3.5 | 4 | 12 | 15.5',
    0,
  ),
  {
    text: `<p>Read the verse and say in your own words who the lantern is for.</p><p>${poem}</p>`,
    marks: 4,
    solution: 'For the travellers who come home late.',
  },
  choice(
    `<p style="font-family:Arial;font-size:12pt"><span style="color:#111">The table shows three planets. Where does a day last longest?</span></p>${planets}`,
    'Mars | Jupiter | Venus | All alike',
    2,
  ),
  choice(
    `<p>What do the children in the picture do?</p>${picture('tree-planting.png', 'Children in a garden')}`,
    'They plant a tree | They play cricket | They paint | They sell books',
    0,
  ),
  choice('<p>Water is written as</p>', 'H<sub>2</sub>O | CO<sub>2</sub> | O<sub>2</sub> | NaCl', 0),
  {
    text: '<p>Describe the experiment of the sheet in three steps. Add a photo of your drawing.</p>',
    marks: 5,
    file: 'experiment-sheet.pdf',
    solution: 'Fill the glass, lay the card on it, turn both around.',
  },
  choice('<p>Listen to the recording. Which bird sings?</p>', 'Koel | Crow | Owl | Peacock', 0, {
    file: 'morning-song.wav',
  }),
  choice(
    '<p>Watch the film: why does the ball jump lower each time?</p>',
    'It gets lighter | Each bounce takes some of its energy | The ground moves | Nobody knows',
    1,
    {
      file: 'bouncing-ball.mp4',
    },
  ),
  choice(
    '<p>Open the picture: which event does it announce?</p>',
    'Book fair | Sports day | Art exhibition | Annual day',
    0,
    {
      file: 'book-fair.png',
    },
  ),
  choice(
    '<p>Read https://www.rainfall.example/monsoon before you choose. When does the monsoon reach Kerala?</p>',
    'Early June | Late August | December | March',
    0,
  ),
  {
    text: '<p>Is it true that 3 &lt; 5 and 5 &gt; 4? Write the two statements as one.</p>',
    marks: 2,
    solution: '3 &lt; 4 &lt; 5',
  },
  choice('<p>Which of these is <i>not</i> a primary colour?</p>', 'Red | Green | Blue | Yellow', 1),
  choice(
    '<p>Who wrote the national song of India?</p>',
    'Rabindranath Tagore | Bankim Chandra Chattopadhyay | Sarojini Naidu | Muhammad Iqbal',
    1,
  ),
  choice(
    `<p>Which picture shows a sport?</p>`,
    `${picture('cricket-final.png', 'First picture')} | ${picture('science-fair.png', 'Second picture')}`,
    0,
  ),
  {
    text: '<p>Why do we see lightning before we hear thunder?</p>',
    marks: 3,
    solution: 'Light travels much faster than sound.',
  },
  choice('<p>The longest river of India is the</p>', 'Yamuna | Godavari | Ganga | Narmada', 2),
];

/** Mental arithmetic, different for every number. */
const sum = (number: number): PaperQuestion => {
  // For number 22: 110 % 12 is 2 and 154 % 9 is 1, so the factors are 9 and 4.
  const [one, other] = [7 + ((number * 5) % 12), 3 + ((number * 7) % 9)];
  const right = one * other;
  const place = number % 4;
  // The options climb in equal steps and hit the product exactly at `place`. For number 22 the
  // product is 36, the place 2 and the step 2, which gives 32, 34, 36, 38. The step is at least 1,
  // so no two options are equal, and as the product is at least 21 and at most 9 is taken off,
  // none is negative.
  const options = [0, 1, 2, 3].map(at => String(right + (at - place) * (1 + (number % 3))));
  return {text: `<p>What is ${one} × ${other}?</p>`, options, right: place};
};

/** So many questions, from the `from`th on; sums fill up. */
export const paper = (count: number, from = 0): PaperQuestion[] =>
  Array.from({length: count}, (_, at) => written[from + at] ?? sum(from + at));

/**
 * Each of the five kinds has at least one quiz in `liveQuizzes`; a new kind needs a sample there
 * to be seen.
 */
export type Kind = 'plain' | 'group' | 'consolidated' | 'proctored' | 'proctoredConsolidated';

export type LiveQuiz = {
  subject: string;
  title: string;
  kind: Kind;
  /**
   * The time for one attempt, apart from `window`: the Half-Yearly Examination gives 90 minutes
   * within a span of six hours.
   */
  minutes: number;
  /**
   * The order counts, because `answered` and `groups` refer to the questions by place and by
   * number.
   */
  questions: PaperQuestion[];
  /** start and end in hours from now; without them it runs with the dashboard's alert */
  window?: [number, number];
  /** the first number of its questions */
  firstNumber?: number;
  /** for group tests: name, number of questions, how many may be answered */
  groups?: [string, number, number][];
  /** questions that were answered on an earlier day, by their places */
  answered?: number[];
  /** answer sheets that were handed in before, by their numbers */
  sheets?: Record<number, string>;
};

/**
 * Negative hours lie in the past: [-2, 4] began two hours ago, [24, 26] opens tomorrow. The 60
 * questions of the examination are the 18 written ones and 42 sums, and its places 0, 3 and 7 are
 * answered already. The question counts of the groups have to add up to the paper: 5 + 0 + 4 is 9,
 * with Section B left empty. With `firstNumber` 11 the six questions of the Watched Test are
 * numbered 11 to 16.
 */
export const liveQuizzes: LiveQuiz[] = [
  {subject: 'Mathematics', title: 'Quick Check', kind: 'plain', minutes: 45, questions: paper(8)},
  {
    ...{subject: 'Science', title: 'Half-Yearly Examination', kind: 'plain', minutes: 90},
    questions: paper(60),
    window: [-2, 4],
    answered: [0, 3, 7],
  },
  {
    ...{subject: 'General Knowledge', title: 'Two Minutes', kind: 'plain', minutes: 2},
    questions: paper(3, 13),
    window: [-1, 5],
  },
  {
    ...{subject: 'English', title: 'Reading Night', kind: 'plain', minutes: 600},
    questions: paper(4, 3),
    window: [-26, 26],
  },
  {
    ...{subject: 'Social Science', title: 'Rivers and Mountains', kind: 'plain', minutes: 30},
    questions: paper(5, 12),
    window: [24, 26],
  },
  {
    ...{subject: 'Science', title: 'Sections A to C', kind: 'group', minutes: 40},
    questions: paper(9, 2),
    window: [-1, 3],
    groups: [
      ['Section A: Physics', 5, 2],
      ['Section B: Essays', 0, 1],
      ['Section C: Nature', 4, 4],
    ],
  },
  {
    ...{subject: 'Mathematics', title: 'Written Paper', kind: 'consolidated', minutes: 60},
    questions: paper(12),
    window: [-1, 3],
    sheets: {1: 'art-exhibition.png', 3: 'experiment-sheet.pdf'},
  },
  {
    ...{subject: 'English', title: 'Watched Test', kind: 'proctored', minutes: 30},
    questions: paper(6, 3),
    window: [-1, 3],
    firstNumber: 11,
  },
  {
    ...{subject: 'Hindi', title: 'Watched Essay', kind: 'proctoredConsolidated', minutes: 45},
    questions: paper(4, 3),
    window: [-1, 3],
    firstNumber: 5,
  },
];

/**
 * Plain text, unlike the questions, and without subject or number.
 */
export const completedTitles = [
  'Unit Test',
  'Weekly Quiz',
  'Chapter Test',
  'Olympiad Practice',
  'Revision',
];

/**
 * What it says of saving, bookmarks and the end of time describes the quiz page, so it has to
 * change together with that page.
 */
export const instructions =
  '<p>Read every question before you answer.</p><ul><li>Your answer is saved when you go on to the next question.</li>' +
  '<li>The bookmark reminds you to come back to a question.</li><li>The test ends by itself when its time is over.</li></ul>' +
  '<p><b>Good luck!</b></p>';

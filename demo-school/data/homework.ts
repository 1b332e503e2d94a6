/**
 * The subject's place among the teachers, title, text, files, and what is wanted: days until the
 * deadline, "never" for an answer without one, nothing when no answer is wanted. Texts that begin with
 * "<" are HTML already.
 */
export type SampleHomework = {
  /**
   * Counts from 0. `homework` goes up to 9 while `syllabus` ends at 7, so a lookup there can come
   * back undefined.
   */
  subject: number;
  title: string;
  /**
   * Only the first character decides between HTML and plain text. Plain texts mark their lines
   * with \n, which HTML would fold into spaces, and may be empty, as in 'Bring your atlas'.
   */
  text: string;
  /**
   * File names with their endings: pictures, PDF documents and a sound. The key is left out where
   * there are none.
   */
  files?: string[];
  /**
   * 0 is a real deadline, today's, and falsy like a missing value. Code must therefore compare
   * with undefined to tell "due today" from "no answer wanted", and check for 'never' before it
   * calculates with the number.
   */
  due?: number | 'never';
};

/**
 * Joined without a separator into one string that begins with "<", so it counts as HTML. The inner
 * spread puts the five questions between the introduction and the table of marks, and `index + 1`
 * numbers them from 1 to 5. Both `homework` and `taught` use this text, so a change shows in two
 * places.
 */
const longText = [
  '<h2>My town a hundred years ago</h2><p>Find out how your town, village or street looked a hundred years ago. Talk to the oldest people you know, look at old photographs, and visit the library if you can.</p>',
  ...[
    'Who lived there, and what did they work?',
    'Which buildings stand to this day?',
    'How did children go to school?',
    'What did people eat on a feast day?',
    'Which river, road or railway brought goods to the market?',
  ].map(
    (question, index) =>
      `<h3>${index + 1}. ${question}</h3><p>Write at least eight lines. Say where you have it from: the name of the person who told you, or the title of the book. If two people remember it in different ways, write down both and say which one you find more likely, and why.</p>`,
  ),
  '<table><tr><th>Part</th><th>Marks</th></tr><tr><td>Interviews</td><td>10</td></tr><tr><td>Pictures</td><td>5</td></tr><tr><td>Map</td><td>5</td></tr></table>',
].join('');

/**
 * Each subject place from 0 to 9 occurs exactly once, though not in order. Together the entries
 * cover the cases of `due`: today for place 2, some days ahead, 'never' for place 4, and none for
 * places 6, 7 and 8. They also mix HTML with plain text, Latin with Devanagari script, and no file
 * with one or several, so an entry that is changed may take the only example of its case with it:
 * place 2 is the only one with more than one file.
 */
export const homework: SampleHomework[] = [
  {
    subject: 1,
    title: 'Fractions: exercise 7.3',
    text: '<p>Solve <b>questions 1 to 8</b> of exercise 7.3 in your notebook. Show every step.</p><p>Hint: <i>½ + ⅓</i> needs the same denominator first.</p>',
    files: ['exercise-7-3.pdf'],
    due: 1,
  },
  {
    subject: 0,
    title: 'A letter to a friend',
    text: 'Write a letter to a friend who has moved to another city. Tell what has changed at school.\n- 150 to 200 words\n- address and date at the top\n- three new words of chapter 5',
    due: 3,
  },
  {
    subject: 2,
    title: 'Seeds in the dark',
    text: 'Put four beans on wet cotton, two in the light and two in a cupboard. Draw what you see after three days.',
    files: ['tree-planting.png', 'science-fair.png', 'observation-sheet.pdf', 'art-exhibition.png'],
    due: 0,
  },
  {
    subject: 4,
    title: 'कविता याद कीजिए',
    text: 'पाठ 6 की कविता याद कीजिए और उसका अर्थ अपने शब्दों में लिखिए।',
    due: 'never',
  },
  {
    subject: 7,
    title: 'Paper masks',
    text: 'Bring old newspapers, glue and a balloon for the masks that we make on Friday.',
    files: ['art-exhibition.png'],
  },
  {
    subject: 3,
    title: 'My town a hundred years ago',
    text: longText,
    files: ['map-of-the-district.pdf'],
    due: 6,
  },
  {
    subject: 5,
    title: 'Draw with the turtle',
    text: '<p>Write a program that draws a house:</p><pre>forward 100\nright 90\nforward 100</pre><p>Take a photo of the screen.</p>',
    due: 4,
  },
  {subject: 6, title: 'श्लोक ५–८', text: 'Read the four verses aloud three times.'},
  {
    subject: 8,
    title: 'Song for Annual Day',
    text: 'Learn the second verse. The recording is attached.',
    files: ['morning-song.wav'],
  },
  {
    subject: 9,
    title: 'Ten minutes a day',
    text: 'Skip with a rope for ten minutes each day and note how often you can do it without a stop.',
    due: 4,
  },
];

/** What the sample teacher has set for the classes that she only teaches. */
export const taught: SampleHomework[] = [
  {
    subject: 0,
    title: 'Healthy lifestyle',
    text: '<style>p{color:red}</style><p style="font-family:Arial">Write about your&nbsp;<b>lifestyle</b>: what you eat, how you sleep, how much you move.</p><p>Read https://food.example/plate first, then answer the five questions.</p>',
    files: ['observation-sheet.pdf', 'sports-day.png'],
    due: 3,
  },
  {subject: 3, title: 'Bring your atlas', text: ''},
  {
    subject: 0,
    title: 'A letter to the newspaper',
    text: 'Write to the editor about the new bridge.\n- at least 120 words\n- one argument for it, one against it',
    due: 2,
  },
  {
    subject: 3,
    title: 'Map of the district',
    text: longText,
    files: ['map-of-the-district.pdf'],
    due: 'never',
  },
  {subject: 0, title: 'Spelling, list 14', text: 'Learn the twenty words of list 14.', due: 0},
];

/** As the staff read them: with line breaks, signs that HTML knows, and files. */
export const pupilAnswers: readonly {text: string; files?: string[]}[] = [
  {
    text: 'All done.\n1. Because a<b, the second one is larger.\n2. See the photo.',
    files: ['science-fair.png'],
  },
  {text: '<p>I asked my grandmother &amp; wrote it down.</p><p>It took two evenings.</p>'},
  {text: 'Please see my pages.', files: ['art-exhibition.png', 'my-notes.pdf']},
];

/**
 * Plain texts of a single line without files, unlike `pupilAnswers`, whose entries are objects
 * with line breaks, HTML and attachments.
 */
export const answers = [
  'I have solved all questions. Number 6 took me two attempts.',
  'Please find my answer in the photo.',
  'Done in the notebook, pages 14 and 15.',
];

/**
 * The last remark is empty on purpose of the data's variety: whoever takes one from this list must
 * accept a remark without words, and a truthiness test would treat it like a missing one.
 */
export const remarks = [
  'Well done! Mind the units in the last step.',
  'Good work. Please write a little larger.',
  '',
];

/** What each subject covers this year, by the subject's place among the teachers. */
export const syllabus = [
  'Chapters 5 to 8 of the reader, letters and notices, active and passive voice. The poem "The Kite" is to be learnt by heart.',
  'Fractions and decimals, ratio and proportion, the area of triangles; revision of integers before the test.',
  'Plants and light, acids and bases, heat.',
  'Our district and its rivers. The first kingdoms of the plains, their towns, their trade and their coins.',
  'पाठ 5 से 8, व्याकरण: संज्ञा, सर्वनाम और क्रिया।',
  'Loops and conditions with the turtle; safe passwords; a table of marks in a spreadsheet.',
  'श्लोकाः ५–१२, शब्दरूपाणि।',
  'Paper masks, colour circle, folk patterns.',
];

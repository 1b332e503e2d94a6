/*
 * Sample news for the school's news page, kept as tuples in which each value has its meaning by
 * place alone. The entries run from the newest, 1 day ago, to the oldest, 170 days ago. The second
 * value counts teachers from zero, so 0 is a real author and only `undefined` means that none is
 * known. Files come in two ways: as a bare name in the fifth value, or inside the HTML through
 * `fileAt`, which runs once when the module loads.
 */
import {fileAt} from '../core/files';

/** Days ago, the author's place among the teachers (none when unknown), title, HTML and a file. */
type SampleNews = [number, number | undefined, string, string, string?];

/**
 * A new entry belongs at the place that its age gives it, since the list is in order of days. The
 * fifth value may be a picture or a PDF, as with the green school award, so it can't be taken for
 * an image. "Open house on Saturday" has no fifth value because its picture stands in the text.
 * The first title is repeated word for word in both lists of notifications, so a change to it has
 * to be made there as well.
 */
export const news: SampleNews[] = [
  [
    1,
    9,
    'Our athletes bring home seven medals',
    '<p>Seven medals from the district meet: <b>three gold</b>, two silver and two bronze. The relay team of Class X set a new school record.</p><p>The trophies can be seen in the front office.</p>',
    'sports-day.png',
  ],
  [
    5,
    0,
    'Debate team reaches the state final',
    '<p>After four rounds our debate team stands in the state final. The motion was <i>"Homework should be abolished"</i>; our pupils had to defend homework, and won.</p>',
  ],
  [
    9,
    5,
    'A robot that waters plants',
    '<p>Three pupils of Class IX have built a robot that measures the soil and waters the school garden by itself.</p><ul><li>Built from old toys</li><li>Runs on sunlight</li><li>Cost: less than ₹ 900</li></ul>',
    'science-fair.png',
  ],
  [
    16,
    7,
    'Twelve paintings chosen for the city gallery',
    '<p>The city gallery shows twelve paintings by our pupils until the end of the month. Entry is free for families of the school.</p>',
    'art-exhibition.png',
  ],
  [
    27,
    undefined,
    'New water coolers on every floor',
    '<p>Thanks to the parents’ association there is now cold, filtered water on every floor.</p>',
  ],
  [
    34,
    0,
    'Open house on Saturday',
    `<p>We open our doors to everybody who wants to see the school at work.</p><p><img src="${fileAt('open-house.png')}" alt="Open house, Saturday, 9 am to 1 pm"></p><p>The gate at the lake is open too.</p>`,
  ],
  [
    41,
    3,
    'Two hundred saplings planted',
    '<p>Pupils, parents and teachers planted two hundred saplings on one morning. Each class looks after its own row.</p>',
    'tree-planting.png',
  ],
  [
    58,
    8,
    'Annual Day in pictures',
    '<p>Three hundred pupils on one stage, and not an empty seat. Thank you to everybody who sewed, painted and carried.</p>',
    'annual-day.png',
  ],
  [
    76,
    4,
    'Green school award',
    '<p>The school has saved a third of its electricity in one year and receives the green school award. The report of the pupil council is attached.</p>',
    'green-school-report.pdf',
  ],
  [
    98,
    1,
    'Full marks in Mathematics',
    '<p>Eleven pupils reached full marks in the Olympiad. The certificates are handed over at the assembly on Monday.</p>',
  ],
  [
    131,
    2,
    'Books for the village school',
    '<p>You gave 1,140 books. They now stand on the shelves of the village school, and its pupils have written to thank you.</p>',
    'book-fair.png',
  ],
  [
    170,
    0,
    'A new head of the primary school',
    '<p>Mrs Shalini Tiwari now leads the primary school. She has taught here for fourteen years.</p>',
  ],
];

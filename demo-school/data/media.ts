import type {DownloadRecord} from '../../src/contract/media';

type Resource = Pick<DownloadRecord, 'name' | 'description'> & {
  days: number;
  /** a page or file of the school, or an address as somebody typed it */
  link?: string;
  files?: string[];
};

export const resources: Resource[] = [
  {
    name: 'Holiday Homework',
    description:
      'Worksheets for all subjects of the winter break. Please print them, or copy the questions into the homework notebook, and hand them in on the first day of school.',
    days: 3,
    link: 'holiday-homework.html',
    files: ['mathematics-worksheet.pdf', 'science-worksheet.pdf'],
  },
  {
    name: 'School Calendar',
    description: 'All holidays, tests and events of this year',
    days: 40,
    link: 'school-calendar.pdf',
  },
  {
    name: 'Reading List',
    description: 'Books that our librarian recommends, by age.',
    days: 64,
    link: '//www.reading-list.example',
  },
  {
    name: 'Uniform Rules',
    description: 'Summer and winter uniform, with pictures.',
    days: 90,
    files: ['uniform-rules.pdf', 'annual-day.png'],
  },
  {name: 'Transport Form', description: '', days: 120},
];

/** The events of a month; an album shows one of them. */
export const events = [
  'Sports Day',
  'Science Fair',
  'Class Picnic',
  'Art Exhibition',
  'Morning Assembly',
  'Tree Planting',
  'Music Evening',
];

/** The pictures that the school's camera took, in `files/`. */
export const cameraPictures = ['field', 'stage', 'garden', 'classroom', 'portrait'];

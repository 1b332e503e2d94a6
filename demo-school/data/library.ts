/** A book, and in how many days it is due; a returned one is due on no day. */
export const issued: [title: string, accession: string, due?: number][] = [
  ['The Blue Umbrella', 'GV-12041', 1],
  ['Wings of Fire', 'GV-08213', -1],
  ['Algebra Made Easy', 'AB-12'],
  ['Panchatantra Tales', 'GV-10377', 0],
  ['A Brief Atlas of the World, with Maps of All Continents and Oceans', 'R-204', 366],
  ['Malgudi Days', 'GV-11520'],
  ['The Jungle Book', 'GV-04418', 9],
  ['Science Encyclopaedia', 'R-118', 14],
];

/** What the search finds, by type; every type is in both libraries. */
export const shelved: Record<string, [title: string, author: string][]> = {
  Fiction: [
    ['The Blue Umbrella', 'Ruskin Bond'],
    ['Malgudi Days', 'R. K. Narayan'],
    ['The Jungle Book', 'Rudyard Kipling'],
    ['Swami and Friends', 'R. K. Narayan'],
    ['Treasure Island', 'R. L. Stevenson'],
  ],
  'Non-fiction': [
    ['Wings of Fire', 'A. P. J. Abdul Kalam'],
    ['My Experiments with Truth', 'M. K. Gandhi'],
    ['The Discovery of India', 'Jawaharlal Nehru'],
  ],
  Reference: [
    ['Science Encyclopaedia', 'Various'],
    ['A Brief Atlas of the World', 'Various'],
    ['English–Hindi Dictionary', 'Various'],
  ],
  Textbook: [
    ['Algebra Made Easy', 'S. Rao'],
    ['Physics for Beginners', 'N. Iyer'],
  ],
  Magazine: [],
  'Art & Craft': [
    ['Paper Folding Step by Step', 'T. Das'],
    ['Warli Painting for Children', 'L. Pawar'],
  ],
};

/**
 * Repeats count here: "Available" fills three of the five places, so stepping through the list by
 * position gives more available copies than issued or lost ones. Removing the duplicates would
 * change that share.
 */
export const statuses = ['Available', 'Issued', 'Available', 'Lost', 'Available'];

/**
 * Labels with their values, in a fixed order. The values are written out and not counted from the
 * books above, so a change to those lists leaves them as they are. One value is text and the
 * others are numbers; a reader has to accept both before it calculates or formats.
 */
export const counts: [string, string | number][] = [
  ['Total Books', 12480],
  ['Books in Circulation', '1365'],
  ['Over Due Books', 87],
  ['Lost Books', 12],
];

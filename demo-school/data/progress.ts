/** Sample results, remarks, achievements and meetings; each child begins at another place of them. */
export const remarks = [
  ['Positive', 'Helpfulness', 'Helps classmates without being asked.'],
  [
    'Negative',
    'Punctuality',
    'Came late to the first period three times this week. Please see to it that the school bus is reached in time; the first lesson is Mathematics, where every minute counts before the examinations.',
  ],
  [
    'Positive',
    'Reading',
    'Read aloud before the whole class, clearly and with much feeling. The class asked for a second story, and the library has set two more books aside. Reading at home for ten minutes each evening clearly bears fruit.',
  ],
  ['Neutral', 'Health', 'Wears new glasses and now sits in the second row.'],
  ['Negative', 'Homework', ''],
  ['Positive', 'Teamwork', 'Led the science project with patience and good humour.'],
  ['Negative', 'Uniform', 'Sports shoes were missing on Wednesday.'],
] as const;

/** title, days since its publication, and how the report is stored */
export const reports = [
  ['Half-Yearly Report Card', 12, 'page'],
  ['Unit Test II', 55, '/page'],
  ['Science Practical', 80, 'pdf'],
  ['Unit Test I', 118, 'page'],
  ['Class Test, April', 160, '/pdf'],
] as const;

/**
 * Three levels deep: a group has a name and a list of achievements, and each achievement is four
 * strings: title, level, result and text. `as const` turns them into readonly tuples, so a value
 * left out shows up as a type error where it is read by place. The text may be empty, as for the
 * Spelling Bee, or hold a blank line (`\n\n`), as for the solo song, so a view has to bear both.
 */
export const groups = [
  [
    'Sports',
    [
      ['Relay Race, 4 x 100 m', 'Inter-School', 'First', 'Ran the last hundred metres.'],
      ['Chess Tournament', 'District', 'Third', 'Won five of seven games.'],
      ['Swimming, 50 m Freestyle', 'House', 'Second', 'With a new personal best.'],
      ['Cricket Final', 'School', 'Winner', 'Took two wickets in the last over.'],
    ],
  ],
  [
    'Music and Dance',
    [
      [
        'Solo Song at the Annual Day',
        'School',
        'Best Performance',
        'Sang a morning raga before six hundred guests. The jury praised the clear voice and the calm with which the song went on when the microphone failed for a moment.\n\nThe music teacher has recommended a place in the state youth choir, whose rehearsals begin after the holidays.',
      ],
    ],
  ],
  [
    'Olympiads',
    [
      ['Mathematics Olympiad', 'National', 'Rank 214', 'Among the best two per cent.'],
      ['Spelling Bee', 'State', 'Finalist', ''],
    ],
  ],
] as const;

/**
 * Each meeting is four strings in a fixed order: which parent came, what the teacher observed,
 * what the parent said and what is advised for home. Nothing but the place tells the last three
 * apart, so swapping two of them raises no type error here. The lengths differ on purpose of the
 * sample: the father's meeting has long sentences, the last one short ones. `as const` keeps the
 * first value as the literal `mother` or `father`, not just any string.
 */
export const meetings = [
  [
    'mother',
    'Works with care and asks good questions.',
    'We are glad about the progress.',
    'Ten minutes of mental arithmetic each day.',
  ],
  [
    'father',
    'Writes more neatly than in the first term, but should check each sum once more before handing the paper in; most of the lost marks were slips.',
    'We will look at the notebooks together on Sundays and ask for help with fractions if it is needed.',
    'Solve the sample papers one to five before the examinations.',
  ],
  [
    'mother',
    'Takes part in every discussion.',
    'More time to read at home.',
    'Join the reading club.',
  ],
] as const;

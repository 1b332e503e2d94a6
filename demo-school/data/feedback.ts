/** 1 is a text, 2 one choice, 3 several: the type, the question, the name of its choices, an earlier answer. */
export type SampleQuestion = [1 | 2 | 3, string, string?, string?];

/**
 * A question refers to one of these lists by its key. Both sides are typed as plain strings, so
 * the compiler does not notice a misspelt key. Within a list a comma and a space part the choices,
 * so no choice may contain them itself.
 */
export const choiceGroups: Record<string, string> = {
  rating: 'Very good, Good, Fair, Poor',
  often: 'Every day, Once a week, Rarely, Never',
  yesNo: 'Yes, No, I am not sure',
  meals: 'Rice and dal, Dosa, Sandwiches, Fruit, Noodles',
  places: 'Library, Playground, Laboratory, Music room, Art room, Assembly hall',
  clubs: 'Chess, Robotics, Drama, Football, Choir, Gardening',
  subjects: 'English, Mathematics, Science, Social Science, Hindi, Art & Craft',
};

/**
 * The smallest case: one question with several choices and no earlier answer.
 */
const canteen: SampleQuestion[] = [
  [3, 'Which meals should the canteen offer more often?', 'meals'],
];

/** The first answers were given in the first half of the year. */
const year: SampleQuestion[] = [
  [1, 'What did you like best at school this year?', undefined, 'The science fair'],
  [2, 'How do you like your classroom?', 'rating', '2'],
  [3, 'Where do you like to spend your breaks?', 'places', '1,5'],
  [2, 'How often do you borrow a book?', 'often'],
  [3, 'Which clubs would you join?', 'clubs'],
  [2, 'Do you feel safe on your way to school?', 'yesNo'],
  [2, 'How good are the explanations in your lessons?', 'rating'],
  [3, 'In which subjects would you like more help?', 'subjects'],
  [1, 'What would help you to learn better?'],
  [2, 'Is there enough time for your homework?', 'yesNo'],
  [2, 'How often do you work in a group?', 'often'],
  [2, 'How clean are the washrooms?', 'rating'],
  [2, 'How clean is the playground?', 'rating'],
  [2, 'Is the drinking water cold enough in summer?', 'yesNo'],
  [3, 'Which rooms need new furniture?', 'places'],
  [2, 'How do you like the school bus?', 'rating'],
  [2, 'Does your bus arrive on time?', 'often'],
  [1, 'What should be different on the bus?'],
  [2, 'How do you like the annual day?', 'rating'],
  [2, 'How do you like the sports day?', 'rating'],
  [3, 'Which clubs should meet more often?', 'clubs'],
  [2, 'Do you know whom to ask when somebody is unkind to you?', 'yesNo'],
  [2, 'How often do you talk with your class teacher?', 'often'],
  [2, 'How fair are the marks that you get?', 'rating'],
  [3, 'In which subjects do the lessons go too fast?', 'subjects'],
  [2, 'Do your parents read the circulars with you?', 'often'],
  [2, 'How do you like the library?', 'rating'],
  [1, 'Which book should the library buy?'],
  [2, 'Would you recommend this school to a friend?', 'yesNo'],
  [1, 'Is there anything else that you would like to tell us?'],
];

/**
 * An earlier answer is a text even where it stands for choices: '1' for a single one, '1,3,99' for
 * several. `places` has only six names, so 99 matches none of them. The last question has no
 * answer although the questionnaire is marked as submitted below, so being submitted does not mean
 * being complete.
 */
const trip: SampleQuestion[] = [
  [2, 'How did you like the visit to the planetarium?', 'rating', '1'],
  // The school has taken one of the chosen places off its list since.
  [3, 'Which rooms did you visit?', 'places', '1,3,99'],
  [1, 'What did you learn there?', undefined, 'Saturn would float on water.'],
  [1, 'Who should go there, too?'],
];

/**
 * The two flags are left out, not false, where they do not apply. The half-year questionnaire
 * takes the first four questions of `year`, three with an earlier answer and one without, and
 * shares these arrays with the full one, so an edit there shows in both. An empty list of
 * questions is a valid case, too, and a reader must not count on a first question.
 */
export const questionnaires: {
  name: string;
  questions: SampleQuestion[];
  isSubmitted?: boolean;
  islocked?: boolean;
}[] = [
  {name: 'The school canteen', questions: canteen},
  {name: 'Your year at school', questions: year},
  {name: 'Half a year at school', questions: year.slice(0, 4)},
  {name: 'Plans for the new playground', questions: []},
  {name: 'Visit to the planetarium', questions: trip, isSubmitted: true, islocked: true},
];

/** Sample people: every school takes its own from these lists. */
export const families = [
  {surname: 'Sharma', father: 'Rajesh', mother: 'Sunita', religion: 'Hinduism'},
  {surname: 'Mehta', father: 'Nilesh', mother: 'Kavita', religion: 'Hinduism'},
  {surname: 'Khan', father: 'Imran', mother: 'Sana', religion: 'Islam'},
  {surname: 'Iyer', father: 'Venkat', mother: 'Lakshmi', religion: 'Hinduism'},
  {surname: 'Rawat', father: 'Deepak', mother: 'Pooja', religion: 'Hinduism'},
  {surname: 'Fernandes', father: 'Joseph', mother: 'Maria', religion: 'Christianity'},
  {surname: 'Gill', father: 'Harpreet', mother: 'Simran', religion: 'Sikhism'},
  {surname: 'Deshpande', father: 'Milind', mother: 'Ashwini', religion: 'Hinduism'},
  {surname: 'Banerjee', father: 'Subrata', mother: 'Moumita', religion: 'Hinduism'},
  {surname: 'Reddy', father: 'Srinivas', mother: 'Padma', religion: 'Hinduism'},
  {surname: 'Joshi', father: 'Prakash', mother: 'Rekha', religion: 'Hinduism'},
];

/**
 * Eleven first names, as many as there are boys and families. A name added here changes that
 * length, and with it the result of any choice made by remainder.
 */
export const girls = [
  'Diya',
  'Ananya',
  'Kiara',
  'Meher',
  'Riya',
  'Aadhya',
  'Tara',
  'Ishita',
  'Navya',
  'Zoya',
  'Pihu',
];

export const boys = [
  'Aarav',
  'Kabir',
  'Vihaan',
  'Arjun',
  'Reyansh',
  'Ishaan',
  'Dev',
  'Rohan',
  'Ayaan',
  'Neel',
  'Yash',
];

/**
 * Plain names without ids, so a subject can be told from another only by its text or its place.
 * The quizzes write their subjects out themselves and don't read this list.
 */
export const subjects = [
  'English',
  'Mathematics',
  'Science',
  'Social Science',
  'Hindi',
  'Computer Science',
  'Sanskrit',
  'Art & Craft',
  'Music',
  'Physical Education',
];

/**
 * The same name stands here twice, so a name doesn't identify a teacher; the place does. Append
 * new teachers at the end, because inserting one moves all who follow.
 */
export const teachers = [
  {name: 'Meera Nair', gender: 'Female'},
  {name: 'Sanjay Kulkarni', gender: 'Male'},
  {name: 'Priya Chauhan', gender: 'Female'},
  {name: 'Anil Bisht', gender: 'Male'},
  {name: 'Shalini Tiwari', gender: 'Female'},
  {name: 'Rahul Saxena', gender: 'Male'},
  {name: 'Vandana Mishra', gender: 'Female'},
  {name: 'Vandana Mishra', gender: 'Female'}, // of another subject
  {name: 'Thomas Mathew', gender: 'Male'},
  {name: 'Vikram Negi', gender: 'Male'},
  {name: 'Rupali Jadhav', gender: 'Female'},
  {name: 'Gaurav Pandey', gender: 'Male'},
  {name: 'Nandini Rao', gender: 'Female'},
];

/**
 * Class n stands at place n - 1: IX, the ninth, is at place 8.
 */
export const classNames = 'I II III IV V VI VII VIII IX X XI XII'.split(' ');
/**
 * `recordOf` picks by `studentid % 4`, so pupil 6 is in Sapphire (place 2). A fifth house would
 * move most pupils to another one.
 */
export const houses = ['Emerald', 'Ruby', 'Sapphire', 'Topaz'];
/**
 * Chosen by `studentid % 6`: pupil 8 gets place 2, which is A+.
 */
export const bloodGroups = ['O+', 'B+', 'A+', 'AB+', 'O-', 'B-'];

/** The children of one account, by class; the last account's child is not on its family list. */
export const accounts = [
  {userName: 'student', usertypeName: 'Student', classes: [9]},
  {userName: 'parent', usertypeName: 'Parent', classes: [8, 5, 2]},
  {userName: 'family', usertypeName: 'Parent', classes: [12, 10, 7, 6, 4, 1]},
  {userName: 'single', usertypeName: 'Parent', classes: [3]},
  {userName: 'teacher', usertypeName: 'Teacher', classes: []},
];

/**
 * Supplies sample content for the everyday side of a school: choices for leave and the library, a
 * week of meals, and visits to the sick room. It is plain data without functions, and the arrays
 * are shared by whoever imports them, so a change made to one at run time shows everywhere. The
 * four lists of choices are single strings with a comma and a space between the names, so no name
 * may contain a comma itself.
 */
export const leaveTitles = 'Sick Leave, Family Function, Out of Station, Medical Check-up, Other';
export const bookTypes = 'Fiction, Non-fiction, Reference, Textbook, Magazine, Art & Craft';
export const libraries = 'Main Library, Junior Library';
export const shelves = 'Rack A, Rack B, Rack C, Rack D';

/** The meals of a day with the dishes of each weekday from Monday to Saturday; a list may be empty. */
export const meals: [meal: string, dishes: string[][]][] = [
  [
    'Breakfast',
    [
      ['Vegetable Poha', 'Banana and milk'],
      ['Idli with sambar and coconut chutney'],
      ['Aloo Paratha with curd', 'Seasonal fruit'],
      ['Upma', 'Boiled eggs'],
      ['Masala Dosa'],
      ['Cornflakes with milk'],
    ],
  ],
  [
    'Lunch',
    [
      ['Rajma with steamed rice, cucumber salad and a glass of buttermilk', 'Gulab Jamun'],
      ['Dal Tadka, jeera rice and seasonal vegetables'],
      ['Chole with puri', 'Fruit salad'],
      ['Kadhi with rice'],
      ['Vegetable Biryani with raita'],
      ['Khichdi with papad'],
    ],
  ],
  ['Evening Snacks', [['Sprout chaat'], [], ['Vegetable sandwich'], [], ['Samosa'], []]],
  [
    'Dinner',
    [
      ['Paneer Butter Masala with roti'],
      ['Mixed vegetables with roti'],
      ['Dal Makhani with rice'],
      ['Aloo Gobi with roti'],
      ['Egg curry or paneer with rice'],
      ['Pasta with vegetables'],
    ],
  ],
];

/**
 * All four keys are required, so what was not noted is an empty string and not a missing field.
 * The second visit lacks `medicine_name`, the fourth `checked_by`, and the third has nothing at
 * all. `medicine_name` holds the directions for use, while the medicine itself stands in
 * `medicine`.
 */
export const visits: Record<'reason' | 'medicine' | 'medicine_name' | 'checked_by', string>[] = [
  {
    reason: 'Light headache',
    medicine: 'Paracetamol 250 mg',
    medicine_name: 'One tablet after food, rest for an hour',
    checked_by: 'Dr. Anita Joshi',
  },
  {
    reason: 'Scraped knee on the sports ground',
    medicine: 'Antiseptic cream',
    medicine_name: '',
    checked_by: 'Nurse Mary Thomas',
  },
  {reason: '', medicine: '', medicine_name: '', checked_by: ''},
  {
    reason: 'Stomach ache',
    medicine: 'Oral rehydration salts',
    medicine_name: 'One packet in a litre of water',
    checked_by: '',
  },
];

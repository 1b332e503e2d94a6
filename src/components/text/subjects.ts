import type {ImageRequireSource} from 'react-native';

import {Colors} from '@/styling/variables';

/** The names that a subject goes by, and its look. */
type Rows<Look = ImageRequireSource> = readonly (readonly [names: string, look: Look])[];

const finder = <Look>(rows: Rows<Look>, other: Look) => {
  const looks = new Map(
    rows.flatMap(([names, look]) => names.split('|').map(name => [name, look] as const)),
  );
  return (name: string | null | undefined) => looks.get(name?.toLowerCase() ?? '') ?? other;
};

const syllabus: Rows = [
  ['hindi', require('@/Assets/Images/SyllabusImages/hindiImage.png')],
  ['english', require('@/Assets/Images/SyllabusImages/englishImage.png')],
  ['math|maths|mathematics', require('@/Assets/Images/SyllabusImages/mathImage.png')],
  ['general knowledge', require('@/Assets/Images/SyllabusImages/gkImage.png')],
  ['accounts|accounting|account', require('@/Assets/Images/SyllabusImages/accountsImg.png')],
  ['bio|biology', require('@/Assets/Images/SyllabusImages/bioImg.png')],
  ['chemistry', require('@/Assets/Images/SyllabusImages/chemistryImg.png')],
  ['physics', require('@/Assets/Images/SyllabusImages/physicsImg.png')],
  ['history', require('@/Assets/Images/SyllabusImages/historyImg.png')],
  ['computer|computer science|cs', require('@/Assets/Images/SyllabusImages/csImg.png')],
  ['geo|geography', require('@/Assets/Images/SyllabusImages/geographyImg.png')],
  ['economics|economy', require('@/Assets/Images/SyllabusImages/economicsImg.png')],
  ['music|musical', require('@/Assets/Images/SyllabusImages/musicImg.png')],
  ['physical education|physical', require('@/Assets/Images/SyllabusImages/phy_eduImg.png')],
  ['sst|social|social study|social studies', require('@/Assets/Images/SyllabusImages/sstImg.png')],
];

const learning: Rows = [
  ['physics', require('@/Assets/Images/Elearning/physics.png')],
  ['chemistry', require('@/Assets/Images/Elearning/chemistry.png')],
  ['biology|science', require('@/Assets/Images/Elearning/biology.png')],
  ['hindi', require('@/Assets/Images/Elearning/hindi.png')],
  [
    'general knowledge|gk|general knowledege|general awareness|general observation',
    require('@/Assets/Images/Elearning/gk.png'),
  ],
  ['english', require('@/Assets/Images/Elearning/english.png')],
  ['math|maths|mathematics', require('@/Assets/Images/Elearning/mathematics.png')],
  ['history', require('@/Assets/Images/Elearning/history.png')],
  ['computer', require('@/Assets/Images/Elearning/Computer.png')],
  [
    'evs|environmental studies|environmental education',
    require('@/Assets/Images/Elearning/evs.png'),
  ],
  ['art and craft|art|craft|art education', require('@/Assets/Images/Elearning/Art-craft.png')],
  ['music and dance|dance', require('@/Assets/Images/Elearning/Dance.png')],
  ['music', require('@/Assets/Images/Elearning/music.png')],
  ['games & sports|games and sports|sports|games', require('@/Assets/Images/Elearning/Sports.png')],
  ['activity', require('@/Assets/Images/Elearning/Activity.png')],
  ['punjabi', require('@/Assets/Images/Elearning/Punjabi.png')],
  ['yoga', require('@/Assets/Images/Elearning/Yoga.png')],
  ['sociology', require('@/Assets/Images/Elearning/Sociology.png')],
  ['sanskrit', require('@/Assets/Images/Elearning/Sanskrit.png')],
  ['library', require('@/Assets/Images/Elearning/Library.png')],
  ['french', require('@/Assets/Images/Elearning/French.png')],
  ['fashion', require('@/Assets/Images/Elearning/Fashion.png')],
  ['home science', require('@/Assets/Images/Elearning/Home-Sci.png')],
];

const learningIcon = finder(learning, require('@/Assets/Images/TimeTableImages/All_Subjects.png'));

/** A subject's picture in timetables, syllabus and results. */
export const SetSubjectImage = finder(
  syllabus,
  require('@/Assets/Images/SyllabusImages/n_aImage.png'),
);

/** A subject's icon on homework, e-learning and live-class cards. */
export const getLearningSubjectIcon = (name: string | null | undefined) => ({
  img: learningIcon(name),
});

const look = (colour: string, picture: ImageRequireSource) => ({colour, picture});
const {error: red, themeSuccess: green, themeWarning: orange, themeInfo: violet} = Colors;
const blue = '#287dfc';

/** A subject's colour and the picture that goes with it, as the staff's timetables show them. */
export const subjectLook = finder(
  [
    ['english', look(blue, require('@/Assets/Images/TimeTableImages/English.png'))],
    [
      'computer science',
      look(violet, require('@/Assets/Images/TimeTableImages/Computer_Science.png')),
    ],
    ['hindi', look(orange, require('@/Assets/Images/TimeTableImages/Hindi.png'))],
    ['biology', look(green, require('@/Assets/Images/TimeTableImages/Biology.png'))],
    ['physics', look(violet, require('@/Assets/Images/TimeTableImages/Physics.png'))],
    ['chemistry', look(green, require('@/Assets/Images/TimeTableImages/Chemistry.png'))],
    ['maths|math|mathematics', look(red, require('@/Assets/Images/TimeTableImages/Maths.png'))],
    ['history', look(orange, require('@/Assets/Images/TimeTableImages/History.png'))],
    ['science', look(blue, require('@/Assets/Images/TimeTableImages/Science.png'))],
    ['sst', look(orange, require('@/Assets/Images/TimeTableImages/Social_Studies.png'))],
    ['geography', look(red, require('@/Assets/Images/TimeTableImages/Geography.png'))],
    ['economic', look(green, require('@/Assets/Images/TimeTableImages/Economics.png'))],
    ['music', look(red, require('@/Assets/Images/TimeTableImages/Music.png'))],
  ],
  look(violet, require('@/Assets/Images/TimeTableImages/All_Subjects.png')),
);

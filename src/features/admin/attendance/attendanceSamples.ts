const counts = (text: string) => {
  const [Present, Absent, Leaves, HalfDay, LateComings] = text.split(' ');
  return {Present, Absent, Leaves, HalfDay, LateComings};
};

/** Rows that the screens invent until the school tells its own. */
export const classSamples = [
  {ClassTeacher: 'Sunita Rawat', StdDiv: 'Nursery/A', isMarked: true, ...counts('28 2 1 0 3')},
  {ClassTeacher: 'Maria Fernandes', StdDiv: 'Nursery/B', isMarked: true, ...counts('25 4 0 1 2')},
  {ClassTeacher: 'Pooja Gill', StdDiv: 'Prep/A', isMarked: false, ...counts('0 0 0 0 0')},
  {ClassTeacher: 'Rekha Joshi', StdDiv: 'I/A', isMarked: true, ...counts('34 3 2 1 0')},
  {ClassTeacher: 'Imran Khan', StdDiv: 'I/B', isMarked: false, ...counts('0 0 0 0 0')},
  {ClassTeacher: 'Lakshmi Iyer', StdDiv: 'II/A', isMarked: true, ...counts('31 5 1 0 4')},
  {ClassTeacher: 'Milind Deshpande', StdDiv: 'III/B', isMarked: false, ...counts('0 0 0 0 0')},
];

export type ClassAttendanceSample = (typeof classSamples)[number];

const students = [
  ['Aadhya Sharma', 'Present'],
  ['Kabir Mehta', 'Present'],
  ['Zoya Khan', 'Absent'],
  ['Dev Rawat', 'HalfDay'],
  ['Tara Fernandes', 'Present'],
  ['Arjun Gill', 'Leave'],
  ['Navya Iyer', 'Present'],
  ['Neel Joshi', 'HalfDay'],
  ['Riya Reddy', 'Absent'],
  ['Yash Banerjee', 'Present'],
] as const;

export const studentSamples = students.map(([name, status], place) => ({
  name,
  status,
  admNo: String(99 - place),
  rollNo: String(11 + place),
}));
export const sampleTeacher = {name: 'Sunita Rawat', id: 'EMP104'};

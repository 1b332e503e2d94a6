import {isFound, shown} from './achievements/achievementTexts';
import {meetingRows} from './meetings/meetingRows';
import {analysisCards} from './performance/analysisCards';

test("A subject's card has the values of both lists, whatever the second one lacks", () => {
  const detaildata = [
    {subjectname: 'English', grade: 'B'},
    {subjectname: 'Music', grade: 'A'},
    {subjectname: 'Hindi', grade: 'C'},
  ];
  const grades = (analysis_performence_data?: ({grade: string} | null)[]) =>
    analysisCards({data: {analysis_data: {detaildata}, analysis_performence_data}}).map(
      ({subjectname, grade}) => `${subjectname} ${grade}`,
    );
  expect(grades()).toEqual(['English B', 'Music A', 'Hindi C']);
  expect(grades([null, {grade: 'A1'}])).toEqual(['English B', 'Music A1', 'Hindi C']);
});

test('Meetings stand under who came, also where one id is a number and the other a text', () => {
  const rows = meetingRows({
    data: {
      ptmattendbylist: [
        {id: '2', name: 'Sunita'},
        {id: 1, name: 'Rajesh'},
      ],
      ptm_details_list: [
        {ptmattendby: 1, teacher_remark: 'a'},
        {ptmattendby: 2, teacher_remark: 'b'},
        {ptmattendby: 2, teacher_remark: 'c'},
        {ptmattendby: 7, teacher_remark: 'd'},
      ],
    },
  });
  expect(rows.map(row => `${row.attenderName} ${row.teacher_remark}`)).toEqual([
    'Sunita b',
    'Sunita c',
    'Rajesh a',
  ]);
});

test.each([
  ['MARCH', true],
  ['05 march, 23', true],
  ['dist', true],
  ['2', true],
  ['april', false],
  ['five games', false],
])('An achievement is found by its name, level, position and date: %s', (text, found) => {
  const one = shown({
    only_activity_name: 'Chess',
    level: 'District',
    position_no: 'Third',
    activity_date: '05-03-2023',
    description: 'Won five games',
  });
  expect(isFound(one, text)).toBe(found);
});

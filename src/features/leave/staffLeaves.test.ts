import {leaveBalances} from '@/contract/leave';

import {balancesOf, filterOwn, leaveWindow, lengthOf, photoOf} from './staffLeaves';

it('asks for the current school year, whose id may be a text', () => {
  const academicyear_array = [
    {id: 25, name: '2025-26', fromdate: '2025-04-01', todate: '2026-03-31'},
    {id: 26, name: '2026-27', fromdate: '2026-04-01', todate: '2027-03-31'},
  ];
  expect(leaveWindow({academicyear_array, currentacademicyearid: '26'})).toEqual({
    fromdate: '01-04-2026',
    todate: '31-03-2027',
  });
  expect(leaveWindow({currentacademicyearid: 26})).toEqual({fromdate: '', todate: ''});
});

it('gives each type of leave its days, none where the school names none', () => {
  const leaveTypeArray = '[{"id": 1, "name": "Casual"}, null, {"id": "2", "name": "Sick"}]';
  const employee_closing_balance_Obj = '{"1": "7.5"}';
  const employee_leave_type_taken_Obj = '{"1": 4.5, "2": null}';
  const balances = (answer: object) => balancesOf(leaveBalances(answer)!);
  expect(
    balances({leaveTypeArray, employee_closing_balance_Obj, employee_leave_type_taken_Obj}),
  ).toEqual([
    {id: 1, name: 'Casual', balance_leave: '7.5', taken_leave: 4.5},
    {id: '2', name: 'Sick', balance_leave: 0, taken_leave: 0},
  ]);
  expect(balances({leaveTypeArray, employee_closing_balance_Obj})).toBeUndefined();
  expect(() => balances({leaveTypeArray, employee_closing_balance_Obj: '{'})).toThrow(SyntaxError);
});

it.each([
  [[1], '0.5 Day'],
  [['3'], '1 Day'],
  [[3, 2], '1.5 Days'],
])('a leave with the day parts %j lasts %s', (parts, length) => {
  expect(lengthOf({id: 1, leave_details: parts.map(leavefor => ({leavefor}))})).toBe(length);
});

it('finds the photo of a request, and none in a damaged record', () => {
  const photo = {filename: 'a.jpg', cloud_front_serving_url: 'https://files.example/a.jpg'};
  expect(photoOf({id: 1, attachment: JSON.stringify({staff_photo: photo})})).toEqual(photo);
  for (const attachment of ['{"staff_photo": {"file', '{"staff_photo": null}', 'null', '', '[]']) {
    expect(photoOf({id: 1, attachment})).toBeUndefined();
  }
});

it('counts and lists pending requests among the new ones', () => {
  const leaves = ['New', 'Pending', 'Approved', 'Other'].map((statusname, id) => ({
    id,
    statusname,
  }));
  const idsOf = (filter: Parameters<typeof filterOwn>[1]) =>
    filterOwn(leaves, filter).map(({id}) => id);
  expect([idsOf(''), idsOf('New'), idsOf('Approved')]).toEqual([[0, 1, 2, 3], [0, 1], [2]]);
});

import {complaintRegister} from '@/contract/stafftools';

import {complaintsIn} from './complaintFacts';
import {firstChoices, knownPlace, photoName, placesFor, valuesOf} from './complaintForm';

const complaints = [
  {id: 1, complaintdate: '2026-12-05', complaintno: 'C-1', description: 'Door'},
  {id: 2, complaintdate: '2025-12-31', complaintby: 'Meera', isresolved: 0},
  {id: 3, complaintdate: '2026-11-30', complainttype: 'Door'},
  {id: 4, complaintdate: '2026-12-01', description: 'Door', isresolved: 1},
  {id: 5, description: 'A door without a day'},
].map(sent => complaintRegister(sent)!);

it.each([
  ['the open ones of all months', {tab: 0, month: '', search: ''}, [1, 2, 3, 5]],
  ['a month of every year', {tab: 0, month: 'December', search: ''}, [1, 2]],
  ['the resolved ones of a month', {tab: 1, month: 'December', search: ''}, [4]],
  ['what a search finds within tab and month', {tab: 0, month: 'December', search: 'door'}, [1]],
  ['what it finds by name', {tab: 0, month: '', search: 'MEERA'}, [2]],
])('shows %s', (_, view, ids) => {
  expect(complaintsIn(complaints, view).map(({id}) => id)).toEqual(ids);
});

const list = [
  {id: 1, name: 'One'},
  {id: '2', name: 'Two'},
];
const options = {
  data: {complaint_type_array: list, complaint_type_category_array: list, severity_array: list},
};
const [one, two] = list;

it.each([
  ['a new complaint', undefined, [one, one, one]],
  [
    'one with all ids',
    {complainttypeid: 2, complainttypecategoryid: 2, severityid: 2},
    [two, two, two],
  ],
  [
    'one whose ids the school has dropped',
    {complainttypeid: 9, severityid: 9},
    [one, one, undefined],
  ],
])('begins %s with entries of the lists', (_, complaint, chosen) => {
  const {category, type, severity} = firstChoices(options, complaint);
  expect([category, type, severity]).toEqual(chosen);
});

it('keeps the place of a complaint whose buildings are not there, and offers only what lies inside', () => {
  const values = valuesOf({school_block_id: '7', school_floor_id: 71, school_room_id: 711});
  expect(values).toMatchObject({block: '7', floor: 71, room: 711});
  expect(valuesOf()).toMatchObject({block: '', floor: '', room: ''});
  const layout = {
    data: {
      block_array: [{id: 7, name: 'Main'}],
      floor_array: [
        {id: 71, name: 'Ground', blockid: 7},
        {id: 81, name: 'Ground', blockid: 8},
      ],
      room_array: [
        {id: 711, roomno: '101', floorid: '71'},
        {id: 811, roomno: '101', floorid: 81},
      ],
    },
  };
  expect(placesFor(undefined, values).floors).toEqual([]);
  expect(placesFor(layout, values)).toMatchObject({
    floors: [{id: 71}],
    rooms: [{id: 711, name: '101'}],
  });
  expect(placesFor(layout, valuesOf())).toMatchObject({floors: [], rooms: []});
  const kept = (school_block_id: number, school_floor_id: number, school_room_id: number) =>
    knownPlace(layout, valuesOf({school_block_id, school_floor_id, school_room_id}));
  expect(kept(7, 71, 711)).toEqual({});
  expect(kept(7, 71, 811)).toEqual({room: ''});
  expect(kept(7, 81, 811)).toEqual({floor: '', room: ''});
  expect(kept(9, 81, 811)).toEqual({block: '', floor: '', room: ''});
  expect(knownPlace({data: {block_array: []}}, values)).toEqual({});
});

it('names a photo that has no name', () => {
  expect(photoName({type: 'image/jpeg'})).toMatch(/^img_[a-z0-9]{3}\.jpeg$/);
});

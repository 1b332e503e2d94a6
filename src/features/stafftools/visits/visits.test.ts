/*
 * Checks the pure functions of `visitFacts` without a screen or a server. One running meeting
 * serves as the pattern, and each case changes only the fields it is about.
 */
import type {LeadTravelRecord} from '@/contract/staffwork';

import {amountOf, coloursOf, endOf, hasEnded, momentOf, startOf, valuesOf} from './visitFacts';

const running: LeadTravelRecord = {
  id: 5,
  travel_type_id: 1,
  leadid: 7,
  destination: '4, Rajpur Road',
  starttime: '2026-10-03 14:07:00',
  end_time: 'null',
};

// The type is given as 1, '2' and 2 on purpose, as number and text must lead to the same colour.
it.each([
  ['running meeting', running, '#FFF9F2'],
  ['running travel', {...running, travel_type_id: '2'}, '#FFE1E1'],
  ['ended travel', {...running, travel_type_id: 2, end_time: '2026-10-03 15:00:00'}, '#D6F9D2'],
])('tells a %s by its colour', (_, visit, band) => {
  expect(coloursOf(visit).band).toBe(band);
});

it('knows an end that has arrived from one that got lost on its way', () => {
  const ended = {...running, end_time: '2026-10-03 15:00:00'};
  // In turn: still running, ended, and ended but with another id. Only the second is the end that
  // was sent.
  expect([running, ended, {...ended, id: 6}].map(visit => hasEnded(visit, running))).toEqual([
    false,
    true,
    false,
  ]);
});

it('shows moments and whole rupees, also where there are none', () => {
  expect([running.starttime, running.end_time, undefined].map(momentOf)).toEqual([
    '03 Oct, 2026 | 02:07\u00a0PM',
    'NA',
    'NA',
  ]);
  // 250.75 is cut and not rounded, the comma in '1,480' is no obstacle, and the last three count
  // as nothing.
  const expenses = [250.75, '1,480', '', undefined, 'null'];
  expect(expenses.map(expense_amt => amountOf({...running, expense_amt}))).toEqual([
    250, 1480, 0, 0, 0,
  ]);
});

it('sends the place of a visit by its type, and what was typed before the type was changed', () => {
  const typed = {...valuesOf(), person: 'Mr Negi', address: 'Mall Road', destination: 'Almora'};
  // A new visit is a meeting, so the address also goes out as the destination, and 'Almora' is
  // left behind.
  expect(startOf(typed)).toMatchObject({
    leadid: '',
    travel_type_id: '1',
    destination: 'Mall Road',
    address: 'Mall Road',
    latitude: '',
  });
  const travel = {...typed, type: {id: '2', name: 'Travel'}};
  expect(startOf(travel, {latitude: 30.3, longitude: 78})).toMatchObject({
    destination: 'Almora',
    address: 'Mall Road',
    contact_person_name: 'Mr Negi',
    latitude: 30.3,
  });
  // The address was never typed here: it comes from the record's destination by way of `valuesOf`.
  expect(endOf(valuesOf(running), running, 9)).toMatchObject({
    id: 5,
    lead_id: 7,
    travel_type_id: 1,
    user_id: 9,
    address: '4, Rajpur Road',
    longitude: '',
  });
});

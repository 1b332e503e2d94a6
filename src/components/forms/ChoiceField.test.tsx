/*
 * Drives the two choice fields through their pop-ups by role and name, as a user would, inside the
 * store's provider. The first group keeps each request pending in `asked`, so that a test settles
 * the answers in the order it needs; `beforeEach` empties that list before it renders. The last
 * test follows ticks through closing and applying.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Provider} from 'react-redux';

import type {Choice} from '@/contract/common';
import {store} from '@/Store/store';

import {ChoiceField, MultipleChoiceField} from './ChoiceField';
import {useChoices} from './useChoices';

/**
 * getByRole throws on no match and on several, so each press also proves that exactly one such
 * control is there.
 */
const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, {name}));
const show = (Form: () => React.JSX.Element) => {
  render(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
};

describe('choices of an earlier choice', () => {
  /** What the school has been asked for and has yet to answer. */
  let asked: {of: string; answer: (rows: string[]) => void; fail: () => void}[] = [];
  const request = (of: string) =>
    new Promise<Choice[]>((resolve, reject) =>
      asked.push({
        of,
        answer: rows => resolve(rows.map(name => ({id: name, name}))),
        fail: () => reject(new Error('no reply')),
      }),
    );
  const Subjects = () => {
    const [group, setGroup] = useState('');
    const subjects = useChoices(() => request(group), [group]);
    return (
      <>
        <ChoiceField
          label="Class"
          data={['V', 'VI'].map(name => ({id: name, name}))}
          setSelectedValue={({name}) => setGroup(name)}
        />
        <ChoiceField
          {...subjects}
          label="Subject"
          notYet={group ? undefined : 'Select Class'}
          setSelectedValue={() => undefined}
        />
      </>
    );
  };
  const choose = (name: string) => {
    press('Class');
    press(name, 'radio');
  };
  beforeEach(async () => {
    asked = [];
    show(Subjects);
    await act(async () => undefined);
  });

  it('never come from another class, however late its answer', async () => {
    // With no class chosen yet, rendering alone must send no request.
    expect(asked).toEqual([]);
    choose('V');
    choose('VI');
    press('Subject');
    // The answer for V arrives when VI is already chosen, so it must put no row into the open
    // list.
    await act(async () => asked[0]!.answer(['Drawing']));
    expect(screen.queryByRole('radio')).toBeNull();
    await act(async () => asked[1]!.answer(['Algebra']));
    screen.getByRole('radio', {name: 'Algebra'});
    expect(asked.map(({of}) => of)).toEqual(['V', 'VI']);
  });

  it('are not those of the last class after a failure, which is told; the next tap asks again', async () => {
    choose('V');
    await act(async () => asked[0]!.answer(['Drawing']));
    choose('VI');
    await act(async () => asked[1]!.fail());
    // asked[1] has failed, so this tap reloads through useList and makes asked[2]; the tap after
    // "Close" makes asked[3] likewise.
    press('Subject');
    await act(async () => asked[2]!.fail());
    screen.getByText(/Cannot connect/);
    expect(screen.queryByRole('radio')).toBeNull();
    press('Close');
    press('Subject');
    await act(async () => asked[3]!.answer([]));
    screen.getByText('No Data Found');
  });
});

it('counts ticks from "APPLY" on; the cross leaves them for the next time', () => {
  const closed = jest.fn();
  const sections = ['A', 'B', 'C'].map((name, id) => ({id, name, fullname: `V-${name}`}));
  const Sections = () => {
    const [chosen, setChosen] = useState([sections[2]!]);
    return (
      <MultipleChoiceField
        withApply
        isShowFullName
        label="Section"
        // a school may list a row twice
        data={[...sections, sections[2]!]}
        selectedValue={chosen}
        setSelectedValue={setChosen}
        onClosed={closed}
      />
    );
  };
  show(Sections);
  press('Section V-C');
  press('V-A', 'checkbox');
  // The cross reports the applied V-C alone, though the draft now holds V-A and V-C.
  press('Close');
  expect(closed).toHaveBeenLastCalledWith([sections[2]]);
  press('Section V-C');
  // The draft survived the cross, so this unticks V-C and leaves V-A for "APPLY". Had the repeated
  // row not been merged, two checkboxes would match here.
  press('V-C', 'checkbox');
  press('APPLY');
  expect(closed).toHaveBeenLastCalledWith([sections[0]]);
  screen.getByRole('button', {name: 'Section V-A'});
});

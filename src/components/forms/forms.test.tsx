import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Alert} from 'react-native';
import {Provider} from 'react-redux';

import type {ChoicesLoad} from '@/components/popups/NoChoices';
import type {Choice} from '@/contract/common';
import type {Explanation} from '@/lib/failureText';
import {store} from '@/Store/store';

import {MultipleChoiceField} from './ChoiceField';
import {DropdownSelect} from './DropdownSelect';
import {FormPage} from './FormPage';
import {PageFoot} from './PageFoot';
import {PasswordField} from './PasswordField';
import {PrimaryButton} from './PrimaryButton';
import {TextField} from './TextField';
import {ApprovalButtonView, BorderButton} from './TitleButtons';
import {TwoBoxes} from './TwoBoxes';
import {required, useForm} from './useForm';

it('starts with its list open, marks the choice whatever the type of its id, and stays open', async () => {
  const choose = jest.fn();
  const data = [
    {id: 1, name: 'Class Teacher'},
    {id: 2, name: 'Principal'},
  ];
  render(
    <DropdownSelect
      label="Send To"
      data={data}
      selectedValue={{id: '2' as never}}
      setSelectedValue={choose}
    />,
  );
  expect(screen.getByRole('radio', {name: 'Principal'})).toBeChecked();
  await userEvent.press(screen.getByRole('radio', {name: 'Class Teacher'}));
  expect(choose).toHaveBeenCalledWith(data[0]);
  expect(screen.getAllByRole('radio')).toHaveLength(2);

  const head = screen.getByRole('button', {name: 'Send To'});
  expect(head).toHaveTextContent('Select from below');
  await userEvent.press(head);
  expect(screen.queryByRole('radio')).toBeNull();
});

it('says that its choices are on the way, and asks again for those that failed', async () => {
  const reload = jest.fn();
  const field = (load: ChoicesLoad) => (
    <DropdownSelect label="Send To" load={load} setSelectedValue={jest.fn()} />
  );
  const {rerender} = render(field({busy: true, reload}));
  expect(screen.getByText('Loading...')).toBeTruthy();
  rerender(field({busy: false, failure: new Error('no reply'), reload}));
  await userEvent.press(screen.getByRole('button', {name: 'Try Again'}));
  expect(reload).toHaveBeenCalled();
});

it('ticks several choices, each again and again, in the order of the list', () => {
  const data = ['English', 'Hindi', 'Science'].map((name, id) => ({id, name}));
  const Subjects = () => {
    const [chosen, setChosen] = useState<Choice[]>([{id: '2', name: 'Science'}]);
    return (
      <MultipleChoiceField
        label="Subjects"
        data={data}
        selectedValue={chosen}
        setSelectedValue={setChosen}
      />
    );
  };
  render(
    <Provider store={store}>
      <Subjects />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', {name: 'Subjects Science'}));
  fireEvent.press(screen.getByRole('checkbox', {name: 'English'}));
  screen.getByText('English, Science');
  fireEvent.press(screen.getByRole('checkbox', {name: 'Science'}));
  expect(screen.getByRole('checkbox', {name: 'Science'})).not.toBeChecked();
});

it('hides a password until the eye is tapped, and names field and error', async () => {
  render(<PasswordField label="Password" isError errorText="Required" />);
  const field = screen.getByLabelText('Password');
  expect(field).toHaveProp('secureTextEntry', true);
  expect(field).toHaveProp('accessibilityHint', 'Required');
  await userEvent.press(screen.getByRole('button', {name: 'Show password'}));
  expect(field).toHaveProp('secureTextEntry', false);
});

it('keeps one of two boxes ticked and says so', async () => {
  const Audience = () => {
    const [ticks, setTicks] = useState<readonly [boolean, boolean]>([true, false]);
    return (
      <TwoBoxes
        boxes={['Students', 'Employee']}
        ticks={ticks}
        setTicks={setTicks}
        notBoth="One has to stay"
      />
    );
  };
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  render(<Audience />);
  await userEvent.press(screen.getByRole('checkbox', {name: 'Students'}));
  expect(alert).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByRole('checkbox', {name: 'Employee'}));
  await userEvent.press(screen.getByRole('checkbox', {name: 'Students'}));
  expect(screen.getByRole('checkbox', {checked: true})).toHaveTextContent('Employee');
  expect(alert).toHaveBeenCalledTimes(1);
});

it('ignores taps on a disabled button', async () => {
  const send = jest.fn();
  render(<PrimaryButton buttonTitle="Send" disabled onPress={send} />);
  await userEvent.press(screen.getByRole('button', {name: 'Send'}));
  expect(send).not.toHaveBeenCalled();
});

it('chooses the handler by the title', async () => {
  const save = jest.fn();
  const cancel = jest.fn();
  const reject = jest.fn();
  render(
    <>
      <BorderButton title="Submit" btnSave={save} btnCancel={cancel} />
      <ApprovalButtonView title="REJECT" btnReject={reject} btnCancel={cancel} />
    </>,
  );
  await userEvent.press(screen.getByText('Submit'));
  await userEvent.press(screen.getByText('REJECT'));
  expect(save).toHaveBeenCalledWith('Submit');
  expect(reject).toHaveBeenCalledWith();
  expect(cancel).not.toHaveBeenCalled();
});

it('keeps the second tap of a quick finger from the buttons of the page that the first one opened', () => {
  jest.useFakeTimers();
  const send = jest.fn();
  render(
    <PageFoot>
      <PrimaryButton buttonTitle="Submit" onPress={send} />
    </PageFoot>,
  );
  fireEvent.press(screen.getByRole('button', {name: 'Submit'}));
  expect(send).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  fireEvent.press(screen.getByRole('button', {name: 'Submit'}));
  expect(send).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('drops the reason of a refusal with the first correction, and tells the next one', () => {
  const Page = ({refusal}: {refusal?: Explanation}) => {
    const form = useForm({title: [required]});
    return (
      <FormPage
        form={form}
        sending={{run: jest.fn(), busy: false, done: false, refusal}}
        buttonTitle="Save"
      >
        <TextField {...form.field('title')} label="Title" />
      </FormPage>
    );
  };
  const taken: Explanation = {kind: 'refused', text: 'The title is taken'};
  const page = (refusal?: Explanation) => (
    <Provider store={store}>
      <Page refusal={refusal} />
    </Provider>
  );
  const {rerender} = render(page(taken));
  screen.getByText('The title is taken');
  fireEvent(screen.getByLabelText('Title'), 'change', {nativeEvent: {text: 'Another'}});
  expect(screen.queryByText('The title is taken')).toBeNull();
  rerender(page());
  rerender(page(taken));
  screen.getByText('The title is taken');
});

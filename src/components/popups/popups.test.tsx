import {act, fireEvent, render, screen, userEvent, within} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Alert, FlatList, Modal, StyleSheet, Text, type LayoutChangeEvent} from 'react-native';
import {Provider} from 'react-redux';

import {ToastHost} from '@/platform/toast';
import {fetchImageGalleryy} from '@/services/imageGallery';
import {circulars} from '@/Store/slices/circulars';
import {dashboard} from '@/Store/slices/dashboard';
import {store} from '@/Store/store';

import {BottomModal} from './BottomModal';
import {CalendarPickerView} from './CalendarPickerView';
import {ChoiceList} from './ChoiceList';
import {DatePickerModal} from './DatePickerModal';
import {ModalFrame} from './ModalFrame';
import {MonthFilterModal} from './MonthFilterModal';
import {MultipleChoicePopup} from './MultipleChoicePopup';
import {PeriodFields} from './PeriodFields';
import {SingleChoicePopup} from './SingleChoicePopup';

jest.mock('@/services/imageGallery', () => ({fetchImageGalleryy: jest.fn()}));

const show = (element: ReactElement) =>
  render(element, {wrapper: ({children}) => <Provider store={store}>{children}</Provider>});
const press = (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) =>
  userEvent.press(screen.getByRole(role, {name}));

it('hands back the tapped choice whole, and marks the chosen one also when its id came as text', async () => {
  const choices = [
    {id: 3, name: 'Hindi', teacher: 'A. Menon'},
    {id: 4, name: 'English', teacher: 'R. Verma'},
  ];
  const onPressFlatlist = jest.fn();
  show(
    <SingleChoicePopup
      visible
      flatListData={choices}
      selectedItem="3"
      onPressFlatlist={onPressFlatlist}
      onCancelButton={jest.fn()}
    />,
  );
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent('Hindi');
  await press('radio', 'English');
  expect(onPressFlatlist.mock.calls).toEqual([[choices[1], 1]]);
});

it('moves its rows apart once, so that the last one in sight is cut, and then rests', () => {
  const [row, room, choices] = [44, 430, Array.from({length: 550}, (_, id) => ({id}))];
  show(<ChoiceList choices={choices} onChoose={jest.fn()} />);
  const list = () => screen.UNSAFE_getByType(FlatList).props as FlatList['props'];
  const gap = () => StyleSheet.flatten(list().contentContainerStyle).gap as number;
  const layout = {nativeEvent: {layout: {height: row}}};
  fireEvent(screen.getAllByRole('button')[0]!, 'layout', layout);
  act(() => list().onLayout?.({nativeEvent: {layout: {height: room}}} as LayoutChangeEvent));
  const gaps = [gap()];
  const rendered = 14; // at first
  do {
    act(() => list().onContentSizeChange?.(0, 20 + rendered * (row + gap()) - gap()));
    gaps.push(gap());
  } while (gaps.at(-1) !== gaps.at(-2) && gaps.length < 9);
  expect(gaps).toHaveLength(3);
  expect(((room - 10) % (row + gap())) / row).toBeCloseTo(0.5);
});

it('keeps "Unselect all" until the toggle itself is tapped', async () => {
  const allSelected = jest.fn();
  const popup = (isSelected: boolean) => (
    <MultipleChoicePopup
      visible
      flatListData={[
        {name: 'III A', isSelected},
        {name: 'III B', isSelected: true},
      ]}
      allSelected={allSelected}
      onPressFlatlist={jest.fn()}
      onCancelButton={jest.fn()}
    />
  );
  const {rerender} = show(popup(true));
  rerender(popup(false));
  await press('checkbox', 'Unselect all');
  await press('checkbox', 'Select all');
  expect(allSelected.mock.calls).toEqual([[false], [true]]);
});

it('hands back a day once and then closes; days out of bounds do nothing', async () => {
  const calls: unknown[] = [];
  show(
    <DatePickerModal
      isModalVisible
      date="20-02-2024"
      minDate={new Date(2024, 1, 5, 18)}
      maxDate={new Date(2024, 2, 8)}
      setDate={day => calls.push(day)}
      toggleModal={() => calls.push('closed')}
    />,
  );
  expect(screen.getByRole('button', {name: '20 February 2024'})).toBeSelected();
  await press('button', '4 February 2024');
  expect(calls).toEqual([]);
  await press('button', '5 February 2024');
  await press('button', 'Next month');
  await press('button', '8 March 2024');
  expect(calls).toEqual([new Date(2024, 1, 5), 'closed', new Date(2024, 2, 8), 'closed']);
});

it.each([
  [true, 0],
  [undefined, 1],
])(
  'refuses a last day before the first one; bounded: %s, alerts: %d',
  async (isBounded, alerts) => {
    const setPeriod = jest.fn();
    const alert = jest
      .spyOn(Alert, 'alert')
      .mockImplementation((_title, _text, buttons) => buttons?.[0]?.onPress?.());
    const period = {from: '10-03-2026', to: '20-03-2026'};
    show(<PeriodFields period={period} setPeriod={setPeriod} isBounded={isBounded} />);
    await press('button', 'To Date 20-03-2026');
    await press('button', '9 March 2026');
    expect(setPeriod).not.toHaveBeenCalled();
    expect(alert).toHaveBeenCalledTimes(alerts);
    alert.mockClear();
  },
);

it.each([
  [undefined, 0],
  [true, 1],
])(
  'marks no day that was not chosen as the last one, unless it is told to: %s, %d',
  async (marksFirst, marks) => {
    const period = {from: '10-03-2026', to: ''};
    show(<PeriodFields period={period} setPeriod={jest.fn()} marksFirst={marksFirst} />);
    await press('button', 'To Date');
    expect(screen.queryAllByRole('button', {selected: true})).toHaveLength(marks);
  },
);

it('lets the back button do what the cross does, and nothing where there is none', async () => {
  const calls: unknown[] = [];
  const popup = (isCrossButtonActive: boolean) => (
    <BottomModal
      isModalVisible
      isCrossButtonActive={isCrossButtonActive}
      toggleModal={() => calls.push('closed')}
      setChecked={checked => calls.push(checked)}
    />
  );
  const {rerender} = show(popup(true));
  const pressBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose?.());
  pressBack();
  await press('button', 'Close');
  rerender(popup(false));
  pressBack();
  expect(calls).toEqual(['closed', false, 'closed', false]);
});

it('tells the owner of a calendar that was closed without a day, so that it can open again', async () => {
  const selectedDate = jest.fn();
  const onClose = jest.fn();
  show(<CalendarPickerView selectedDate={selectedDate} onClose={onClose} />);
  await userEvent.press(await screen.findByTestId('backdrop', {includeHiddenElements: true}));
  expect(screen.queryByRole('button', {name: 'Next month'})).toBeNull();
  expect([selectedDate.mock.calls.length, onClose.mock.calls.length]).toEqual([0, 1]);
});

it('closes a sheet by a tap beside it where nothing can be lost', async () => {
  const close = jest.fn();
  show(
    <ModalFrame closesBeside isModalVisible toggleModal={close}>
      <Text>Driver</Text>
    </ModalFrame>,
  );
  await userEvent.press(await screen.findByText('Driver'));
  expect(close).not.toHaveBeenCalled();
  await userEvent.press(await screen.findByTestId('backdrop', {includeHiddenElements: true}));
  expect(close).toHaveBeenCalledTimes(1);
});

it('filters by month and loads the albums of that month', async () => {
  store.dispatch(dashboard.actions.setDashboardData({studentid: 7, studentprofileid: 12}));
  jest
    .mocked(fetchImageGalleryy)
    .mockResolvedValue({data: {gallary_data: [{group_name: 'December'}]}});
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const calls: unknown[] = [];
  show(
    <MonthFilterModal
      isModalVisible
      toggleModal={() => calls.push('closed')}
      setSelectedMonths={name => calls.push(name)}
      setSelectedSessions={value => calls.push(value)}
    />,
  );
  await press('radio', 'March');
  await press('radio', 'March');
  await press('button', 'Select');
  expect(alert.mock.calls[0]?.[0]).toBe('Select you month first');
  expect(calls).toEqual([]);
  await press('radio', 'December');
  await press('button', 'Select');
  expect(calls).toEqual(['December', '', 'closed']);
  expect(fetchImageGalleryy).toHaveBeenCalledWith(12, 12);
  expect(store.getState().gallery.images).toEqual([{group_name: 'December'}]);
});

it('shows toasts over the pop-up that is open, then over the screen, until they are tapped', async () => {
  const page = (isModalVisible: boolean) => (
    <>
      <BottomModal isModalVisible={isModalVisible} toggleModal={jest.fn()} label="Files">
        <></>
      </BottomModal>
      <ToastHost />
    </>
  );
  const {rerender} = show(page(true));
  act(() => void store.dispatch(circulars.actions.setIsFileDownloading(true)));
  const popup = screen.getByLabelText('Files');
  expect(within(popup).getByText('Downloading...')).toBeTruthy();
  expect(screen.getAllByText('Downloading...')).toHaveLength(1);
  rerender(page(false));
  await userEvent.press(screen.getByText('Downloading...'));
  expect(screen.queryByText('Downloading...')).toBeNull();
});

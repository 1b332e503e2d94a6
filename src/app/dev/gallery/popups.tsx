/*
 * Opens the app's pop-ups, toasts and alerts from a column of buttons, with sample data made on
 * the spot. Shown pairs a button with its own open flag and hands that flag and a close function
 * to the pop-up it wraps, while Tell just runs an action. Choices that should outlast a closed
 * pop-up, such as the day, the period and the ticked rows, live in the state of the page. The
 * pull-to-refresh is played by a timer.
 */
import {useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {BottomModal} from '@/components/popups/BottomModal';
import {CalendarPickerView} from '@/components/popups/CalendarPickerView';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ChoiceList} from '@/components/popups/ChoiceList';
import {DatePickerModal} from '@/components/popups/DatePickerModal';
import {DatePopup} from '@/components/popups/DatePopup';
import {DownloadModal} from '@/components/popups/DownloadModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {MultipleChoicePopup} from '@/components/popups/MultipleChoicePopup';
import {PeriodFields} from '@/components/popups/PeriodFields';
import {RemoveProfileModal} from '@/components/popups/RemoveProfileModal';
import {SelectedDateStrip} from '@/components/popups/SelectedDateStrip';
import {noNetworkAlert} from '@/components/popups/ShowAlert';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {TimePopup} from '@/components/popups/TimePopup';
import {noConnection} from '@/lib/failureText';
import {noPeriod} from '@/lib/period';
import {sameId} from '@/lib/sameId';
import {showDialog} from '@/platform/alert';
import {useOnline} from '@/platform/network';
import {RefreshControl} from '@/platform/RefreshControl';
import {showMessage, showToast} from '@/platform/toast';
import type {LinkedProfile} from '@/Store/linkedProfile';
import {Colors, FontFamily} from '@/styling/variables';

/**
 * The id is the position in the list, so the first subject has id 0, and a test for a truthy id
 * would pass it over.
 */
const subjects = [
  'Mathematics',
  'English',
  'Hindi',
  'Environmental Studies',
  'Art and Craft',
  'Music',
].map((name, id) => ({id, name}));
/**
 * Long names show how a choice wraps. The ids start at 1, so when this list is joined to the
 * subjects for SingleChoicePopup, the ids 1 to 3 occur in both halves.
 */
const longTexts = [
  {
    id: 1,
    name: 'Leave for a family function that lasts longer than the two days that a class teacher may grant',
  },
  {id: 2, name: 'Medical'},
  {id: 3, name: 'Representing the school at the inter-school science exhibition in another city'},
];
/**
 * Enough rows to show how a long list scrolls. The remainders pick the name and the designation:
 * index 5 takes the second name, the number 6 and the second designation. As 4 is a multiple of 2,
 * a given name keeps the same designation throughout, and the number is what makes each row's name
 * unique.
 */
const teachers = Array.from({length: 400}, (_, index) => ({
  name: ['Asha Menon', 'Rahul Verma', 'Sunita Rao', 'Imran Qureshi'][index % 4] + ` ${index + 1}`,
  designation: ['Class Teacher', 'Head of Department'][index % 2],
  isSelected: false,
}));

/**
 * The overlong student name, with a first word that has no place to break, tests the layout of
 * RemoveProfileModal. The annotation makes the compiler complain here when LinkedProfile gains a
 * required field.
 */
const profile: LinkedProfile = {
  studentid: 1,
  studentname: 'Venkatanarasimharajuvaripeta Lakshminarayanan Iyer',
  enrollmentno: 'GV-1001',
  school_info: {id: 1, domain: ''},
  usertypeName: 'Student',
  isActiveUser: false,
  user_name: 'student',
};

/**
 * A render function instead of plain children, because the pop-up needs the open flag and the
 * close function that live inside Shown.
 */
type Opening = (props: {open: boolean; close: () => void}) => ReactNode;

/**
 * Every use keeps its own flag, so opening one pop-up leaves the others alone, and one Shown can
 * be nested in another: closing the inner pop-up does not close the outer one. The children
 * function runs on each render, also while closed, so the content must hide itself by the flag.
 * CalendarPickerView is given no such prop and is therefore rendered only when open is true.
 */
const Shown = ({title, children}: {title: string; children: Opening}) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <PrimaryButton buttonTitle={title} onPress={() => setIsOpen(true)} />
      {children({open: isOpen, close: () => setIsOpen(false)})}
    </View>
  );
};

/**
 * For actions that need no open flag, since toasts and dialogs are started by a call. The
 * secondary colour sets these buttons apart from those that open a pop-up.
 */
const Tell = ({title, onPress}: {title: string; onPress: () => void}) => (
  <PrimaryButton
    buttonTitle={title}
    onPress={onPress}
    buttonStyle={{backgroundColor: Colors.secondary}}
  />
);

export default function PopupGallery() {
  const [refreshing, setRefreshing] = useState(false);
  // Starts at the id of the first long text. The sheet changes it on each choice, and onApply
  // merely closes, so a choice stands even when the sheet is left by the cross.
  const [chosen, setChosen] = useState(1);
  // Undefined until a day is picked, so DatePickerModal first opens without a date. It is kept
  // here and handed back on the next opening.
  const [day, setDay] = useState<Date>();
  // Starts from the shared teachers array, which must not be changed in place. Both handlers of
  // MultipleChoicePopup therefore map to a new array: ticking everything copies each row with the
  // new flag, while a press copies only the row at the given index and reuses the rest. The press
  // handler relies on that index being the position in this unfiltered array.
  const [rows, setRows] = useState(teachers);
  // Held by the page and not by the pop-up, so a typed code is still there when the frame is
  // opened again.
  const [text, setText] = useState('');
  const [period, setPeriod] = useState(noPeriod);
  // The hook's value is read during render, so the title follows the connection when the hook
  // reports a change.
  const isOnline = useOnline();
  // Nothing is loaded: the flag is set at once and cleared after 1.5 seconds. RefreshControl is
  // controlled by this flag, so the spinner would stay without the timer.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1500);
  };
  // Many pop-ups receive close as their choice handler as well, so picking something shuts them
  // and the picked value is dropped. ChoiceFilterSheet passes its value to showMessage instead, so
  // the filter can be read from a toast; each name is used as its own value for that. The Date
  // constructor counts months from 0, so the 1 and 2 in the DatePopup bounds mean February and
  // March, which puts a change of month inside the allowed range.
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      <Text style={styles.title}>{isOnline ? 'Online' : 'Offline'} · pull down to refresh</Text>
      <SelectedDateStrip selectedDate="22 Dec,26" />
      <Tell title="Toast" onPress={() => showMessage('Downloading...')} />
      <Tell title="Toast: danger" onPress={() => showToast({kind: 'danger', text: noConnection})} />
      <Tell
        title="Toast: success"
        onPress={() => showToast({kind: 'success', text: 'Password changed'})}
      />
      <Tell title="Alert" onPress={noNetworkAlert} />
      <Tell
        title="Alert with buttons"
        onPress={() =>
          showDialog({
            title: 'Delete this complaint?',
            message: 'It disappears for everybody who was told about it.',
            buttons: [
              {text: 'Cancel', style: 'cancel'},
              {text: 'Delete', style: 'destructive', onPress: () => showToast({text: 'Deleted'})},
            ],
          })
        }
      />
      <Tell
        title="Alert with a long text"
        onPress={() => showDialog({message: 'The school answered at length. '.repeat(60)})}
      />
      <Shown title="ModalFrame">
        {({open, close}) => (
          <ModalFrame isModalVisible={open} toggleModal={close} label="Enter School Code">
            <View style={styles.sheet}>
              <Text style={styles.title}>Enter School Code</Text>
              <TextField label="School Code" value={text} onChangeText={setText} />
              <Tell
                title="Toast over it"
                onPress={() => showToast({kind: 'danger', text: 'Invalid code'})}
              />
              <Shown title="Pop-up over it">
                {inner => (
                  <SingleChoicePopup
                    visible={inner.open}
                    flatListData={subjects}
                    onPressFlatlist={inner.close}
                    onCancelButton={inner.close}
                  />
                )}
              </Shown>
            </View>
          </ModalFrame>
        )}
      </Shown>
      <Shown title="BottomModal with ChoiceList">
        {({open, close}) => (
          <BottomModal isModalVisible={open} toggleModal={close} isCrossButtonActive label="Filter">
            <HangingCard scrolls>
              <Text style={[styles.title, styles.cardTitle]}>Filter</Text>
              <ChoiceList
                choices={longTexts}
                isChosen={({id}) => sameId(id, chosen)}
                onChoose={({id}) => setChosen(id)}
                onApply={close}
              />
            </HangingCard>
          </BottomModal>
        )}
      </Shown>
      <Shown title="ChoiceFilterSheet">
        {({open, close}) => (
          <ChoiceFilterSheet
            isModalVisible={open}
            toggleModal={close}
            title="Class"
            all="All Classes"
            hasReset={false}
            choices={longTexts.map(({name}) => ({name, value: name}))}
            setFilter={showMessage}
          />
        )}
      </Shown>
      <Shown title="SingleChoicePopup">
        {({open, close}) => (
          <SingleChoicePopup
            visible={open}
            title="Subject"
            flatListData={[...subjects, ...longTexts]}
            selectedItem="3"
            onPressFlatlist={close}
            onCancelButton={close}
          />
        )}
      </Shown>
      <Shown title="SingleChoicePopup, empty">
        {({open, close}) => (
          <SingleChoicePopup
            visible={open}
            flatListData={[]}
            onPressFlatlist={close}
            onCancelButton={close}
          />
        )}
      </Shown>
      <Shown title="MultipleChoicePopup">
        {({open, close}) => (
          <MultipleChoicePopup
            visible={open}
            flatListData={rows}
            isShowSubTitle
            allSelected={isSelected => setRows(rows.map(row => ({...row, isSelected})))}
            onPressFlatlist={index =>
              setRows(
                rows.map((row, at) => (at === index ? {...row, isSelected: !row.isSelected} : row)),
              )
            }
            onCancelButton={close}
          />
        )}
      </Shown>
      <Shown title="DatePickerModal">
        {({open, close}) => (
          <DatePickerModal isModalVisible={open} toggleModal={close} date={day} setDate={setDay} />
        )}
      </Shown>
      <Shown title="DatePopup with bounds">
        {({open, close}) => (
          <DatePopup
            visible={open}
            date={new Date(2024, 1, 20)}
            minDate={new Date(2024, 1, 5)}
            maxDate={new Date(2024, 2, 8)}
            onDay={close}
            onClose={close}
          />
        )}
      </Shown>
      <Shown title="CalendarPickerView">
        {({open, close}) => open && <CalendarPickerView selectedDate={close} onClose={close} />}
      </Shown>
      <Shown title="MonthFilterModal">
        {({open, close}) => (
          <MonthFilterModal
            isModalVisible={open}
            toggleModal={close}
            setSelectedMonths={() => undefined}
          />
        )}
      </Shown>
      <PeriodFields period={period} setPeriod={setPeriod} latest={new Date()} />
      <Shown title="RemoveProfileModal">
        {({open, close}) => (
          <RemoveProfileModal
            profile={open ? profile : undefined}
            onClose={close}
            onConfirm={close}
          />
        )}
      </Shown>
      <Shown title="TimePopup">
        {({open, close}) => <TimePopup visible={open} onTime={close} onClose={close} />}
      </Shown>
      <Shown title="DownloadModal">
        {({open, close}) => (
          <DownloadModal
            isModalVisible={open}
            toggleModal={close}
            fileInfo={{name: 'receipt.pdf', url: 'http://127.0.0.1:9/receipt.pdf'}}
          />
        )}
      </Shown>
    </ScrollView>
  );
}

/**
 * In cardTitle the paddingBottom overrides the general padding for that one side, leaving 20 on
 * the others and 5 above the choices.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.secondWhite},
  content: {padding: 16, gap: 12},
  title: {fontFamily: FontFamily.pfBold, fontSize: 18, color: Colors.text},
  cardTitle: {padding: 20, paddingBottom: 5},
  sheet: {padding: 20, gap: 12},
});

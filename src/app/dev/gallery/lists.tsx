/*
 * Shows the rows, chips and tabs that lists are built of, each with ordinary and awkward content.
 * Most samples are fixed props, some of them spread from shared objects such as the colours and
 * the requisition. The tab pages are live: each list of pupils loads through useLoad after a delay
 * and passes the result to ListBody. The separate tab rows above them share one selected index in
 * the state of the page.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';

import attachmentIcon from '@/Assets/Images/attachment-theme-icon.png';
import {AttachView} from '@/components/lists/AttachView';
import {PersonRow} from '@/components/lists/PersonRow';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {RequisitionListRow} from '@/components/lists/RequisitionListRow';
import {StatusChip} from '@/components/lists/StatusChip';
import {SubjectFilterChip} from '@/components/lists/SubjectFilterChip';
import {StudentDaysRow} from '@/components/lists/StudentDaysRow';
import {TabPages} from '@/components/lists/TabPages';
import {TabRow} from '@/components/lists/TabRow';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {StatusPalette} from '@/styling/statusColours';

import {Sample, SamplePage} from './Sample';

const {approved_outline_color, approved_box_color, pending_outline_color, pending_box_color} =
  StatusPalette;
/**
 * The outline colour serves for the text and for the border, so the two change together when the
 * palette does.
 */
const approved = {
  color: approved_outline_color,
  backgroundColor: approved_box_color,
  borderColor: approved_outline_color,
};
/**
 * Leaves borderColor out, so the samples cover a chip with a border colour and one without.
 */
const pending = {color: pending_outline_color, backgroundColor: pending_box_color};

const drawn =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60"><rect width="60" height="60" fill="#7cc6ee"/><circle cx="30" cy="24" r="12" fill="#a8623c"/><path d="M4 60q26-44 52 0z" fill="#3f8f5f"/></svg>';

/**
 * The common part of every requisition below. It has no priorityname, so each use has to add one.
 * Overrides stand after the spread and replace fields of the same name; if requistiontype were
 * renamed here alone, an override would add a second field beside it instead of replacing it.
 */
const requisition = {
  date: '05-03-2023 10:30',
  requistionno: 'REQ-204',
  requistiontype: 'Stationery',
  requistionbyname: 'Sunita Rao',
};

/**
 * Builds the names from kind, 'Present 1' to 'Present 40' for instance, so a row tells which tab
 * it belongs to.
 */
const pupils = async (kind: string) => {
  // The pause leaves time to see the loading state, and to change tabs while a list is still on
  // its way.
  await new Promise(resolve => setTimeout(resolve, 900));
  return Array.from({length: 40}, (_, index) => `${kind} ${index + 1}`);
};

/**
 * Each instance has its own load, so the lists under Present and Absent can be in different states
 * at the same moment.
 */
const PupilList = ({kind}: {kind: string}) => {
  // The arrow function is needed to pass kind on, as pupils cannot run without it.
  const load = useLoad(() => pupils(kind));
  // The rows are plain strings, which is why renderRow uses the row itself as the name. They stay
  // undefined until the load delivers, so ListBody can tell waiting from an empty result.
  return (
    <ListBody
      {...load}
      rows={load.data}
      renderRow={name => <PersonRow name={name} />}
      empty={{imgSource: attachmentIcon, heading: 'Nobody yet'}}
    />
  );
};

/**
 * The names serve as React keys as well, so a name may stand here only once.
 */
const subjects = ['Mathematics', 'Hindi', 'Science', 'Art & Craft', 'Music', 'Computer'];

/**
 * Titles and children are matched by their order, so a new tab needs a title and a child at the
 * same position. The box of 420 gives the lists a bounded height to scroll in. The third page
 * scrolls sideways itself, and nestedScrollEnabled allows that inside another scrolling view on
 * Android.
 */
const TabPagesSample = () => (
  <View style={{height: 420}}>
    <TabPages tabs={['Present', 'Absent', 'Subjects']}>
      <PupilList kind="Present" />
      <PupilList kind="Absent" />
      <ScrollView horizontal nestedScrollEnabled contentContainerStyle={{gap: 10, padding: 16}}>
        {subjects.map(name => (
          <SubjectFilterChip key={name} item={{name}} setSelectedFilters={() => undefined} />
        ))}
      </ScrollView>
    </TabPages>
  </View>
);

export default function ListsPage() {
  // One index for all the rows of tabs, so a press in one moves the others too. Pressing
  // 'Upcoming' sets 1, which selects 'Completed Test' and 'Subject Performance' as well.
  const [tab, setTab] = useState(0);
  // Many samples exist for their edge cases: a chip without colours, a profile without a photo,
  // names and lines longer than a narrow screen, a requisition whose requester is an empty text.
  // The four priorities come from a map and need keys; the two rows after it are written out, so a
  // second 'Low' clashes with nothing.
  return (
    <SamplePage>
      <Sample isWide name="TabRow">
        <TabRow tabs={['Live Test', 'Completed Test']} selected={tab} onSelect={setTab} />
        <TabRow tabs={['Today', 'Upcoming', 'Completed']} selected={tab} onSelect={setTab} />
        <TabRow
          tabs={['Result Analysis', 'Subject Performance']}
          selected={tab}
          onSelect={setTab}
        />
      </Sample>
      <Sample isWide name="TabPages">
        <TabPagesSample />
      </Sample>
      <Sample name="StatusChip">
        <View style={{flexDirection: 'row', gap: 10}}>
          <StatusChip text="Approved" colours={approved} />
          <StatusChip text="Pending" colours={pending} width={90} />
          <StatusChip text="Outside the table" />
        </View>
      </Sample>
      <Sample name="SubjectFilterChip">
        <View style={{flexDirection: 'row', gap: 10}}>
          {['Mathematics', 'Hindi'].map(name => (
            <SubjectFilterChip key={name} item={{name}} setSelectedFilters={() => undefined} />
          ))}
        </View>
      </Sample>
      <Sample name="ProfileImageView: photo, none, cannot be loaded">
        <View style={{flexDirection: 'row', gap: 10}}>
          <ProfileImageView image_url={drawn} />
          <ProfileImageView />
          <ProfileImageView image_url="/gone.png" imageHeight={46} imageWidth={46} />
        </View>
      </Sample>
      <Sample isWide name="PersonRow">
        <PersonRow
          image_url={drawn}
          name="Aarav Sharma"
          lines={['Adm. No: GV-1001', 'Class IV - B']}
          status={<StatusChip text="Approved" colours={approved} />}
          onPress={() => undefined}
        />
        <PersonRow
          name="Venkatanarasimharajuvaripeta Lakshminarayanan Iyer"
          lines={['A line that is longer than the room that a narrow phone leaves for it']}
          status={<StatusChip text="Pending" colours={pending} />}
        />
      </Sample>
      <Sample isWide name="StudentDaysRow">
        <StudentDaysRow
          item={{studentname: 'Diya Patel', fromdate: '05-03-2023', todate: '07-03-2023'}}
        />
      </Sample>
      <Sample name="AttachView">
        <AttachView
          item={{filepath: '/file?key={"filename":"medical-note.pdf"}&download=false'}}
          attachment={attachmentIcon}
        />
      </Sample>
      <Sample isWide name="RequisitionListRow">
        <View>
          {['High', 'Medium', 'Low', 'Other'].map(priorityname => (
            <RequisitionListRow
              key={priorityname}
              item={{...requisition, priorityname}}
              onRowPress={() => undefined}
            />
          ))}
          <RequisitionListRow
            item={{...requisition, priorityname: 'Low', date: '25-03-2023', requistionbyname: ''}}
            onRowPress={() => undefined}
          />
          <RequisitionListRow
            item={{
              ...requisition,
              priorityname: 'As soon as possible',
              requistiontype: 'Furniture and laboratory equipment',
              requistionbyname: 'Venkatanarasimharajuvaripeta Lakshminarayanan Iyer',
            }}
            onRowPress={() => undefined}
          />
        </View>
      </Sample>
    </SamplePage>
  );
}

/*
 * Shows each kind of header across the width of the page, then the two layouts whose header
 * belongs to scrolling content. The plain headers get fixed props and handlers without effect, and
 * those with a search field share one text in the state of the page. The list at the end works on
 * its own: it loads pupils after a delay, keeps its own search and filters the rows as that search
 * changes.
 */
import {useState} from 'react';
import {View} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import closeIcon from '@/Assets/Images/cancel-white.png';
import cornerPicture from '@/Assets/Images/CommonIcon/mark_entry_header_logo.png';
import commonBackground from '@/Assets/Images/CommonIcon/screens_header_bg.png';
import headerBackground from '@/Assets/Images/homeworkHeader.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {AuthHeader} from '@/components/headers/AuthHeader';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {SearchFrame} from '@/components/headers/SearchFrame';
import {SearchLine} from '@/components/headers/SearchLine';
import {Separator} from '@/components/headers/Separator';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {PersonRow} from '@/components/lists/PersonRow';
import {useLoad} from '@/components/states/useLoad';
import {matchesText} from '@/lib/matchesText';
import {Colors} from '@/styling/variables';

import {Sample, SamplePage, Words} from './Sample';

/**
 * Stands in for the navigation object with the one method given to the headers here. Going back
 * does nothing, so a press on the arrow leaves the page open. Leaving the object out is a case of
 * its own, shown by the ActionHeader for 'Select Branch'.
 */
const navigation = {goBack: () => undefined};
const nothing = () => undefined;

/**
 * Declared outside the component, so useLoad receives the same function on every render.
 */
const loadPupils = async () => {
  // The pause keeps the loading state on the screen long enough to be seen.
  await new Promise(resolve => setTimeout(resolve, 1500));
  // Counts from 1, so the names run from 'Pupil 1' to 'Pupil 2000'. The length makes scrolling and
  // filtering work on a list far longer than the screen.
  return Array.from({length: 2000}, (_, index) => ({name: `Pupil ${index + 1}`}));
};

/**
 * A component of its own because it calls hooks: the load and the search line live here, and
 * typing in this search does not render the other headers again.
 */
const ListSample = () => {
  const load = useLoad(loadPupils);
  // The two halves belong together: line goes to the SearchLine in the head, and search is the
  // text that the rows are filtered by.
  const {search, line} = useSearchLine();
  // Before the pupils arrive, rows is undefined and hasRows is false. When a search matches
  // nobody, rows is an empty array but hasRows stays true, as it looks at the unfiltered data. So
  // the list can tell a search without results from a load without pupils. The spread of load
  // comes first, which lets the props after it win.
  return (
    <CollapsibleList
      {...load}
      source={commonBackground}
      text3="My Students"
      onPress={nothing}
      head={
        <SearchLine {...line}>
          <Words>All pupils</Words>
        </SearchLine>
      }
      rows={load.data?.filter(pupil => matchesText(pupil, ['name'], search))}
      sought={search}
      hasRows={!!load.data?.length}
      empty={{imgSource: cornerPicture, heading: 'Students Not Found'}}
      renderRow={({name}) => <PersonRow name={name} lines={['Class IV - B']} />}
    />
  );
};

export default function HeadersPage() {
  // Shared by the first ActionHeader and the SearchFrame: what is typed in one appears in the
  // other, and closing either search clears both.
  const [text, setText] = useState('');
  // The collapsing samples stand in boxes of 420 and 560, which give them a bounded height to
  // scroll in, as a screen would. The 20 lines are sure to overflow the first box: their padding
  // alone takes 20 * 30 = 600.
  return (
    <SamplePage>
      <Sample isWide name="ActionHeader">
        <ActionHeader
          heading="Circulars"
          navigation={navigation}
          onSearch
          value={text}
          onChangeText={setText}
          closeSearch={() => setText('')}
          onFilterPress={nothing}
        />
      </Sample>
      <Sample isWide name="ActionHeader, every action, long heading">
        <ActionHeader
          heading="Second term report cards and remarks"
          navigation={navigation}
          onNavigateSearch={nothing}
          onFilterPress={nothing}
          onDownloadPress={nothing}
          onSharePress={nothing}
        />
      </Sample>
      <Sample isWide name="ActionHeader without a way back">
        <ActionHeader heading="Select Branch" />
      </Sample>
      <Sample isWide name="BlueHeader">
        <BlueHeader heading="Time Table" navigation={navigation} />
      </Sample>
      <Sample isWide name="ScreenHeader">
        <ScreenHeader source={headerBackground} text3="Homework" onPress={nothing} />
      </Sample>
      <Sample isWide name="ScreenHeader, long title, no way back">
        <ScreenHeader
          source={headerBackground}
          text3="Transport requests of the teachers and of the office"
          disabled
        />
      </Sample>
      <Sample isWide name="HeaderWithOutIcon">
        <HeaderWithOutIcon
          source={cornerPicture}
          text3="Parent Teacher Meeting"
          onPress={nothing}
        />
      </Sample>
      <Sample isWide name="AuthHeader, sign-in">
        <AuthHeader
          isProgress
          progress={0.3}
          text3="Sign in"
          text6="Please enter your user id and password"
        />
      </Sample>
      <Sample isWide name="AuthHeader, add profile">
        <AuthHeader
          backPress={nothing}
          text3="Green Valley Public Senior Secondary School and Junior College"
          text6="Add a profile of this school with the user id and the password that you got from it"
        />
      </Sample>
      <Sample isWide name="HeaderBar">
        <HeaderBar source={backIcon} onPress={nothing}>
          <Words style={{marginLeft: 10, color: Colors.white}}>Mathematics, chapter 4</Words>
        </HeaderBar>
      </Sample>
      <Sample isWide name="HeaderBar, closing">
        <HeaderBar source={closeIcon} name="Close" onPress={nothing} />
      </Sample>
      <Sample isWide name="SearchFrame">
        <SearchFrame inputKey={text} setInputKey={setText} onCrossClick={() => setText('')} />
      </Sample>
      <Sample name="Separator">
        <Separator />
      </Sample>
      <Sample isWide name="CollapsibleHeaderLayout">
        <View style={{height: 420}}>
          <CollapsibleHeaderLayout
            source={commonBackground}
            text3="Create Password"
            onPress={nothing}
          >
            {Array.from({length: 20}, (_, line) => (
              <Words key={line} style={{padding: 15}}>
                Line {line + 1}
              </Words>
            ))}
          </CollapsibleHeaderLayout>
        </View>
      </Sample>
      <Sample isWide name="CollapsibleList">
        <View style={{height: 560}}>
          <ListSample />
        </View>
      </Sample>
    </SamplePage>
  );
}

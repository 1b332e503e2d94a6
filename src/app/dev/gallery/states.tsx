/*
 * Shows the loading, empty, failed and filled states of lists and pages, along with the pop-ups
 * and illustrations for them. A tab index selects a kind of outcome, answer plays that outcome
 * after a delay, and useLoad passes the result to ListBody or PageBody. The pop-ups share one
 * state that names the one being shown.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import emptyPicture from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import successIcon from '@/Assets/Images/success-icon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {PersonRow} from '@/components/lists/PersonRow';
import {TabRow} from '@/components/lists/TabRow';
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {messages} from '@/components/states/messages';
import {NoDataFound} from '@/components/states/NoDataFound';
import {CustomAlertPopup, ShowProgressBar} from '@/components/states/NoticePopups';
import {PageBody} from '@/components/states/PageBody';
import {SampleNote} from '@/components/states/SampleNote';
import {EmptyStateView, SearchNotFoundView} from '@/components/states/SearchNotFoundView';
import {SuccessModal} from '@/components/states/SuccessModal';
import {useLoad} from '@/components/states/useLoad';

import {Sample, SamplePage} from './Sample';

const texts = {
  imgSource: emptyPicture,
  heading: 'No Circulars right now!',
  subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
};

/**
 * The order matters, as the tab index is used to look up the kind. The const assertion keeps the
 * exact words as types, so a misspelt kind in answer fails to compile.
 */
const kinds = ['Rows', 'Empty', 'No reply', 'Refused'] as const;

/**
 * Stands in for a request. The delay of 900 ms leaves time to see the busy state before the
 * outcome arrives.
 */
const answer = async (kind: (typeof kinds)[number]) => {
  await new Promise(resolve => setTimeout(resolve, 900));
  if (kind === 'No reply' || kind === 'Refused') {
    // Both kinds throw, but only 'Refused' carries a status. That is the difference between a
    // server that answered with an error and a request that got no answer.
    throw Object.assign(new Error(kind), kind === 'Refused' ? {status: 500} : {});
  }
  return kind === 'Empty' ? [] : ['Aarav Sharma', 'Diya Patel', 'Kabir Singh', 'Meera Nair'];
};

const ListSample = () => {
  const [tab, setTab] = useState(0);
  // The loader closes over tab, so tab has to be listed as a dependency for a new tab to start a
  // new load. The exclamation mark is for the type checker: tab is a plain number to it, though
  // TabRow is given exactly these kinds.
  const load = useLoad(() => answer(kinds[tab]!), [tab]);
  return (
    <View style={{height: 700}}>
      <TabRow tabs={kinds} selected={tab} onSelect={setTab} />
      <ListBody
        {...load}
        rows={load.data}
        empty={texts}
        renderRow={name => <PersonRow name={name} lines={['Class IV - B']} />}
      />
    </View>
  );
};

const PageSample = () => {
  const [tab, setTab] = useState(0);
  // The page shows a single record, so the first name is taken out of the array. For 'Empty' that
  // is undefined, and so it is while data is not there yet. The data prop has to follow the spread
  // of load, or the whole array would replace the single name.
  const load = useLoad(() => answer(kinds[tab]!), [tab]);
  return (
    <View style={{height: 560}}>
      <TabRow tabs={kinds} selected={tab} onSelect={setTab} />
      <PageBody inPlace {...load} data={load.data?.[0]} empty={texts}>
        {name => <Text style={{padding: 20}}>{name} is in Class IV - B.</Text>}
      </PageBody>
    </View>
  );
};

export default function StatesPage() {
  const [shown, setShown] = useState('');
  // The name must be one of those compared below: loading, success, bar or alert. These pop-ups
  // are given no close handler here, so the timer is what takes them away after four seconds.
  const show = (name: string) => {
    setShown(name);
    setTimeout(() => setShown(''), 4000);
  };
  return (
    <SamplePage>
      <Sample name="Pop-ups, for four seconds">
        <View style={{gap: 10}}>
          <PrimaryButton buttonTitle="LoadingModal" onPress={() => show('loading')} />
          <PrimaryButton buttonTitle="SuccessModal" onPress={() => show('success')} />
          <PrimaryButton buttonTitle="ShowProgressBar" onPress={() => show('bar')} />
          <PrimaryButton buttonTitle="CustomAlertPopup" onPress={() => show('alert')} />
        </View>
        <ShowProgressBar isLoaderShow={shown === 'bar'} message="Uploading" />
        {shown === 'alert' && (
          <CustomAlertPopup message="The session has ended because the same account signed in on another phone. Please sign in again." />
        )}
        <LoadingModal isModalVisible={shown === 'loading'} title="Getting Fee data…" />
        <SuccessModal
          isModalVisible={shown === 'success'}
          title="Homework Sent Successfully"
          source={successIcon}
        />
      </Sample>
      <Sample isWide name="useLoad and ListBody">
        <ListSample />
      </Sample>
      <Sample isWide name="PageBody, busy in its own place">
        <PageSample />
      </Sample>
      <Sample isWide name="SearchNotFoundView">
        <SearchNotFoundView {...texts} />
      </Sample>
      <Sample isWide name="SampleNote">
        <SampleNote />
      </Sample>
      <Sample isWide name="EmptyStateView">
        <EmptyStateView {...texts} heading="Remarks Not Found!" />
      </Sample>
      <Sample isWide name="NoDataFound">
        <NoDataFound message="No Syllabus Found" />
      </Sample>
      <Sample isWide name="IllustrationMessage">
        <IllustrationMessage {...messages.offline} />
      </Sample>
    </SamplePage>
  );
}

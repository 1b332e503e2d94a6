import {useState} from 'react';
import {Text, View} from 'react-native';
import {useStore} from 'react-redux';

import noForms from '@/Assets/Images/CommonIcon/consent_no_data_found.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {TabRow} from '@/components/lists/TabRow';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import {htmlText} from '@/lib/html/htmlText';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {consent} from '@/Store/slices/consent';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {consentTabs, formsOfTab} from './consentFacts';
import {pendingConsentForm} from './consentService';
import {ConsentStatusRow} from './ConsentStatusRow';

const {setConsentData, setstatus_array, setIsRefresh} = consent.actions;

/** What the school asks consent for, and what was answered. */
export default function ConsentForm({navigation}: ScreenProps<'ConsentForm'>) {
  const {dispatch, getState} = useStore<RootState>();
  const {studentprofileid} = useStudent();
  const isRefresh = useAppSelector(state => state.consent.isRefresh);
  const {rows, ...load} = useStoredList({
    request: () => {
      // Whatever was answered before now is in the reply.
      dispatch(setIsRefresh(false));
      return pendingConsentForm(studentprofileid, true);
    },
    // The school lists the oldest first. A reply that was asked for before an answer would take that back.
    rowsOf: ({data}) =>
      getState().consent.isRefresh ? undefined : [...(data?.consent_array ?? [])].reverse(),
    stored: state => state.consent.consentData,
    store: setConsentData,
    onReply: ({data}) => dispatch(setstatus_array(data?.status_array ?? [])),
  });
  useReturn(() => isRefresh && void load.reload({isQuiet: true}));

  const [tab, setTab] = useState(0);
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('consent_form')} navigation={navigation} />
      <TabRow tabs={consentTabs.map(([name]) => name)} selected={tab} onSelect={setTab} />
      <ListBody
        {...load}
        key={tab}
        busyTitle="Loading..."
        rows={formsOfTab(rows, tab)}
        empty={{message: 'No Consent Form Found', icon: noForms}}
        keyExtractor={form => String(form.id)}
        renderRow={form => (
          <ListCard
            header={<ConsentStatusRow form={form} />}
            onPress={() => navigation.navigate('ConsentFormDetails', {item: form})}
          >
            <Text style={texts.name}>{form.declaration_subject}</Text>
            <Text numberOfLines={2} style={texts.detail}>
              {htmlText(form.declaration_detail_wh)}
            </Text>
          </ListCard>
        )}
      />
    </View>
  );
}

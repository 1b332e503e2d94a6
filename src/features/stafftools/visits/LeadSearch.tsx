/*
 * Looks up leads by the typed text and hands the chosen one back to MyDayStart. Typing changes
 * only `text`; `search` copies it into `sought` and starts the load, whose result PickPage lists.
 */
import {StackActions} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';

import {PickPage} from '../PickPage';
import {callLeadSearch} from './visitService';

/** Finds the lead of a visit by its name. The school is asked at "Search" only. */
export default function LeadSearch({navigation}: ScreenProps<'LeadSearch'>) {
  const [text, setText] = useState('');
  // Keeps the "Searching..." window away during a load that no search has started.
  const [isAsked, setIsAsked] = useState(false);
  // Undefined means that nothing was asked yet, and the loader then calls no service. An empty
  // text is a search like any other.
  const sought = useRef<string>(undefined);
  const {data, busy, failure, reload} = useLoad(async () =>
    sought.current === undefined ? undefined : callLeadSearch(sought.current),
  );
  const search = () => {
    // Set before `reload`, since the loader reads the ref. A ref changes at once, whereas state
    // would be seen only after the next render.
    sought.current = text;
    setIsAsked(true);
    void reload();
  };
  // `merge: true` keeps the other parameters of MyDayStart and adds the lead to them. A reload
  // from PickPage runs `search` with the text as it is now, except when it asks with `ifOld`,
  // which does nothing here.
  return (
    <View style={styles.page}>
      <PickPage
        onBack={navigation.goBack}
        choices={data?.data?.leads}
        onChoose={lead =>
          navigation.dispatch(StackActions.popTo('MyDayStart', {lead}, {merge: true}))
        }
        noneFound="Leads Not Found !"
        failure={failure}
        reload={how => (how?.ifOld ? undefined : search())}
      >
        <View style={styles.field}>
          <TextField
            role="searchbox"
            returnKeyType="search"
            placeholder="Search here"
            value={text}
            onChangeText={setText}
            onSubmitEditing={search}
          />
        </View>
        <PrimaryButton buttonTitle="Search" onPress={search} buttonStyle={styles.button} />
      </PickPage>
      <LoadingModal isModalVisible={isAsked && busy} canLeave title="Searching..." />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  field: {flex: 1},
  button: {height: 48, paddingHorizontal: 20},
});

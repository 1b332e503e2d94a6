import {StackActions} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {TextField} from '@/components/forms/TextField';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';

import {PickPage} from '../PickPage';

/** Chooses one of a list for the page that opened it: a colleague, a priority, a status. */
export default function AssignToSearch({navigation, route}: ScreenProps<'AssignToSearch'>) {
  const {teacherarray, viewTitle, hide, opener} = route.params ?? {};
  const [search, setSearch] = useState('');
  return (
    <PickPage
      title={viewTitle}
      onBack={navigation.goBack}
      choices={(teacherarray ?? []).filter(choice => matchesText(choice, ['name'], search))}
      sought={search}
      onChoose={choice =>
        opener
          ? navigation.dispatch(
              StackActions.popTo(opener, {picked: {viewTitle, choice}}, {merge: true}),
            )
          : navigation.goBack()
      }
      noneFound="Search Not Found !"
    >
      {hide !== 'none' && (
        <View style={styles.field}>
          <TextField
            role="searchbox"
            returnKeyType="search"
            placeholder="Search here"
            value={search}
            onChangeText={setSearch}
          />
        </View>
      )}
    </PickPage>
  );
}

const styles = StyleSheet.create({field: {flex: 1}});

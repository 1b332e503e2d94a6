import {useState} from 'react';

import {CircularSearchResults} from '@/components/circulars/CircularSearchResults';
import {SearchFrame} from '@/components/headers/SearchFrame';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';

import {FeatureSearchResults} from './FeatureSearchResults';

/** Searches the student's features when the dashboard opens it, else the circulars it is given. */
export default function Search({navigation, route}: ScreenProps<'Search'>) {
  const {comingFrom, circularData} = route.params ?? {};
  const [text, setText] = useState('');
  return (
    <SearchFrame
      autoFocus
      inputKey={text}
      setInputKey={setText}
      onCrossClick={() => (comingFrom ? returnTo(comingFrom) : navigation.goBack())}
    >
      {comingFrom === 'Dashboard' ? (
        <FeatureSearchResults text={text} />
      ) : (
        <CircularSearchResults data={circularData} input={text} navigation={navigation} />
      )}
    </SearchFrame>
  );
}

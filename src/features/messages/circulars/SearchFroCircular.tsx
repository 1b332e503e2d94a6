import {useState} from 'react';

import {CircularSearchResults} from '@/components/circulars/CircularSearchResults';
import {SearchFrame} from '@/components/headers/SearchFrame';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';

/** Searches the circulars it is given. */
export default function SearchFroCircular({navigation, route}: ScreenProps<'SearchFroCircular'>) {
  const {circularData, comingFrom} = route.params ?? {};
  const [text, setText] = useState('');
  return (
    <SearchFrame
      autoFocus
      inputKey={text}
      setInputKey={setText}
      onCrossClick={() => (comingFrom ? returnTo(comingFrom) : navigation.goBack())}
    >
      <CircularSearchResults data={circularData} input={text} navigation={navigation} />
    </SearchFrame>
  );
}

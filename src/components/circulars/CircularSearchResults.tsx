/*
 * Filters the circulars by the typed words and shows each hit as a card, or a message with a
 * picture when nothing is found. Filter, marks and list all take the deferred words, never the
 * newest input, so the marked words belong to the rows on screen.
 */
import {useDeferredValue} from 'react';

import notFound from '@/Assets/Images/searchNotFound.png';
import {ListBody} from '@/components/states/ListBody';
import type {CircularRecord} from '@/contract/messages';
import type {AppNavigation} from '@/navigation/params';
import {screenHeight} from '@/styling/responsive';

import {CircularCard} from './CircularCard';
import {searchCirculars} from './searchCirculars';

/**
 * Without `data` the search runs over an empty list.
 */
type Props = {data?: readonly CircularRecord[]; input: string; navigation: AppNavigation};

/** The circulars that a search finds, with its words marked. */
export const CircularSearchResults = ({data = [], input, navigation}: Props) => {
  // Typing comes first; the rows follow when there is time.
  const sought = useDeferredValue(input);
  return (
    <ListBody
      rows={searchCirculars(data, sought)}
      renderRow={circular => (
        <CircularCard data={circular} input={sought} navigation={navigation} />
      )}
      sought={sought}
      contentContainerStyle={{paddingBottom: 20}}
      empty={{
        imgSource: notFound,
        heading: 'No Search Results Found',
        subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
        searchNotFoundPageStyle: {minHeight: screenHeight - 180},
      }}
    />
  );
};

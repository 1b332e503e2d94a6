import notFound from '@/Assets/Images/searchNotFound.png';
import {ListBody} from '@/components/states/ListBody';
import type {CircularRecord} from '@/contract/messages';
import {matchesText} from '@/lib/matchesText';
import type {AppNavigation} from '@/navigation/params';
import {screenHeight} from '@/styling/responsive';

import {CircularCard} from './CircularCard';

/** Where every search of circulars looks. */
export const searchedFields = ['name', 'discription_wh', 'createdby'] as const;

type Props = {data?: readonly CircularRecord[]; input: string; navigation: AppNavigation};

/** The circulars that a search finds, with its words marked. */
export const CircularSearchResults = ({data = [], input, navigation}: Props) => (
  <ListBody
    rows={data.filter(circular => matchesText(circular, searchedFields, input))}
    renderRow={circular => <CircularCard data={circular} input={input} navigation={navigation} />}
    sought={input}
    contentContainerStyle={{paddingBottom: 20}}
    empty={{
      imgSource: notFound,
      heading: 'No Search Results Found',
      subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
      searchNotFoundPageStyle: {minHeight: screenHeight - 180},
    }}
  />
);

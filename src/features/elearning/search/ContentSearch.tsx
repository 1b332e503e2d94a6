/*
 * Filters the items that a page has handed over and renders each find with the card or row of its
 * kind. Typed text becomes a deferred `input`, which filters `searchFrom`; each find is then
 * looked up in `rows`, first by what is searched for and then by its own type. The renderers stand
 * outside the component, so what they need from it travels in one `search` object. Resources open
 * through `useResourceOpener`, whose viewer stays beside the list.
 */
import {useDeferredValue, useState, type ReactElement} from 'react';
import {StyleSheet, Text} from 'react-native';

import purpleArrow from '@/Assets/Images/arrow/arrow-purple.png';
import yellowArrow from '@/Assets/Images/arrow/arrow-yellow.png';
import notFound from '@/Assets/Images/searchNotFound.png';
import {SearchFrame} from '@/components/headers/SearchFrame';
import {ListBody} from '@/components/states/ListBody';
import type {Id} from '@/contract/common';
import type {ContentSearched, NamedResource, SearchedItem} from '@/contract/elearning';
import {matchesText} from '@/lib/matchesText';
import type {AppNavigation} from '@/navigation/params';
import {screenHeight} from '@/styling/responsive';
import {texts} from '@/styling/texts';

import {LevelRow} from '../levels/LevelRow';
import {subtopicParams} from '../levels/subtopicParams';
import {ResourceCard} from '../resources/ResourceCard';
import {useResourceOpener} from '../resources/useResourceOpener';
import {ChapterCard} from '../subjects/ChapterCard';
import {SubjectListCard} from '../subjects/SubjectListCard';
import {TopicBox} from './TopicBox';

/**
 * Picks from the union the member with this `type`, so each renderer below receives its exact
 * item.
 */
type Of<Type extends SearchedItem['type']> = Extract<SearchedItem, {type: Type}>;

/** What a row needs to know besides its item. */
type Search = {
  navigation: AppNavigation;
  input: string;
  /**
   * The names of the levels above, and for a search among subtopics also their topic.
   */
  info: ContentSearched['additionalInfo'];
  /**
   * Held by id and outside the rows, so a topic stays open when other input moves it to another
   * place.
   */
  openTopics: readonly Id[];
  toggleTopic: (id: Id) => void;
  isStaff: boolean;
  opening: NamedResource | null;
  openResource: (resource: NamedResource) => Promise<void>;
};

/**
 * `place` counts from zero among the finds, not among all the items searched.
 */
type Row<Item> = (item: Item, place: number, search: Search) => ReactElement;

/**
 * One renderer serves all four kinds, because `ResourceCard` tells them apart itself. `isOpening`
 * compares by identity, which works since filtering keeps the same objects.
 */
const resourceRow: Row<NamedResource> = (resource, _, {input, isStaff, opening, openResource}) => (
  <ResourceCard
    resource={resource}
    input={input}
    isStaff={isStaff}
    isOpening={resource === opening}
    onPress={() => void openResource(resource)}
  />
);

/** What each search renders for the kinds that it can find. */
const rows: {
  /**
   * Every search must have an entry, but its kinds are optional: a search for topics has no
   * renderer for chapters, for instance.
   */
  [Mode in ContentSearched['searchFor']]: {[Type in SearchedItem['type']]?: Row<Of<Type>>};
} = {
  subjects: {
    subject: (subject, _, {navigation, input}) => (
      <SubjectListCard
        data={subject}
        navigation={navigation}
        rightIconSource={yellowArrow}
        input={input}
      />
    ),
    // The number shown is that of the find: the first has place 0 and reads 1, whatever its
    // position in the subject.
    chapter: (chapter, place, {navigation, input}) => (
      <ChapterCard
        data={chapter}
        navigation={navigation}
        serialNo={place + 1}
        iconSource={purpleArrow}
        input={input}
      />
    ),
  },
  topics: {
    // The topic found is itself the parent here, so its subtopics open without `info.topic`.
    topic: (topic, place, {navigation, input, info, openTopics, toggleTopic}) => (
      <TopicBox
        topic={topic}
        place={place}
        input={input}
        isOpen={openTopics.includes(topic.id)}
        onToggle={() => toggleTopic(topic.id)}
        openSubtopic={subtopic =>
          navigation.navigate('SubtopicSummary', subtopicParams(topic, subtopic, info))
        }
      />
    ),
    // A subtopic does not carry its topic, so the page that starts the search must pass it in
    // `additionalInfo`; without it the tap does nothing.
    subtopic: (subtopic, place, {navigation, input, info}) => (
      <LevelRow
        row={subtopic}
        place={place}
        input={input}
        onPress={() =>
          info.topic &&
          navigation.navigate('SubtopicSummary', subtopicParams(info.topic, subtopic, info))
        }
      />
    ),
  },
  resources: {
    document: resourceRow,
    video: resourceRow,
    audio: resourceRow,
    link: resourceRow,
  },
};

/**
 * Both fields are handed to `matchesText` for each item, whatever its type.
 */
const searchedFields = ['name', 'classname'] as const;

type Props = ContentSearched & {
  navigation: AppNavigation;
  title: string;
  /** The staff's search begins with nothing, and opens resources as their pages do. */
  isStaff?: boolean;
};

/** Searches what a page shows, on the phone; each find opens as it does on that page. */
export const ContentSearch = ({
  navigation,
  title,
  isStaff = false,
  searchFrom,
  searchFor,
  additionalInfo,
}: Props) => {
  const [text, setText] = useState('');
  // Typing comes first; the rows follow when there is time.
  const input = useDeferredValue(text);
  const [openTopics, setOpenTopics] = useState<readonly Id[]>([]);
  // Builds a new array each time, since React skips a state that is the same object. With [3, 5]
  // open, a tap on 3 leaves [5], and another gives [5, 3].
  const toggleTopic = (id: Id) =>
    setOpenTopics(
      openTopics.includes(id) ? openTopics.filter(one => one !== id) : [...openTopics, id],
    );
  // The viewer is rendered beside the list; `opening` and `openResource` go on to the rows.
  const {viewer, ...resources} = useResourceOpener(isStaff);
  // Made anew at each render and also given to the list as `extraData`, so that rows whose item is
  // unchanged still follow the input, the open topics and the resource being opened.
  const search = {
    navigation,
    input,
    isStaff,
    info: additionalInfo,
    openTopics,
    toggleTopic,
    ...resources,
  };
  // Spaces alone count as blank for the staff. For everyone else the filter runs from the start,
  // even with an empty input.
  const isBlank = isStaff && !input.trim();
  const found = isBlank ? [] : searchFrom.filter(item => matchesText(item, searchedFields, input));
  return (
    <SearchFrame
      inputKey={text}
      setInputKey={setText}
      autoFocus
      onCrossClick={() => navigation.goBack()}
    >
      <ListBody
        rows={found}
        sought={input}
        head={<Text style={styles.title}>{title}</Text>}
        extraData={search}
        getItemType={item => item.type}
        renderRow={(item, place) => {
          // The compiler cannot tie the item's type to the renderer looked up by it, hence the
          // cast. A type that this search has no renderer for becomes an empty row.
          const render = rows[searchFor][item.type] as Row<SearchedItem> | undefined;
          return render ? render(item, place, search) : <></>;
        }}
        empty={{
          imgSource: notFound,
          heading: 'Search Results not found!',
          subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
          searchNotFoundPageStyle: {minHeight: screenHeight - 220},
        }}
      />
      {viewer}
    </SearchFrame>
  );
};

const styles = StyleSheet.create({
  title: {...texts.heading, marginTop: 16, marginHorizontal: 16, marginBottom: 4},
});

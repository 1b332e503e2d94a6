import {StyleSheet} from 'react-native';

import {ChoiceField} from '@/components/forms/ChoiceField';
import {FormPage} from '@/components/forms/FormPage';
import {TextField} from '@/components/forms/TextField';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {LinkText} from '@/components/text/LinkText';
import type {Choice} from '@/contract/common';
import type {FoundBooksReply, LibraryBookRecord} from '@/contract/library';

export type BookWish = {
  type?: Choice;
  library?: Choice;
  shelf?: Choice;
  title: string;
  author: string;
};

const fields = [
  {name: 'type', label: 'Select Book Type', popupTitle: 'Select Book Type'},
  {name: 'library', label: 'Select Library', popupTitle: 'Select Library'},
  {name: 'shelf', label: 'Shelf Reck', popupTitle: 'Select Shelf'},
] as const;

type Props = {
  navigation: {goBack: () => void};
  lists: Partial<Record<(typeof fields)[number]['name'], Choice[]>>;
  /** loads the lists again, where they could not be loaded */
  onRetry?: () => void;
  search: (wish: BookWish) => Promise<FoundBooksReply>;
  onFound: (books: LibraryBookRecord[]) => void;
};

const empty: BookWish = {title: '', author: ''};

/** Looks for a book in the school's libraries. The first entry of each list counts until another is chosen. */
export const BookSearch = ({navigation, lists, onRetry, search, onFound}: Props) => {
  const form = useForm<BookWish>({}, {initial: empty});
  const chosen = (name: (typeof fields)[number]['name']) => form.values[name] ?? lists[name]?.[0];
  const sending = useSending(
    (wish: BookWish) =>
      search({...wish, type: chosen('type'), library: chosen('library'), shelf: chosen('shelf')}),
    {onSent: reply => onFound(reply.data?.book_array ?? [])},
  );
  return (
    <FormPage
      heading="Library"
      navigation={navigation}
      form={{...form, isChanged: false}} // a search loses nothing
      sending={sending}
      buttonTitle="Submit"
      onCancel={() => navigation.goBack()}
      busyTitle="Processing"
    >
      {onRetry && (
        <LinkText
          text="The choices could not be loaded. Try Again"
          role="button"
          onPress={onRetry}
          style={styles.again}
        />
      )}
      {fields.map(({name, ...texts}) => (
        <ChoiceField
          key={name}
          {...texts}
          data={lists[name]}
          selectedValue={chosen(name)}
          setSelectedValue={choice => form.set(name, choice)}
        />
      ))}
      <TextField {...form.field('title')} label="Book Title" placeholder="Book Title" />
      <TextField
        {...form.field('author')}
        label="Enter Author or Publisher Name"
        placeholder="Author Name"
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({again: {alignSelf: 'flex-start', marginVertical: 0}});

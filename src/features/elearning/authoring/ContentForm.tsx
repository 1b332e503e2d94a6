import {Text} from 'react-native';

import headerPicture from '@/Assets/Images/elearningHeader.png';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {useForm} from '@/components/forms/useForm';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {isTextOf} from '@/lib/html/htmlText';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';

import {contentForms, type ContentFormParams} from './contentForms';
import {useSaving} from './useSaving';

type Name = keyof typeof contentForms;

/** Adds a chapter, topic or subtopic, or changes one. */
export default function ContentForm({navigation, route}: ScreenProps<Name>) {
  const params: ContentFormParams = route.params;
  const {title, heading, label, placeholder, describe, done, siblings, save} =
    contentForms[route.name];
  const {isEdit, description: before} = params;
  const {currentacademicyearid} = useEmployee();
  const form = useForm(
    {},
    {
      initial: {
        chapter_no: String(params.chapter_no ?? ''),
        name: params.chapter_name ?? params.name ?? '',
        description: before ?? '',
      },
    },
  );
  const academicyearids = currentacademicyearid || undefined;
  const saving = useSaving(
    ({chapter_no, name, description}: typeof form.values) => {
      // What this form was not told of, it must not erase.
      const isUntold = isEdit && before === undefined && !description;
      return save({name, description: isUntold ? undefined : description}, params, {
        chapter_no,
        academicyearids,
      });
    },
    navigation,
    {
      isEdit,
      load: () => siblings(params, academicyearids),
      isIt: (record, {name}) => isTextOf(record.name, name),
    },
  );
  const word = isEdit ? 'Update' : 'Add';
  return (
    <FormPage
      heading={title(word)}
      header={
        <ScreenHeader source={headerPicture} text3={title(word)} onPress={navigation.goBack} />
      }
      form={form}
      sending={saving}
      buttonTitle={word}
      busyTitle="Loading..."
      doneTitle={`${word} ${done}`}
    >
      <Text accessibilityRole="header" style={texts.heading}>
        {heading ?? title(word)}
      </Text>
      {route.name === 'CreateSubjectElearning' && (
        <TextField
          {...form.field('chapter_no')}
          label="Chapter No"
          placeholder="Enter Chapter No"
        />
      )}
      <TextField {...form.field('name')} label={label} placeholder={placeholder} />
      <TextAreaField {...form.field('description')} label="Description" placeholder={describe} />
    </FormPage>
  );
}

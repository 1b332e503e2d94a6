import {Text} from 'react-native';
import {useStore} from 'react-redux';

import uploadIcon from '@/Assets/Images/CommonIcon/upload_file.png';
import headerPicture from '@/Assets/Images/elearningHeader.png';
import {pickSingleAudioFile, pickSingleDocFile} from '@/components/files/pickAttachments';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {PickField} from '@/components/forms/PickField';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {useForm} from '@/components/forms/useForm';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {wentWrong} from '@/lib/failureText';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {showToast} from '@/platform/toast';
import {useEmployee} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {texts} from '@/styling/texts';

import {mergeResources} from '../resources/resources';
import {fetchResources} from './econtentService';
import {
  commentChoices,
  inputOf,
  rules,
  scheduled,
  scheduleTypes,
  storedFile,
  type ResourceInput,
} from './resourceForm';
import {placeOf} from './resourcePlace';
import {resourceSaves} from './resourceSaves';
import {useSaving} from './useSaving';

/** Adds a film, a sound, a document or a link to a level of the content, or changes one. */
export default function AddVideoResourse({navigation, route}: ScreenProps<'AddVideoResourse'>) {
  const {type, isEdit, id, data: record, topicid, subtopic} = route.params;
  const store = useStore<RootState>();
  const stored = storedFile(type, record);
  const form = useForm(rules, {initial: inputOf(type, record), showsFrom: 'submit'});
  const {schedule, file} = form.values;

  const save = (input: ResourceInput) => {
    const {chapterid, classid, subjectid} = store.getState().eLearning;
    return resourceSaves[type]({
      id,
      chapterid,
      classid,
      subjectid,
      ...placeOf({topicid, subtopic}, record),
      description: input.description,
      url: input.url,
      title: input.title,
      schedule_type: input.schedule?.id ?? '',
      scheduledate: input.day,
      comment_required: input.comment?.value ?? '',
      oldfilepath: stored.path,
      file: input.file ? {...input.file, name: input.file.name ?? type} : '',
    });
  };
  const {currentacademicyearid} = useEmployee();
  const load = async () => {
    const {chapterid} = store.getState().eLearning;
    const level = subtopic ? 'subtopic' : topicid ? 'topic' : 'chapter';
    const place = {chapterid, topicid, subtopicid: subtopic, type: level} as const;
    return mergeResources((await fetchResources(place, currentacademicyearid)).data);
  };
  const saving = useSaving(save, navigation, {
    isEdit,
    load,
    isIt: ({name}, {title}) => isTextOf(name, title),
  });

  const pickFile = async () => {
    try {
      const picked = await (type === 'Audio' ? pickSingleAudioFile() : pickSingleDocFile());
      if (picked) {
        form.set('file', picked);
      }
    } catch {
      showToast({kind: 'danger', text: wentWrong});
    }
  };
  const word = isEdit ? 'Update' : 'Add';
  return (
    <FormPage
      heading={`Add ${type}`}
      header={
        <ScreenHeader source={headerPicture} text3={`Add ${type}`} onPress={navigation.goBack} />
      }
      form={form}
      sending={saving}
      buttonTitle={word}
      busyTitle="Loading..."
      doneTitle={`${word} Resource Successfully`}
    >
      <Text accessibilityRole="header" style={texts.heading}>
        {type}
      </Text>
      <PickField label="Type" value={type} />
      <TextField {...form.field('title')} label="Title" placeholder="Enter title" />
      <TextField {...form.field('url')} label="URL" placeholder="Enter url" />
      <ChoiceField
        {...form.choice('schedule')}
        label="Schedule type"
        placeholder="Select schedule type"
        data={scheduleTypes}
      />
      {sameId(schedule?.id, scheduled) && (
        <DayField
          {...form.choice('day')}
          label="Schedule Date"
          placeholder="Select Schedule Date"
          pattern="DD MMM, YY"
        />
      )}
      <ChoiceField
        {...form.choice('comment')}
        label="Comment required"
        placeholder="Select comment required"
        data={commentChoices}
      />
      {stored.takesFile && (
        <PickField
          label="File"
          placeholder="Upload file"
          value={file?.name ?? stored.name}
          icon={uploadIcon}
          onPress={() => void pickFile()}
        />
      )}
      <TextAreaField
        {...form.field('description')}
        label="Description"
        placeholder="Enter description..."
      />
    </FormPage>
  );
}

/*
 * Shows the text components and the subject pictures with fixed values, without any state. One
 * long sentence sample serves both the folding and the highlighting, and the list of subject names
 * is run through the two picture lookups and the colour lookup.
 */
import {Image, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import {FoldingText} from '@/components/text/FoldingText';
import {highlightWord} from '@/components/text/highlightWord';
import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import {PoweredBy} from '@/components/text/PoweredBy';
import {TitleValueText} from '@/components/text/TitleValueText';
import {getLearningSubjectIcon, SetSubjectImage} from '@/components/text/subjects';
import {getColor} from '@/styling/statusColours';

import {Sample, SamplePage, Words} from './Sample';

/**
 * The names double as React keys, so each may occur only once. The last entry is not a subject,
 * which shows what the picture lookups return for such a name.
 */
const subjects = [
  ...['Hindi', 'English', 'Maths', 'General Knowledge', 'Accounts', 'Biology', 'Chemistry'],
  ...['Physics', 'History', 'Computer', 'Geography', 'Economics', 'Music', 'Physical Education'],
  ...['SST', 'EVS', 'Art', 'Dance', 'Sports', 'Activity', 'Punjabi', 'Yoga', 'Sociology'],
  ...['Sanskrit', 'Library', 'French', 'Fashion', 'Home Science', 'Anything else'],
];

/**
 * The first sentence is exactly 66 characters long with its full stop, and the second FoldingText
 * cuts there, so a change to that sentence needs a new number. For highlightWord the search
 * 'sports class' does not occur as a phrase: 'sports' stands there twice and 'class' only inside
 * 'classes'.
 */
const long =
  'The annual sports day will be held on Saturday at the main ground. Students of classes III to VIII take part; snacks and water are provided. Please send a white uniform, sports shoes and a cap.';

/**
 * IconText appears with and without onPress to show it as a link and as a mere fact; the handler
 * does nothing, as its presence is all the sample needs.
 */
export default function TextPage() {
  return (
    <SamplePage>
      <Sample name="FoldingText: long, fitting, short">
        <View style={{gap: 16}}>
          <FoldingText text={long} />
          <FoldingText text={long.slice(0, 66)} />
          <FoldingText text="Bring your diary." />
        </View>
      </Sample>
      <Sample name="LabelValue">
        <LabelValue label="Adm. No:" value="GV-1001" />
        <LabelValue label="Blood Group:" value="" />
        <TitleValueText title="Remarks:" value="" />
        <LabelValue isStacked label="Requisition No:" value="REQ-204" />
      </Sample>
      <Sample name="IconText: a fact, a link">
        <IconText icon={calendarIcon}>05 Mar, 2026</IconText>
        <IconText icon={clipIcon} onPress={() => undefined}>
          1 Attachment
        </IconText>
      </Sample>
      <Sample name="DateTimeRow">
        <DateTimeRow date="05 Mar, 2026" time="08:30" />
      </Sample>
      <Sample name="highlightWord">
        <Words>{highlightWord(long, 'sports class')}</Words>
      </Sample>
      <Sample name="PoweredBy">
        <PoweredBy />
      </Sample>
      <Sample name="Subjects: syllabus and e-learning pictures, card colours">
        <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
          {subjects.map((name, index) => {
            // The colours go by position and not by subject, so reordering the list recolours the
            // cards. The index runs up to 28 here, one card for each of the 29 names, and is
            // passed on without being wrapped.
            const {backgroundColor, textColor} = getColor(index);
            return (
              <View
                key={name}
                style={{width: 118, alignItems: 'center', padding: 8, gap: 6, backgroundColor}}
              >
                <View style={{flexDirection: 'row', gap: 8}}>
                  <Image source={SetSubjectImage(name)} style={{width: 40, height: 40}} />
                  <Image
                    source={getLearningSubjectIcon(name).img}
                    style={{width: 40, height: 40}}
                  />
                </View>
                <Words numberOfLines={1} style={{color: textColor, fontSize: 12}}>
                  {name}
                </Words>
              </View>
            );
          })}
        </View>
      </Sample>
    </SamplePage>
  );
}

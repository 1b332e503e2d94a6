import {StyleSheet, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {PersonLine} from '@/components/lists/PersonLine';
import {FoldingText} from '@/components/text/FoldingText';
import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import {LinkText} from '@/components/text/LinkText';
import {TwoColumns} from '@/components/text/TwoColumns';
import type {ComplaintRegister} from '@/contract/stafftools';
import {formatDay} from '@/lib/dates';
import {groundColours} from '@/styling/colours';
import {texts} from '@/styling/texts';

type Props = {
  complaint: ComplaintRegister;
  isMenuOpen: boolean;
  onMenu: () => void;
  onEdit: () => void;
  onDelete: () => void;
  onFilePress: () => void;
};

/** One complaint. Its menu stands in its own head, where no other card can take the taps. */
export const ComplaintCard = ({
  complaint,
  isMenuOpen,
  onMenu,
  onEdit,
  onDelete,
  onFilePress,
}: Props) => (
  <ListCard
    headerColour={complaint.isresolved ? groundColours.doneHead : groundColours.runningHead}
    header={
      <View style={styles.head}>
        <IconText icon={calendarIcon} textStyle={texts.value} style={styles.date}>
          {formatDay(complaint.complaintdate, 'DD MMM, YY', 'NA')}
        </IconText>
        <View style={styles.menu}>
          {isMenuOpen && (
            <>
              <LinkText text="Edit" role="button" onPress={onEdit} style={styles.action} />
              <LinkText text="Delete" role="button" onPress={onDelete} style={styles.action} />
            </>
          )}
          <PictureButton
            name={`Actions for ${complaint.complaintno || complaint.complainttype || 'complaint'}`}
            source={dotsIcon}
            size={20}
            onPress={onMenu}
          />
        </View>
      </View>
    }
    footer={<PersonLine name={complaint.complaintby} photo={complaint.complaintby_image} />}
  >
    <TwoColumns>
      <LabelValue isStacked label="Complaint No." value={complaint.complaintno} missing="NA" />
      <LabelValue isStacked label="Complaint Type" value={complaint.complainttype} missing="NA" />
    </TwoColumns>
    <FoldingText text={complaint.description || 'NA'} />
    {complaint.univeral_file_path ? (
      <IconText icon={clipIcon} onPress={onFilePress}>
        1 Attachment
      </IconText>
    ) : null}
  </ListCard>
);

const styles = StyleSheet.create({
  // With large letters an open menu stands below the date.
  head: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8},
  date: {flexShrink: 0},
  menu: {flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto'},
  action: {marginVertical: -8, marginHorizontal: -4},
});

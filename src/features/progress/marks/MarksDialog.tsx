import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {useFirstField} from '@/components/popups/useFirstField';

type Props = {
  name?: string;
  /** what the pupil has now */
  marks: string;
  onSubmit: (marks: string) => void;
  /** the cross: nothing was entered */
  onClose: () => void;
};

/** Asks for the marks of one pupil. */
export const MarksDialog = ({name = '', marks, onSubmit, onClose}: Props) => {
  const [text, setText] = useState(marks);
  const submit = () => onSubmit(text);
  return (
    <BottomModal isModalVisible isCrossButtonActive toggleModal={onClose} label="Enter Marks">
      <HangingCard>
        <View style={styles.content}>
          <PopupHeading>Enter Marks of {name}</PopupHeading>
          <TextField
            label="Marks"
            value={text}
            onChangeText={setText}
            {...useFirstField()}
            selectTextOnFocus
            // halves need a point
            keyboardType="decimal-pad"
            returnKeyType="done"
            onSubmitEditing={submit}
          />
          <PrimaryButton buttonTitle="Submit" onPress={submit} />
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({content: {gap: 12, padding: 20}});

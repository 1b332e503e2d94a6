import {Pressable, StyleSheet, Text, View} from 'react-native';

import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import type {StudentAttendanceStatus} from '@/contract/employee';
import {texts} from '@/styling/texts';

import type {StatusLook} from './rosterLook';

type Props = {
  /** of the student who is being marked; without one nothing shows */
  name?: string;
  choices: readonly StudentAttendanceStatus[];
  look: (status: StudentAttendanceStatus) => StatusLook;
  onChoose: (status: StudentAttendanceStatus) => void;
  onClose: () => void;
};

/** The statuses that one student can get. */
export const MarkPopup = ({name, choices, look, onChoose, onClose}: Props) => (
  <BottomModal
    isModalVisible={name !== undefined}
    label={name}
    isCrossButtonActive
    toggleModal={onClose}
  >
    <HangingCard style={styles.card}>
      <PopupHeading>{name}</PopupHeading>
      <View style={styles.choices}>
        {choices.map(status => {
          const {text, colours} = look(status);
          return (
            <Pressable
              key={status.id}
              role="button"
              onPress={() => onChoose(status)}
              style={({pressed}) => [
                styles.choice,
                {backgroundColor: colours.backgroundColor},
                pressed && styles.pressed,
              ]}
            >
              <Text style={[texts.value, styles.text, {color: colours.color}]}>{text}</Text>
            </Pressable>
          );
        })}
      </View>
    </HangingCard>
  </BottomModal>
);

const styles = StyleSheet.create({
  card: {padding: 20},
  choices: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  choice: {
    flexGrow: 1,
    minHeight: 48,
    minWidth: 84,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 24,
  },
  text: {textAlign: 'center'},
  pressed: {opacity: 0.7},
});

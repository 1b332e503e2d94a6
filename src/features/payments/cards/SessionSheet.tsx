import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ChipGrid} from '@/components/lists/ChipGrid';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {PopupButtons} from '@/components/popups/PopupButtons';
import type {AcademicSession} from '@/contract/common';
import {sameId} from '@/lib/sameId';
import {useStudent} from '@/Store/people';

type Choose = (session: AcademicSession | undefined) => void;
type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  /** gets the chosen school year, or nothing */
  setSelectedSession: Choose;
};

const SessionSheet = ({hasReset, ...props}: Props & {hasReset?: boolean}) => {
  const {isModalVisible, toggleModal, setSelectedSession} = props;
  const {academicyear_array: sessions = []} = useStudent();
  const [picked, setPicked] = useState<AcademicSession>();
  const hand = (session: AcademicSession | undefined) => () => {
    setPicked(session);
    setSelectedSession(session);
    toggleModal();
  };
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      isCrossButtonActive
      label="Select Session"
    >
      <HangingCard>
        <View style={styles.content}>
          <PopupHeading>Select Session</PopupHeading>
          <ChipGrid
            choices={sessions}
            isChosen={({id}) => sameId(id, picked?.id)}
            onChoose={session => setPicked(sameId(session.id, picked?.id) ? undefined : session)}
          />
          <View style={styles.buttons}>
            {hasReset ? (
              <PopupButtons no="Reset" onNo={hand(undefined)} yes="Apply" onYes={hand(picked)} />
            ) : (
              <PrimaryButton buttonTitle="Apply" onPress={hand(picked)} />
            )}
          </View>
        </View>
      </HangingCard>
    </BottomModal>
  );
};

/** Chooses a school year; "Reset" goes back to the student's current one. */
export const SessionSelectModal = (props: Props) => <SessionSheet {...props} hasReset />;

/** The same for receipts, which are asked for anew with every "Apply". */
export const ReceiptSessionModal = ({
  callFunction,
  setSelectedSession,
  ...props
}: Props & {callFunction: Choose}) => (
  <SessionSheet
    {...props}
    setSelectedSession={session => {
      setSelectedSession(session);
      callFunction(session);
    }}
  />
);

const styles = StyleSheet.create({content: {padding: 20}, buttons: {marginTop: 20}});

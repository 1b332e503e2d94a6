import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View, type ImageSourcePropType} from 'react-native';

import filterIcon from '@/Assets/Images/filterSecondaryIcon.png';

import {BottomModal, type BottomModalProps} from './BottomModal';
import {HangingCard, PopupHeading} from './HangingCard';
import {PopupButtons} from './PopupButtons';

export type FilterSheetProps = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  /** Both close the pop-up, unless `onApply` returns false; its cross leaves everything as it was. */
  onApply: () => unknown;
  /** without it there is no "Reset" */
  onReset?: () => void;
  title?: string;
  /** beside the title */
  icon?: ImageSourcePropType;
  /** the children scroll by themselves */
  scrolls?: boolean;
  /** what to filter by */
  children: ReactNode;
};

/** The pop-up behind a list's filter icon. Its buttons stay in sight, however much there is to choose from. */
export const FilterSheet = ({
  onApply,
  onReset,
  title = 'Filter',
  icon = filterIcon,
  scrolls,
  children,
  ...frame
}: FilterSheetProps) => {
  const closeAfter = (step: () => unknown) => () => {
    if (step() !== false) {
      frame.toggleModal();
    }
  };
  return (
    <BottomModal {...frame} isCrossButtonActive label={title}>
      <HangingCard scrolls>
        <View style={styles.content}>
          <View style={styles.top}>
            <Image source={icon} style={styles.icon} />
            <PopupHeading>{title}</PopupHeading>
          </View>
          {scrolls ? (
            children
          ) : (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              style={styles.scroll}
              contentContainerStyle={styles.room}
            >
              {children}
            </ScrollView>
          )}
          <View style={styles.buttons}>
            <PopupButtons
              no="Reset"
              onNo={onReset && closeAfter(onReset)}
              yes="Apply"
              onYes={closeAfter(onApply)}
            />
          </View>
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  content: {flexShrink: 1, padding: 20},
  top: {flexDirection: 'row', alignItems: 'center', gap: 10},
  icon: {width: 20, height: 20, marginBottom: 15}, // as the heading has
  scroll: {flexGrow: 0, flexShrink: 1, margin: -10},
  room: {padding: 10}, // for labels that are set into the border of a field
  buttons: {marginTop: 20},
});

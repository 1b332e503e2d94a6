import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {openTimeDialog, TimeWheel} from '@/platform/timePicker';
import {backdropColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

import {PopupHeading} from './HangingCard';
import {PopupButtons} from './PopupButtons';
import {PopupLayer} from './PopupLayer';

type TimePopupProps = {
  visible: boolean;
  /** Where the choice starts; the current time when there is none. */
  time?: Date;
  /** Gets today with the chosen hour and minute. */
  onTime: (time: Date) => void;
  onClose: () => void;
};

const Dialog = ({time, ...answer}: Omit<TimePopupProps, 'visible'>) => {
  const onTime = useEffectEvent(answer.onTime);
  const onClose = useEffectEvent(answer.onClose);
  const open = useEffectEvent(() =>
    openTimeDialog?.(time ?? new Date(), {
      onTime: chosen => onTime(chosen),
      onClose: () => onClose(),
    }),
  );
  useEffect(() => open(), []);
  return null;
};

const Wheel = ({time, onTime, onClose}: Omit<TimePopupProps, 'visible'>) => {
  const [chosen, setChosen] = useState(() => time ?? new Date());
  return (
    <View style={styles.card}>
      <PopupHeading>Select Time</PopupHeading>
      <TimeWheel time={chosen} onChange={setChosen} />
      <PopupButtons no="Cancel" onNo={onClose} yes="OK" onYes={() => onTime(chosen)} />
    </View>
  );
};

/** Asks for a time of the day, on Android with the system's dialog; the owner hides it. */
export const TimePopup = ({visible, ...rest}: TimePopupProps) =>
  openTimeDialog ? (
    visible && <Dialog {...rest} />
  ) : (
    <PopupLayer
      visible={visible}
      label="Select Time"
      backdrop={backdropColours.calendar}
      onClose={rest.onClose}
      onBackdropPress={rest.onClose}
    >
      <Wheel {...rest} />
    </PopupLayer>
  );

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: 320,
    maxWidth: '95%',
    padding: 20,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
});

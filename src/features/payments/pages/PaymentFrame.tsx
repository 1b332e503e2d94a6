import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/Back-Button.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {useIsInFront} from '@/components/states/useIsInFront';
import {useHeldNotifications, useUnsent} from '@/components/states/useUnsent';
import {returnTo} from '@/navigation/container';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  notice?: string;
  /** the payment has ended: a tapped notification may open over it */
  isOver?: boolean;
  onBack?: () => void;
  children: ReactNode;
};

/** A page around a payment: its arrow leads home, never back to a form that would pay again. */
export const PaymentFrame = ({
  notice,
  isOver = false,
  onBack = () => returnTo('Dashboard'),
  children,
}: Props) => {
  // Neither a finger that scrolls a bank's page sideways nor a notification closes it, also not when it
  // tells how the payment has ended. Once that lies under another page, no way leads back to it.
  const isInFront = useIsInFront();
  useUnsent(isInFront || !isOver);
  useHeldNotifications(!isOver);
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <PictureButton name="Back" source={backIcon} size={26} onPress={onBack} />
        {notice && <Text style={[texts.fact, styles.notice]}>{notice}</Text>}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 60,
    paddingHorizontal: 18,
    backgroundColor: Colors.darkBlue,
  },
  notice: {flex: 1, color: Colors.white},
});

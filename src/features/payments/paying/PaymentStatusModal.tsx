/*
 * Lays out the state of a payment for a page or for a sheet. The view takes out the picture and
 * the words and passes what is left, the button's title and its press, on to PrimaryButton. The
 * modal takes out its own two props first, so the same status object reaches the view unchanged.
 */
import type {ComponentProps} from 'react';
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ModalFrame} from '@/components/popups/ModalFrame';
import {texts} from '@/styling/texts';

type PaymentStatus = {
  source: ImageSourcePropType;
  title: string;
  subTitle: string;
  time: string;
  buttonTitle: string;
  /**
   * The sheet hands this on without adding toggleModal, so a handler that should also close the
   * sheet has to do that itself.
   */
  onPress: () => void;
};

/** How a payment stands: a picture, words, the time, and one way on. */
export const PaymentStatusView = ({source, title, subTitle, time, ...button}: PaymentStatus) => (
  <View style={styles.content}>
    <Image source={source} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
      {title}
    </Text>
    <Text style={[texts.body, styles.text]}>{subTitle}</Text>
    <Text style={texts.small}>{time}</Text>
    <PrimaryButton {...button} buttonStyle={styles.button} />
  </View>
);

/** The same on a sheet. */
export const PaymentStatusModal = ({
  isModalVisible,
  toggleModal,
  ...status
}: PaymentStatus & Pick<ComponentProps<typeof ModalFrame>, 'isModalVisible' | 'toggleModal'>) => (
  <ModalFrame isModalVisible={isModalVisible} toggleModal={toggleModal} label={status.title}>
    <PaymentStatusView {...status} />
  </ModalFrame>
);

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 10, padding: 24},
  picture: {width: 200, height: 200},
  title: {textAlign: 'center', textTransform: 'uppercase'},
  text: {textAlign: 'center'},
  button: {minWidth: 180, minHeight: 46, marginTop: 14},
});

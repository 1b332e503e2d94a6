import {StyleSheet} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

/** What every modal of the account menu is given. */
export type ModalProps = {isModalVisible: boolean; toggleModal: () => void; onPress?: () => void};

export const modalStyles = StyleSheet.create({
  content: {paddingHorizontal: 25, paddingBottom: 30},
  title: {
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xLarge,
    textAlign: 'center',
    color: Colors.text,
  },
  text: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.xRegular,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.text,
    opacity: 0.8,
  },
  button: {alignSelf: 'center', minWidth: 160, marginTop: 25},
});

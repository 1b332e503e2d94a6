import {StyleSheet, Text, View} from 'react-native';

import callIcon from '@/Assets/Images/Transport/Call.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {PersonRow} from '@/components/lists/PersonRow';
import {ModalFrame} from '@/components/popups/ModalFrame';
import type {TransportRecord} from '@/contract/campus';
import {hasNumber} from '@/lib/digits';
import {openAddress} from '@/platform/openAddress';
import {texts} from '@/styling/texts';

import type {Leg} from './legs';

type Props = {leg: Leg; record: TransportRecord; isOpen: boolean; onClose: () => void};

/** Who travels on the bus of a leg, each a tap away from a call. */
export const ContactSheet = ({leg, record, isOpen, onClose}: Props) => (
  <ModalFrame closesBeside isModalVisible={isOpen} toggleModal={onClose} label="Contact Details">
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={texts.heading}>
        Contact Details
      </Text>
      <Text style={texts.figure}>{record[leg.vehicle]}</Text>
    </View>
    {leg.contacts.map(({role, name, phone, photo}) => {
      const number = record[phone];
      return (
        <PersonRow
          key={role}
          image_url={record[photo]}
          name={record[name] || 'NA'}
          lines={[role, number || 'NA']}
          right={
            hasNumber(number) ? (
              <PictureButton
                name={`Call ${role}`}
                source={callIcon}
                size={40}
                onPress={() => void openAddress(`tel:${number}`)}
              />
            ) : undefined
          }
        />
      );
    })}
  </ModalFrame>
);

const styles = StyleSheet.create({heading: {paddingHorizontal: 15, paddingBottom: 10, gap: 4}});

import {Image as Photo} from 'expo-image';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import phoneIcon from '@/Assets/Images/bluecall.png';
import mailIcon from '@/Assets/Images/mail.png';
import qrIcon from '@/Assets/Images/CommonIcon/qr_code_icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {MailAddress} from '@/components/text/MailAddress';
import {useToday} from '@/components/text/useToday';
import type {AttenderRecord} from '@/contract/campus';
import {overHttps} from '@/lib/requestAddress';
import {useStudent} from '@/Store/people';
import {wpx} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {FactLine} from '../FactLine';
import {attenderCode} from './attenderCode';

/** A photo that opens large; the stand-in for a missing one doesn't. */
export const PhotoButton = ({
  address,
  name,
  onOpen,
}: {
  address?: string;
  name: string;
  onOpen: (address: string) => void;
}) => (
  <Pressable
    accessibilityRole={address ? 'button' : 'image'}
    accessibilityLabel={`Photo of ${name}`}
    disabled={!address}
    onPress={() => address && onOpen(address)}
    style={({pressed}) => pressed && styles.pressed}
  >
    <ProfileImageView image_url={address} imageHeight={64} imageWidth={64} borderRadius={10} />
  </Pressable>
);

type CardProps = {
  attender: AttenderRecord;
  onPhoto: (address: string) => void;
  onCode: () => void;
};

export const AttenderCard = ({attender, onPhoto, onCode}: CardProps) => {
  const {name = '', relationtypename, mobileno, emailid, imagepath} = attender;
  const isLarge = useLargeLetters();
  const reached = (
    <>
      <FactLine icon={phoneIcon} value={mobileno} />
      <FactLine icon={mailIcon} value={emailid && <MailAddress>{emailid}</MailAddress>} />
    </>
  );
  return (
    <ListCard>
      <View style={styles.person}>
        <PhotoButton address={imagepath} name={name || 'the attender'} onOpen={onPhoto} />
        <View style={styles.facts}>
          <Text style={texts.name}>{name || 'NA'}</Text>
          <Text style={texts.detail}>Relation : {relationtypename || 'NA'}</Text>
          {!isLarge && reached}
        </View>
        <PictureButton
          name={`QR code of ${name}`.trim()}
          source={qrIcon}
          size={32}
          onPress={onCode}
        />
      </View>
      {isLarge && reached}
    </ListCard>
  );
};

/** The code that lets an attender fetch the student today. */
export const CodeCard = ({attender, onClose}: {attender: AttenderRecord; onClose: () => void}) => {
  const student = useStudent();
  const today = useToday();
  return (
    <BottomModal isModalVisible toggleModal={onClose} isCrossButtonActive label="QR Code">
      <HangingCard>
        <View style={styles.code}>
          <Text style={[texts.body, styles.centred]}>Scan to get my information</Text>
          <View accessible accessibilityRole="image" accessibilityLabel="QR Code">
            <QRCode value={attenderCode(student, today)} size={150} />
          </View>
          <View style={styles.who}>
            <Text style={[texts.heading, styles.centred]}>{attender.name}</Text>
            <Text style={[texts.detail, styles.centred]}>
              Relation : {attender.relationtypename || 'NA'}
            </Text>
          </View>
        </View>
      </HangingCard>
    </BottomModal>
  );
};

/** A photo in a white frame, whole whatever its shape. */
export const LargePhoto = ({address, onClose}: {address: string; onClose: () => void}) => (
  <BottomModal isModalVisible toggleModal={onClose} isCrossButtonActive label="Photo">
    <View style={styles.frame}>
      <Photo
        source={overHttps(address)}
        contentFit="contain"
        accessibilityLabel="Photo"
        style={styles.photo}
      />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  pressed: {opacity: 0.7},
  person: {flexDirection: 'row', alignItems: 'flex-start', gap: 12},
  facts: {flex: 1, gap: 4},
  code: {alignItems: 'center', gap: 20, padding: 24},
  who: {alignItems: 'center', gap: 2},
  centred: {textAlign: 'center'},
  frame: {alignSelf: 'center', padding: 10, borderRadius: 12, backgroundColor: Colors.white},
  photo: {width: wpx(350), height: wpx(350)},
});

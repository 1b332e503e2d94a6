import {StyleSheet, View} from 'react-native';

import {isNoPage, PageOrFile} from '@/components/files/PageOrFile';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {escapeHtml} from '@/lib/escapeHtml';
import type {ScreenProps} from '@/navigation/params';
import {Colors} from '@/styling/variables';

import {savePicture} from '../cards/savePicture';
import {ChallanList} from './ChallanList';
import {useChallanAddress} from './useChallanAddress';

/** A stored picture is shown as wide as the screen; a page lays itself out. */
const pictureOf = (address: string) =>
  /\.(png|jpe?g|gif|webp)(\?|$)/i.test(address)
    ? `<meta name="viewport" content="width=device-width"><img src="${escapeHtml(address)}" style="width:100%">`
    : undefined;

/** One challan; its picture can be saved among the phone's photos. */
export default function ChallanDetails({navigation, route}: ScreenProps<'ChallanDetails'>) {
  const address = useChallanAddress(route.params?.data);
  if (!address) {
    // A push message names no challan.
    return <ChallanList navigation={navigation} />;
  }
  return (
    <View style={styles.page}>
      <ActionHeader
        heading="Fee Challan"
        navigation={navigation}
        onDownloadPress={isNoPage(address) ? undefined : () => void savePicture(address)}
      />
      <PageOrFile
        address={address}
        html={pictureOf(address)}
        title="Fee Challan"
        opensOutside
        style={styles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  fill: {flex: 1},
});

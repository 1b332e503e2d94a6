import {StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/ptmHeader.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';

/** One meeting, its texts whole. */
export default function PtmDetails({route}: ScreenProps<'PtmDetails'>) {
  const {attenderName, teacherRemark, parentRemark, recomandation} = route.params;
  const rows = [
    ['Teacher Remarks :', teacherRemark],
    ['Parents Remarks :', parentRemark],
    ['Recommendations : ', recomandation],
  ];
  return (
    <CollapsibleHeaderLayout
      source={headerPicture}
      text3="PTM"
      // Returns to the history as it was left; `navigate` would put a second one on top.
      onPress={() => returnTo('PtmList')}
    >
      <View style={styles.page}>
        <Text style={texts.name}>
          <Text style={texts.label}>Attended by : </Text>
          {attenderName}
        </Text>
        {rows.map(([label, value]) => (
          <View key={label}>
            <Text style={texts.label}>{label}</Text>
            <Text style={texts.body}>{value}</Text>
          </View>
        ))}
      </View>
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({page: {padding: 16, gap: 16}});

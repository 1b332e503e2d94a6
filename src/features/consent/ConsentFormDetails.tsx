import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {PageFoot} from '@/components/forms/PageFoot';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {LoadingModal} from '@/components/states/LoadingModal';
import {htmlLines} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {ConsentStatus, rejectionOf} from './consentFacts';
import {updateConsentForm} from './consentService';
import {ConsentStatusRow} from './ConsentStatusRow';
import {useConsentAnswer} from './useConsentAnswer';

/** One form as a whole, with its two answers while it has none. */
export default function ConsentFormDetails({navigation, route}: ScreenProps<'ConsentFormDetails'>) {
  const {item: form} = route.params;
  const rejection = useConsentAnswer(form, ConsentStatus.rejected, () =>
    updateConsentForm(rejectionOf(form)),
  );
  const accept = () =>
    navigation.navigate('FeedbackSignatureScreen', {
      infoData: form,
      statusid: ConsentStatus.accepted,
    });
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Consent Form" navigation={navigation} />
      <View style={styles.head}>
        <ConsentStatusRow form={form} />
      </View>
      <ScrollView contentContainerStyle={styles.declaration}>
        <Text selectable accessibilityRole="header" style={texts.title}>
          {form.declaration_subject}
        </Text>
        <Text selectable style={texts.body}>
          {htmlLines(form.declaration_detail_wh)}
        </Text>
      </ScrollView>
      {sameId(form.statusid, ConsentStatus.pending) && (
        <PageFoot style={styles.foot}>
          <PrimaryButton
            buttonTitle="REJECT"
            onPress={() => void rejection.run()}
            buttonStyle={[styles.button, styles.reject]}
            buttonTextStyle={styles.rejectText}
          />
          <PrimaryButton buttonTitle="ACCEPT" onPress={accept} buttonStyle={styles.button} />
        </PageFoot>
      )}
      <LoadingModal isModalVisible={rejection.busy} title="Loading..." />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  declaration: {gap: 10, padding: 16, paddingBottom: 30},
  foot: {flexDirection: 'row', gap: 12, paddingTop: 12},
  button: {flex: 1, minHeight: 48, borderWidth: 1, borderColor: Colors.primary},
  reject: {borderColor: Colors.errorText, backgroundColor: Colors.white},
  rejectText: {color: Colors.errorText},
});

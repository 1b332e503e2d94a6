import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import successIcon from '@/Assets/Images/success-icon.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {LoadingModal} from '@/components/states/LoadingModal';
import {SuccessModal} from '@/components/states/SuccessModal';
import {useUnsent} from '@/components/states/useUnsent';
import {useAnnounced} from '@/platform/announce';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {FontSize} from '@/styling/variables';

import {LongForm} from './LongForm';
import {PageFoot} from './PageFoot';
import {PrimaryButton} from './PrimaryButton';
import type {Form} from './useForm';
import {useReason} from './useReason';
import type {Sending} from './useSending';
import {useToldElsewhere} from './useToldElsewhere';

type Props<Values> = {
  heading?: string;
  navigation?: {goBack: () => void};
  /** in place of the dark bar with `heading` */
  header?: ReactNode;
  form: Pick<Form<Values>, 'attempts' | 'isBroken' | 'submit'> & {
    /** A change of them takes the reason of a failure away. */
    values: unknown;
    /** left out where the values live elsewhere: that page calls `useUnsent` itself */
    isChanged?: boolean;
  };
  sending: Sending<Values>;
  /** without it, a page that can only be read */
  buttonTitle?: string;
  /** a second button beside it, "Cancel" if it has no other name */
  onCancel?: () => void;
  cancelTitle?: string;
  /** for a button that does more than send a form without messages */
  onPress?: () => void;
  busyTitle?: string;
  /** with it, a panel confirms what was sent */
  doneTitle?: string;
  /** stands above the reason of a failure: "Your mail was not sent." */
  notSent?: string;
  /** the fields */
  children: ReactNode;
};

/** The page of a form: header, fields, notices, and its button always in reach. */
export const FormPage = <Values,>({
  heading,
  navigation,
  header = <ActionHeader heading={heading} navigation={navigation} />,
  form,
  sending,
  buttonTitle,
  onCancel,
  cancelTitle = 'Cancel',
  onPress = form.submit(sending.run),
  busyTitle,
  doneTitle,
  notSent,
  children,
}: Props<Values>) => {
  const reason = useReason(sending.refusal, form.values);
  const notices = form.isBroken
    ? ['Please check the marked fields.']
    : reason
      ? [reason.kind === 'unsure' ? undefined : notSent, reason.text]
      : [];
  useToldElsewhere(sending.refusal, notSent, heading);
  useUnsent(Boolean(form.isChanged) && !sending.done);
  const live = useAnnounced(notices.filter(Boolean).join(' '));
  return (
    <View style={globalStyles.page}>
      {header}
      <LongForm attempts={form.attempts} style={styles.fields}>
        {children}
      </LongForm>
      {buttonTitle && (
        <PageFoot>
          <View {...live}>
            {notices.map(
              notice =>
                notice && (
                  <Text key={notice} style={styles.notice}>
                    {notice}
                  </Text>
                ),
            )}
          </View>
          {onCancel ? (
            <PopupButtons no={cancelTitle} onNo={onCancel} yes={buttonTitle} onYes={onPress} />
          ) : (
            <PrimaryButton
              buttonTitle={buttonTitle}
              onPress={onPress}
              buttonStyle={styles.button}
              buttonTextStyle={styles.buttonText}
            />
          )}
        </PageFoot>
      )}
      <LoadingModal isModalVisible={sending.busy} title={sending.busyTitle ?? busyTitle} />
      {doneTitle && (
        <SuccessModal isModalVisible={sending.done} source={successIcon} title={doneTitle} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fields: {gap: 24, paddingTop: 24, paddingBottom: 30, paddingHorizontal: 16},
  notice: {...texts.error, textAlign: 'center'},
  button: {height: 48},
  buttonText: {fontSize: FontSize.xRegular},
});

import {useRef} from 'react';
import {Image, ScrollView, StyleSheet, Text, View, type TextInput} from 'react-native';

import tick from '@/Assets/Images/check.png';
import footPicture from '@/Assets/Images/create-password-bg.png';
import successIcon from '@/Assets/Images/success-icon.png';
import {PasswordField} from '@/components/forms/PasswordField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import type {Form} from '@/components/forms/useForm';
import type {Sending} from '@/components/forms/useSending';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {LoadingModal} from '@/components/states/LoadingModal';
import {SuccessModal} from '@/components/states/SuccessModal';
import {useUnsent} from '@/components/states/useUnsent';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

export type PasswordInput<Values> = {
  name: keyof Values & string;
  label: string;
  placeholder: string;
};

type Props<Values> = {
  navigation: {goBack: () => void};
  heading: string;
  title: string;
  form: Pick<Form<Values>, 'field' | 'submit' | 'isChanged'>;
  inputs: readonly PasswordInput<Values>[];
  sending: Sending<Values>;
  rules: readonly string[];
  hasTicks?: boolean;
};

/** What a changed password must hold. */
export const changeRules = [
  'Contain at least 8 characters',
  'Contain at least 2 alphabetic characters',
  "Contain at least 1 special (#$%&'()*+,-./:;<=>?@[]^_) characters",
];

/** Every page that sets a new password. */
export const PasswordPage = <Values extends Record<string, string>>({
  form,
  inputs,
  sending,
  ...page
}: Props<Values>) => {
  const onSubmit = form.submit(sending.run);
  useUnsent(form.isChanged && !sending.done);
  const fields = useRef<(TextInput | null)[]>([]);
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={page.heading} navigation={page.navigation} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.form}>
          <Text accessibilityRole="header" style={styles.title}>
            {page.title}
          </Text>
          {inputs.map(({name, ...texts}, index) => {
            const {onBlur, ...field} = form.field(name);
            const isLast = index === inputs.length - 1;
            const isCurrent = name === 'oldPassword';
            return (
              <PasswordField
                key={name}
                {...texts}
                {...field}
                handleBlur={onBlur}
                ref={element => void (fields.current[index] = element)}
                autoComplete={isCurrent ? 'current-password' : 'new-password'}
                textContentType={isCurrent ? 'password' : 'newPassword'}
                returnKeyType={isLast ? 'send' : 'next'}
                submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
                onSubmitEditing={isLast ? onSubmit : () => fields.current[index + 1]?.focus()}
              />
            );
          })}
          <PrimaryButton
            buttonTitle="Update Password"
            onPress={onSubmit}
            buttonStyle={styles.button}
          />
        </View>
        <View style={styles.rules}>
          <Text style={styles.rulesTitle}>For security purposes, passwords must:</Text>
          {page.rules.map(rule => (
            <View key={rule} style={styles.rule}>
              {page.hasTicks ? (
                <Image source={tick} style={styles.tick} />
              ) : (
                <Text style={styles.ruleText}>•</Text>
              )}
              <Text style={styles.ruleText}>{rule}</Text>
            </View>
          ))}
        </View>
        <Image source={footPicture} resizeMode="cover" style={styles.foot} />
      </ScrollView>
      <LoadingModal title="Loading" isModalVisible={sending.busy} />
      <SuccessModal
        title="Password Changed Successfully"
        source={successIcon}
        isModalVisible={sending.done}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: {flexGrow: 1},
  form: {padding: 20, gap: 24},
  title: {...texts.heading, color: Colors.secondary},
  button: {height: 48},
  rules: {paddingHorizontal: 20, paddingBottom: 40, gap: 8},
  rulesTitle: {...texts.name, marginBottom: 4},
  rule: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  ruleText: {...texts.detail, flexShrink: 1},
  tick: {width: 15, height: 15, marginTop: 3},
  foot: {width: '100%', height: 188, marginTop: 'auto'},
});

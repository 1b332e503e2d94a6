import {useEffect, useEffectEvent} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';

import banner from '@/Assets/Images/Login.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {required, useForm, type Rule} from '@/components/forms/useForm';
import {LoadingModal} from '@/components/states/LoadingModal';
import {LinkText} from '@/components/text/LinkText';
import type {AppNavigation} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {dynamicSize, screenHeight} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {Colors} from '@/styling/variables';

import {fetchSchools} from './schoolService';
import {TitleBlock} from './TitleBlock';
import {useLookup} from './useLookup';

/** The picture makes room: what has to be typed stays above the keyboard. */
const SignInBanner = ({height}: {height: number}) => (
  <View style={[styles.banner, {height}]}>
    <Image source={banner} resizeMode="cover" style={styles.picture} />
  </View>
);

type Props = {
  navigation: AppNavigation;
  /** the app's first page: starts anew at every visit, ready to type */
  isFirst?: boolean;
  title: string;
  subTitle: string;
  label: string;
  placeholder: string;
  rule: Rule<object>;
  type?: '2' | '3';
  failure: string;
  elsewhere: {text: string; route: 'SchoolCode' | 'ERPLink' | 'WebsiteLink'};
};

/** Asks for a school by its code or by a link; the answer decides where the sign-in goes on. */
export const LookupPage = ({
  navigation,
  isFirst = false,
  rule,
  type,
  failure,
  elsewhere,
  ...texts
}: Props) => {
  const isLoading = useAppSelector(state => state.school.isFetchingSchoolsLoading);
  const form = useForm<{school: string}>({school: [required, rule]});
  const startAnew = useEffectEvent(() => form.clear());
  useEffect(() => {
    if (isFirst) {
      return navigation.addListener('focus', () => startAnew());
    }
  }, [isFirst, navigation]);

  const lookUp = useLookup('signIn', navigation);
  const proceed = form.submit(async ({school}) => {
    const {found} = await lookUp(() => fetchSchools({school_code: school, type}));
    if (found === 'many') {
      form.clear();
    }
    if (found === 'none' && isFirst) {
      form.refuse({messages: {school: 'No School Found for this code.'}});
    }
    if (found === 'none' || found === 'failed') {
      form.refuse({toast: failure});
    }
  });

  return (
    <View style={styles.page}>
      <SignInBanner height={isFirst ? dynamicSize(460) : screenHeight - 325} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TitleBlock title={texts.title} subTitle={texts.subTitle} />
        <TextField
          {...form.field('school')}
          label={texts.label}
          placeholder={texts.placeholder}
          autoFocus={isFirst}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType={isFirst ? 'default' : 'url'}
          returnKeyType="send"
          onSubmitEditing={proceed}
        />
        <PrimaryButton
          buttonTitle="Proceed"
          disabled={form.isBroken}
          onPress={proceed}
          buttonStyle={styles.button}
        />
        <LinkText
          text={elsewhere.text}
          onPress={() => navigation.navigate(elsewhere.route, undefined, {pop: true})}
          style={styles.foot}
          textStyle={styles.link}
        />
      </ScrollView>
      <LoadingModal title="Loading" isModalVisible={isLoading} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {...globalStyles.mainView, backgroundColor: Colors.white},
  banner: {
    flexShrink: 1000,
    overflow: 'hidden',
    borderBottomLeftRadius: 30,
    borderBottomRightRadius: 30,
  },
  picture: {width: '100%', height: '100%'},
  content: {flexGrow: 1, padding: 20, gap: 22},
  foot: {marginTop: 'auto', marginBottom: 0},
  link: {color: Colors.secondary},
  button: {height: 48},
});

import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useForm} from '@/components/forms/useForm';
import {AuthHeader} from '@/components/headers/AuthHeader';
import {LoadingModal} from '@/components/states/LoadingModal';
import {LinkText} from '@/components/text/LinkText';
import {PoweredBy} from '@/components/text/PoweredBy';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {appConfig, buildSettings} from '@/settings';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {auth} from '@/Store/slices/auth';
import {Colors} from '@/styling/variables';

import {CredentialFields} from './CredentialFields';
import {emptyReply, loginFailure} from './failures';
import {FormScroll} from './FormScroll';
import {loginSchema, type Credentials} from './loginSchema';
import {MicrosoftButton} from './MicrosoftButton';
import {SchoolBlock} from './SchoolBlock';
import {signIn} from './signIn';

/** Signs a student or a parent in to the chosen school. */
export default function LoginScreen({navigation}: ScreenProps<'LoginScreen'>) {
  const dispatch = useAppDispatch();
  const hasBranches = useAppSelector(state => state.school.schoolList.length > 1);
  const isLoading = useAppSelector(state => state.auth.isLoginLoading);
  const form = useForm(loginSchema, {showsFrom: 'submit'});

  const attempt = async (typed: Credentials) => {
    try {
      const outcome = await signIn(typed);
      if (outcome === 'otherRole') {
        showDialog({message: 'Works for Student module'});
      } else if (outcome === 'noAnswer') {
        form.refuse({toast: emptyReply});
      }
    } catch (failure) {
      form.refuse(loginFailure(failure));
    }
  };
  const send = form.submit(async typed => {
    dispatch(auth.actions.setIsLoginLoading(true));
    await attempt(typed);
    dispatch(auth.actions.setIsLoginLoading(false));
  });
  const recover = () => {
    form.clear();
    navigation.navigate('ForgotPassword');
  };

  return (
    <>
      <FormScroll
        above={
          <>
            <AuthHeader
              isProgress
              progress={0.3}
              text3="Login To Continue"
              text6="Enter your valid credentials to access the mobile app and explore its feature."
            />
            <SchoolBlock />
          </>
        }
        below={
          <>
            <View style={styles.links}>
              {appConfig.isSchoolCode && !buildSettings.isPersonalApp && (
                <LinkText
                  text="Change your school code"
                  onPress={() => navigation.navigate('SchoolCode', undefined, {pop: true})}
                  textStyle={styles.link}
                />
              )}
              {hasBranches && (
                <LinkText
                  text="Change your Branch"
                  onPress={() => navigation.navigate('SelectBranch', undefined, {pop: true})}
                  textStyle={styles.link}
                />
              )}
              <MicrosoftButton />
            </View>
            {buildSettings.isPoweredBy && <PoweredBy />}
          </>
        }
      >
        <CredentialFields form={form} onSubmit={send} />
        <LinkText
          text="Forgot Password?"
          onPress={recover}
          style={styles.recover}
          textStyle={styles.link}
        />
        <PrimaryButton buttonTitle="Sign In" onPress={send} buttonStyle={styles.button} />
      </FormScroll>
      <LoadingModal title="Loading" isModalVisible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  recover: {alignSelf: 'flex-end', marginTop: -24},
  button: {height: 48},
  links: {gap: 24, padding: 15},
  link: {color: Colors.secondary},
});

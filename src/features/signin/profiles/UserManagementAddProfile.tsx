import successIcon from '@/Assets/Images/success-icon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {AuthHeader} from '@/components/headers/AuthHeader';
import {LoadingModal} from '@/components/states/LoadingModal';
import {SuccessModal} from '@/components/states/SuccessModal';
import {useUnsent} from '@/components/states/useUnsent';
import {NotSent} from '@/lib/failureText';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {showToast} from '@/platform/toast';
import {useAppSelector} from '@/Store/hooks';

import {CredentialFields} from '../login/CredentialFields';
import {FormScroll} from '../login/FormScroll';
import {loginSchema, type Credentials} from '../login/loginSchema';
import {addProfile} from './addProfile';

/** Signs a further account in and saves it on the phone. */
export default function UserManagementAddProfile({
  navigation,
}: ScreenProps<'UserManagementAddProfile'>) {
  const school = useAppSelector(state => state.addUserSchool.selectedSchool);
  const form = useForm(loginSchema, {showsFrom: 'submit'});
  const sending = useSending(
    async (typed: Credentials) => {
      const refusal = await addProfile(typed, () => navigation.isFocused());
      if (refusal) {
        throw new NotSent(refusal);
      }
    },
    {
      confirmation: 1500,
      onSent: () => navigation.navigate('Dashboard', undefined, {pop: true}),
      onRefused: message =>
        navigation.isFocused() ? showDialog({message}) : showToast({text: message, kind: 'danger'}),
    },
  );
  const send = form.submit(sending.run);
  useUnsent(form.isChanged && !sending.done);
  return (
    <>
      <FormScroll
        above={
          <AuthHeader
            backPress={() => navigation.goBack()}
            text3={school?.school_detail?.school_name}
            text6="Enter your username & password to continue adding a new student to your account."
          />
        }
      >
        <CredentialFields form={form} onSubmit={send} />
        <PrimaryButton buttonTitle="Add profile" onPress={send} buttonStyle={{height: 48}} />
      </FormScroll>
      <LoadingModal title="Loading" isModalVisible={sending.busy} />
      <SuccessModal
        title="New User Added Successfully"
        source={successIcon}
        isModalVisible={sending.done}
      />
    </>
  );
}

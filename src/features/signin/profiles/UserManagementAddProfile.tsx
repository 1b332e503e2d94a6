import {useState} from 'react';

import successIcon from '@/Assets/Images/success-icon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useForm} from '@/components/forms/useForm';
import {AuthHeader} from '@/components/headers/AuthHeader';
import {LoadingModal} from '@/components/states/LoadingModal';
import {SuccessModal} from '@/components/states/SuccessModal';
import type {ScreenProps} from '@/navigation/params';
import {showAlert} from '@/platform/alert';
import {useAppSelector} from '@/Store/hooks';

import {CredentialFields} from '../login/CredentialFields';
import {FormScroll} from '../login/FormScroll';
import {loginSchema} from '../login/loginSchema';

import {addProfile} from './addProfile';

/** Long enough to be read. */
const successTime = 1500;

/** Signs a further account in and saves it on the phone. */
export default function UserManagementAddProfile({
  navigation,
}: ScreenProps<'UserManagementAddProfile'>) {
  const school = useAppSelector(state => state.addUserSchool.selectedSchool);
  const form = useForm(loginSchema, {showsFrom: 'submit'});
  const [state, setState] = useState<'typing' | 'busy' | 'added'>('typing');

  const send = form.submit(async typed => {
    setState('busy');
    const refusal = await addProfile(typed);
    if (refusal) {
      setState('typing');
      showAlert({message: refusal});
      return;
    }
    setState('added');
    setTimeout(() => navigation.navigate('Dashboard', undefined, {pop: true}), successTime);
  });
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
      <LoadingModal title="Loading" isModalVisible={state === 'busy'} />
      <SuccessModal
        title="New User Added Successfully"
        source={successIcon}
        isModalVisible={state === 'added'}
      />
    </>
  );
}

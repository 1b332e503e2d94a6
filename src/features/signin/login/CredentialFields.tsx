import {useRef} from 'react';
import type {TextInput} from 'react-native';

import {PasswordField} from '@/components/forms/PasswordField';
import {TextField} from '@/components/forms/TextField';
import type {Form} from '@/components/forms/useForm';

import type {Credentials} from './loginSchema';

type Props = {form: Pick<Form<Credentials>, 'field'>; onSubmit: () => void};

/** User id and password, ready to type and open to password managers. */
export const CredentialFields = ({form, onSubmit}: Props) => {
  const password = useRef<TextInput>(null);
  return (
    <>
      <TextField
        {...form.field('username')}
        label="User Id"
        placeholder="Enter user id here"
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
      />
      <PasswordField
        {...form.field('password')}
        ref={password}
        label="Password"
        placeholder="Enter password here"
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="send"
        onSubmitEditing={onSubmit}
      />
    </>
  );
};

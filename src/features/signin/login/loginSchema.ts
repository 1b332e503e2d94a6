import {required, type Rule, type Schema} from '@/components/forms/useForm';

export type Credentials = {username: string; password: string};

/** Whoever sets a longer password could not sign in with it. */
export const fitsSignIn: Rule<object> = ['Must be of at most 30 digits', text => text.length <= 30];

export const loginSchema: Schema<Credentials> = {
  username: [required, ['Username cannot be less than 3 characters', text => text.length >= 3]],
  password: [required, fitsSignIn],
};

import {needed, type Rule, type Schema} from '@/components/forms/useForm';

import {fitsSignIn} from '../login/loginSchema';

const given = needed('This field is required');
const letters: Rule<object> = [
  'Password must contain atleast 2 alphabetic characters',
  text => /[a-z].*[a-z]/is.test(text),
];
const sameAsPassword: Rule<{password: string}> = [
  'Passwords do not match',
  (text, {password}) => text === password,
];

export type ChangedPassword = {oldPassword: string; password: string; passwordConfirmation: string};

export const changePasswordSchema: Schema<ChangedPassword> = {
  oldPassword: [given],
  password: [
    given,
    ['Password must be atleast 8 characters', text => text.length >= 8],
    letters,
    [
      'Password must contain atleast 1 Special character',
      text => /[!@#$%^&*()_+\-=[\]{};':\\|,.<>/?"]/.test(text),
    ],
    ['Old Password cannot be same', (text, {oldPassword}) => text !== oldPassword],
    fitsSignIn,
  ],
  passwordConfirmation: [
    given,
    ['Password must be atleast 8 characters', text => text.length >= 8],
    sameAsPassword,
  ],
};

export type CreatedPassword = {password: string; passwordConfirmation: string};

export const createPasswordSchema: Schema<CreatedPassword> = {
  password: [
    given,
    ['Password must be atleast 8 characters long', text => text.length >= 8],
    letters,
    ['Password must contain atleast 1 non-alphabetic characters', text => /[^a-z]/i.test(text)],
    fitsSignIn,
  ],
  passwordConfirmation: [given, sameAsPassword],
};

/** After a forgotten one: the server decides the rest. */
export const forgottenPasswordSchema: Schema<CreatedPassword> = {
  password: [fitsSignIn],
  passwordConfirmation: [],
};

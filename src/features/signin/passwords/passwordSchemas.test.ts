import {messagesOf} from '@/components/forms/useForm';

import {loginSchema} from '../login/loginSchema';
import {
  changePasswordSchema,
  createPasswordSchema,
  forgottenPasswordSchema,
} from './passwordSchemas';

it.each([
  ['', 'This field is required'],
  ['abc!', 'Password must be atleast 8 characters'],
  ['1234567a!', 'Password must contain atleast 2 alphabetic characters'],
  ['abcdefgh', 'Password must contain atleast 1 Special character'],
  ['old-secret', 'Old Password cannot be same'],
  ['abcdefg!', undefined],
  ['a123456"B', undefined],
])('changing the password to "%s" says: %s', (password, message) => {
  const typed = {oldPassword: 'old-secret', password, passwordConfirmation: password};
  expect(messagesOf(changePasswordSchema, typed).password).toBe(message);
});

it.each([
  ['a1234567', 'Password must contain atleast 2 alphabetic characters'],
  ['abcdefgh', 'Password must contain atleast 1 non-alphabetic characters'],
  ['ab123456', undefined],
])('creating the password "%s" says: %s', (password, message) => {
  const typed = {password, passwordConfirmation: password};
  expect(messagesOf(createPasswordSchema, typed)).toEqual(message ? {password: message} : {});
});

it('wants the new password twice', () => {
  const typed = {oldPassword: 'old-secret', password: 'abcdefg!', passwordConfirmation: 'abcdefg?'};
  expect(messagesOf(changePasswordSchema, typed)).toEqual({
    passwordConfirmation: 'Passwords do not match',
  });
});

it.each([changePasswordSchema, createPasswordSchema, forgottenPasswordSchema])(
  'no form sets a password that the sign-in refuses',
  schema => {
    for (const length of [30, 31]) {
      const password = 'ab!'.padEnd(length, 'c');
      const typed = {oldPassword: 'old', password, passwordConfirmation: password};
      const {password: atSignIn} = messagesOf(loginSchema, {username: 'asha', password});
      expect(messagesOf(schema, typed).password).toBe(atSignIn);
      expect(Boolean(atSignIn)).toBe(length > 30);
    }
  },
);

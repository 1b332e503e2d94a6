import {required, type Schema} from '@/components/forms/useForm';

export type Credentials = {username: string; password: string};

export const loginSchema: Schema<Credentials> = {
  username: [required, ['Username cannot be less than 3 characters', text => text.length >= 3]],
  password: [required, ['Must be of at most 30 digits', text => text.length <= 30]],
};

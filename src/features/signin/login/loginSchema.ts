import type {Schema} from '@/components/forms/useForm';

export type Credentials = {username: string; password: string};

export const loginSchema: Schema<Credentials> = {
  username: [
    ['Required', text => text !== ''],
    ['Username cannot be less than 3 characters', text => text.length >= 3],
  ],
  password: [
    ['Required', text => text !== ''],
    ['Must be of at most 30 digits', text => text.length <= 30],
  ],
};

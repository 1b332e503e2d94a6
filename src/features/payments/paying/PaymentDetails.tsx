import {StackActions} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {FormPage} from '@/components/forms/FormPage';
import {TextField} from '@/components/forms/TextField';
import {required, useForm, type Rule} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {DashboardData} from '@/contract/home';
import {openRoute} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';

import type {NextPage} from '../gateways/payment';
import {startPayment} from './startPayment';

const hasLength = (length: number, message: string): Rule<object> => [
  message,
  text => text.length === length,
];

const schema = {
  name: [required],
  email: [required, ['Invalid Email', (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text)]],
  mobile: [hasLength(10, 'Invalid Phone Number')],
  address: [required],
  pincode: [hasLength(6, 'Invalid Pin code')],
} satisfies Record<string, readonly Rule<object>[]>;

const fields = [
  {name: 'name', label: 'Name', placeholder: 'Enter name here'},
  {name: 'email', label: 'Email', placeholder: 'Enter email here', keyboardType: 'email-address'},
  {
    name: 'mobile',
    label: 'Mobile',
    placeholder: 'Enter mobile here',
    keyboardType: 'numeric',
    maxLength: 10,
  },
  {name: 'address', label: 'Billing Address', placeholder: 'Enter address here'},
  {name: 'pincode', label: 'Pincode', placeholder: 'Enter pincode here', keyboardType: 'numeric'},
] as const;

/** The form starts with what the school knows of the payer. */
const knownPayer = (student: Partial<DashboardData>) => ({
  name: student.studentname ?? '',
  email: student.emailid ?? '',
  mobile: student.mobileno ?? '',
  address: student.address_obj?.home_address ?? '',
  pincode: student.pincode ?? '',
});

const openAnywhere = ({route, params}: NextPage) =>
  (openRoute as (name: string, params?: object) => void)(route, params);

/** Who pays; from here the payment goes to the school and on to its gateway. */
export default function PaymentDetails({navigation}: ScreenProps<'PaymentDetails'>) {
  const selection = useAppSelector(state => state.fees.selected_feeData);
  const student = useAppSelector(state => state.dashboard.dashboardData) ?? {};
  const known = knownPayer(student);
  const form = useForm(schema, {initial: known});
  const [shown, setShown] = useState(JSON.stringify(known));
  if (shown !== JSON.stringify(known)) {
    setShown(JSON.stringify(known));
    form.fill(known);
  }

  /** The next page takes this one's place: "back" must not lead to a form that pays again. */
  const open = ({route, params}: NextPage) =>
    navigation.dispatch(StackActions.replace(route, params));

  const isAtKit = useRef(false);
  const sending = useSending(
    async (payer: typeof known) => {
      const account = sessionContext();
      const next = await startPayment(selection, student, {...payer, city: ''});
      // A gateway never opens over a screen to which the payer has gone meanwhile.
      return {next: navigation.isFocused() ? next : undefined, account};
    },
    {
      onRefused: ShowAlert,
      onSent: async ({next, account}) => {
        if (!next || !isCurrentSession(account)) {
          return;
        }
        if ('route' in next) {
          return open(next);
        }
        isAtKit.current = true;
        const result = await next.open();
        isAtKit.current = false;
        // Money may have moved: this page counts wherever the payer is by now.
        if (result && isCurrentSession(account)) {
          (navigation.isFocused() ? open : openAnywhere)(result);
        }
      },
    },
  );

  return (
    <FormPage
      heading="Payment Details"
      navigation={navigation}
      form={form}
      sending={{...sending, run: payer => !isAtKit.current && sending.run(payer)}}
      buttonTitle="Pay Now"
    >
      <View style={styles.box}>
        <Text role="heading" style={texts.name}>
          Instructions
        </Text>
        <Text style={texts.detail}>{'1. Please enter blank fields with valid information. '}</Text>
        <Text style={texts.detail}>2. Click on make payment button to pay fee.</Text>
      </View>
      {fields.map(({name, ...input}) => (
        <TextField key={name} {...input} {...form.field(name)} />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  box: {gap: 4, padding: 14, borderRadius: 10, backgroundColor: '#00B2F414'},
});

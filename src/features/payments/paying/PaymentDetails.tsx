import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {FormPage} from '@/components/forms/FormPage';
import {TextField} from '@/components/forms/TextField';
import {useForm, written, type Rule} from '@/components/forms/useForm';
import type {DashboardData} from '@/contract/home';
import {mobileNumber} from '@/lib/digits';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {usePaymentRun} from './paymentRun';

/** Keyboards and old records add blanks around what is right: they neither count nor go out. */
const fits = (message: string, pattern: RegExp): Rule<object> => [
  message,
  text => pattern.test(text.trim()),
];

const filled = written('Required');
const schema = {
  name: [filled],
  email: [filled, fits('Invalid Email', /^[^\s@]+@[^\s@]+\.[^\s@]+$/)],
  mobile: [fits('Invalid Phone Number', /^\d{10}$/)],
  address: [filled],
  pincode: [fits('Invalid Pin code', /^.{6}$/)],
} satisfies Record<string, readonly Rule<object>[]>;

const fields = [
  {name: 'name', label: 'Name', placeholder: 'Enter name here'},
  {name: 'email', label: 'Email', placeholder: 'Enter email here', keyboardType: 'email-address'},
  {
    name: 'mobile',
    label: 'Mobile',
    placeholder: 'Enter mobile here',
    keyboardType: 'numeric',
  },
  {name: 'address', label: 'Billing Address', placeholder: 'Enter address here'},
  {name: 'pincode', label: 'Pincode', placeholder: 'Enter pincode here', keyboardType: 'numeric'},
] as const;

/** The form starts with what the school knows of the payer. */
const knownPayer = (student: Partial<DashboardData>) => ({
  name: student.studentname ?? '',
  email: student.emailid ?? '',
  mobile: mobileNumber(student.mobileno ?? ''),
  address: student.address_obj?.home_address ?? '',
  pincode: student.pincode ?? '',
});

const trimmed = <Values extends Record<string, string>>(values: Values) =>
  Object.fromEntries(Object.entries(values).map(([name, text]) => [name, text.trim()])) as Values;

/** A `maxLength` would cut a pasted "+91 98765 43210" before anybody has read it. */
const typedMobile = (text: string) => mobileNumber(text).replace(/^(\d{10})\d+$/, '$1');

/** Who pays; from here the payment goes to the school and on to its gateway. */
export default function PaymentDetails(props: ScreenProps<'PaymentDetails'>) {
  const known = knownPayer(useAppSelector(state => state.dashboard.dashboardData) ?? {});
  const form = useForm(schema, {initial: known});
  const [shown, setShown] = useState(JSON.stringify(known));
  const {isOver, sending} = usePaymentRun(props);
  if (!isOver && shown !== JSON.stringify(known)) {
    setShown(JSON.stringify(known));
    form.fill(known);
  }

  return (
    <FormPage
      heading="Payment Details"
      navigation={props.navigation}
      form={form}
      sending={{...sending, run: payer => sending.run({...trimmed(payer), city: ''})}}
      buttonTitle="Pay Now"
    >
      <View style={styles.box}>
        <Text accessibilityRole="header" style={texts.name}>
          Instructions
        </Text>
        <Text style={texts.detail}>{'1. Please enter blank fields with valid information. '}</Text>
        <Text style={texts.detail}>2. Click on make payment button to pay fee.</Text>
      </View>
      {fields.map(({name, ...input}) => (
        <TextField
          key={name}
          {...input}
          {...form.field(name)}
          {...(name === 'mobile' && {
            handleChange: ({nativeEvent}) => form.set(name, typedMobile(nativeEvent.text)),
          })}
        />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  box: {gap: 4, padding: 14, borderRadius: 10, backgroundColor: `${Colors.primary}14`},
});

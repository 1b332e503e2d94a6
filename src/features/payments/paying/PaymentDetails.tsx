import {StackActions} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {FormPage} from '@/components/forms/FormPage';
import {TextField} from '@/components/forms/TextField';
import {useForm, written, type Rule} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useHeldNotifications, useUnsent} from '@/components/states/useUnsent';
import type {DashboardData} from '@/contract/home';
import {mobileNumber} from '@/lib/digits';
import {container, openRoute} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {getIsLoggedIn, isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {useAppSelector} from '@/Store/hooks';
import {store} from '@/Store/store';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {NextPage} from '../gateways/payment';
import {reportPayment, unconfirmed} from '../results/reportPayment';
import {startPayment} from './startPayment';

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

/** For a payer who has left the form. Without an account no page opens, but the school hears of it. */
const openAnywhere = ({route, params}: NextPage) => {
  if (getIsLoggedIn(store.getState())) {
    (openRoute as (name: string, params?: object) => void)(route, params);
  } else if (params && 'ORDER_ID' in params) {
    reportPayment(params).catch(() => ShowAlert(unconfirmed(params)));
  }
};

/** Who pays; from here the payment goes to the school and on to its gateway. */
export default function PaymentDetails({navigation, route}: ScreenProps<'PaymentDetails'>) {
  const selection = useAppSelector(state => state.fees.selected_feeData);
  const student = useAppSelector(state => state.dashboard.dashboardData) ?? {};
  const known = knownPayer(student);
  const form = useForm(schema, {initial: known});
  const [shown, setShown] = useState(JSON.stringify(known));
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  const [openedFor] = useState(owner);
  const isOfAnother = owner !== openedFor;
  const confirmed = useAppSelector(state => state.fees.confirmedOrders.length);
  const [confirmedBefore] = useState(confirmed);
  const [isAtKit, setIsAtKit] = useState(false);
  const isPaid = confirmed !== confirmedBefore && !isAtKit;
  if (!isOfAnother && shown !== JSON.stringify(known)) {
    setShown(JSON.stringify(known));
    form.fill(known);
  }

  // What was chosen went with its child, or may just have been paid.
  const isOver = isOfAnother || isPaid;
  useEffect(() => {
    if (isOver) {
      const {key: target} = navigation.getState();
      navigation.dispatch({...StackActions.pop(), source: route.key, target});
    }
  }, [isOver, navigation, route.key]);

  /** The next page takes this one's place: "back" must not lead to a form that pays again. */
  const open = (page: NextPage) =>
    navigation.dispatch(StackActions.replace(page.route, page.params));

  const sending = useSending(
    async (payer: typeof known) => {
      const account = sessionContext();
      const next = await startPayment(selection, student, {...trimmed(payer), city: ''});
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
        setIsAtKit(true);
        const result = await next.open();
        setIsAtKit(false);
        // Money may have moved, so the result shows wherever the payer is by now, and whoever is signed
        // in. Only the page to choose again is left out for another child.
        if (result && (result.route !== 'Feeinstallmentwise' || isCurrentSession(account))) {
          const isShown = container.getCurrentRoute()?.key === route.key;
          (isShown ? open : openAnywhere)(result);
        }
      },
    },
  );

  const isPaying = sending.busy || isAtKit;
  useUnsent(isPaying);
  useHeldNotifications(isPaying);

  return (
    <FormPage
      heading="Payment Details"
      navigation={navigation}
      form={form}
      sending={{...sending, run: payer => !isAtKit && sending.run(payer)}}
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

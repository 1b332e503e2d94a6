import {useRef, useState} from 'react';
import type {TextInputChangeEvent} from 'react-native';

import {showToast} from '@/platform/toast';

/** A field's rules in order: the first that does not hold gives its message. */
export type Rule<Values> = readonly [
  message: string,
  holds: (value: string, values: Values) => boolean,
];

export const required: Rule<object> = ['Required', text => text !== ''];

export type Schema<Values> = {readonly [Field in keyof Values]: readonly Rule<Values>[]};
type Messages<Values> = {[Field in keyof Values]?: string};
/** What came of a sent form: at single fields until the next change, in a toast until the next attempt. */
export type Refusal<Values> = {messages?: Messages<Values>; toast?: string};

export const messagesOf = <Values extends Record<string, string>>(
  schema: Schema<Values>,
  values: Values,
) =>
  Object.fromEntries(
    Object.entries(schema as Record<string, readonly Rule<Values>[]>).flatMap(([field, rules]) => {
      const broken = rules.find(([, holds]) => !holds(values[field] ?? '', values));
      return broken ? [[field, broken[0]]] : [];
    }),
  ) as Messages<Values>;

/** Typed texts, and when their messages show: from a field's first change, once it was left, or once sent. */
export const useForm = <Values extends Record<string, string>>(
  schema: Schema<Values>,
  showsFrom: 'change' | 'leaving' | 'submit' = 'change',
) => {
  const [empty] = useState(
    () => Object.fromEntries(Object.keys(schema).map(field => [field, ''])) as Values,
  );
  const [values, setValues] = useState(empty);
  const [touched, setTouched] = useState<readonly (keyof Values)[]>([]);
  const [refusals, setRefusals] = useState<Messages<Values>>({});
  const [attempts, setAttempts] = useState(0);
  const hideToast = useRef<() => void>(undefined);
  const messages = messagesOf(schema, values);

  const touch = (...fields: (keyof Values)[]) => setTouched(before => [...before, ...fields]);
  const set = (field: keyof Values, text: string) => {
    setValues(before => ({...before, [field]: text}));
    setRefusals({});
    if (showsFrom === 'change') {
      touch(field);
    }
  };
  const clear = () => {
    hideToast.current?.();
    setValues(empty);
    setTouched([]);
    setRefusals({});
  };
  return {
    values,
    set,
    clear,
    refuse: ({messages: refused, toast}: Refusal<Values>) => {
      if (refused) {
        setRefusals(refused);
      }
      if (toast) {
        hideToast.current = showToast({text: toast, kind: 'danger'});
      }
    },
    /** how often the user has tried to send it, for `LongForm` */
    attempts,
    /** whether a rule's message is to be seen */
    isBroken: touched.some(field => messages[field] !== undefined),
    /** everything that a labelled input needs to know of its field */
    field: (field: keyof Values) => {
      const errorText = refusals[field] ?? (touched.includes(field) ? messages[field] : undefined);
      return {
        value: values[field],
        isError: errorText !== undefined,
        errorText,
        handleChange: (event: TextInputChangeEvent) => set(field, event.nativeEvent.text),
        onBlur: showsFrom === 'leaving' ? () => touch(field) : undefined,
      };
    },
    /** Shows every message; only a form without any is sent. */
    submit: (send: (values: Values) => void) => () => {
      hideToast.current?.();
      touch(...Object.keys(schema));
      setAttempts(before => before + 1);
      if (Object.keys(messages).length === 0) {
        send(values);
      }
    },
  };
};

import {useRef, useState} from 'react';
import type {TextInputChangeEvent} from 'react-native';

import {showDialog} from '@/platform/alert';
import {showToast} from '@/platform/toast';

/** A field's rules in order: the first that does not hold gives its message. */
export type Rule<Values, Value = string> = readonly [
  message: string,
  holds: (value: Value, values: Values) => boolean,
];

/** An empty text, nothing chosen, no file: all of these are missing, which the message says. */
export const needed = (message: string): Rule<object, unknown> => [
  message,
  value => value !== undefined && value !== null && (value as {length?: number}).length !== 0,
];
export const required = needed('Required');
/** The same for a text that may not be blanks alone. */
export const written = (message: string): Rule<object> => [message, text => text.trim() !== ''];

export type Schema<Values> = {
  readonly [Field in keyof Values]: readonly Rule<Values, Values[Field]>[];
};
type Messages<Values> = {[Field in keyof Values]?: string};
/** What came of a sent form: at single fields until the next change, in a toast until the next attempt. */
export type Refusal<Values> = {messages?: Messages<Values>; toast?: string};

export const messagesOf = <Values extends object>(
  schema: Partial<Schema<Values>>,
  values: Values,
) =>
  Object.fromEntries(
    Object.entries(schema as Record<string, readonly Rule<Values, unknown>[]>).flatMap(
      ([field, rules]) => {
        const value = values[field as keyof Values];
        const broken = rules.find(([, holds]) => !holds(value, values));
        return broken ? [[field, broken[0]]] : [];
      },
    ),
  ) as Messages<Values>;

type FieldProps<Value> = {
  value: Value;
  isError: boolean;
  errorText?: string;
  handleChange: (event: TextInputChangeEvent) => void;
  onBlur?: () => void;
};
type ChoiceProps<Value> = {
  selectedValue: Value;
  setSelectedValue: (choice: NonNullable<Value>) => void;
  isError: boolean;
  errorText?: string;
};

export type Form<Values> = {
  values: Values;
  /** `also` is what depends on it: another class has no section yet. */
  set: <Field extends keyof Values>(
    field: Field,
    value: Values[Field],
    also?: Partial<Values>,
  ) => void;
  /** Sets several at once, for what the user did not enter: a loaded record, a first choice. */
  fill: (values: Partial<Values>) => void;
  /** What the user had entered before the app was ended; what they have entered since then stays. */
  restore: (values: Partial<Values>) => void;
  /** back to the first values */
  clear: () => void;
  refuse: (refusal: Refusal<Values>) => void;
  /** whether the user has entered or chosen anything */
  isChanged: boolean;
  /** how often the user has tried to send it, for `LongForm` */
  attempts: number;
  /** whether a rule's message is to be seen */
  isBroken: boolean;
  /** everything that a labelled input needs to know of its field */
  field: <Field extends keyof Values>(field: Field) => FieldProps<Values[Field]>;
  /** the same for a `DropdownSelect`; the value is the chosen row */
  choice: <Field extends keyof Values>(field: Field) => ChoiceProps<Values[Field]>;
  /** Shows every message; only a form without any is sent. */
  submit: (send: (values: Values) => unknown) => () => void;
};

type Options = {
  /** when a field's message shows: from its first change, once it was left, or once sent */
  showsFrom?: 'change' | 'leaving' | 'submit';
  /** An alert tells the first message, in the order of the schema; the fields show none. */
  alerts?: boolean;
};

/**
 * The values of a form, their rules, and the messages to be seen. Texts start empty; with `initial`
 * a form begins with a record that exists, or holds more than texts: choices, days, files, ticks.
 */
export function useForm<Values extends object>(
  schema: Partial<Schema<NoInfer<Values>>>,
  options: Options & {initial: Values},
): Form<Values>;
export function useForm<Values extends Record<string, string>>(
  schema: Schema<Values>,
  options?: Options,
): Form<Values>;
export function useForm<Values extends object>(
  schema: Partial<Schema<Values>>,
  {initial, showsFrom = 'change', alerts = false}: Options & {initial?: Values} = {},
): Form<Values> {
  type Field = keyof Values;
  const [first] = useState(
    () => initial ?? (Object.fromEntries(Object.keys(schema).map(field => [field, ''])) as Values),
  );
  const [values, setValues] = useState(first);
  const [isChanged, setIsChanged] = useState(false);
  const [touched, setTouched] = useState<readonly Field[]>([]);
  const [refusals, setRefusals] = useState<Messages<Values>>({});
  const [attempts, setAttempts] = useState(0);
  const hideToast = useRef<() => void>(undefined);
  const messages = messagesOf(schema, values);

  const touch = (...fields: Field[]) => {
    if (!alerts) {
      setTouched(before => [...before, ...fields]);
    }
  };
  const fill = (some: Partial<Values>) => {
    setValues(before => ({...before, ...some}));
    setRefusals({});
  };
  const set = (field: Field, value: unknown, also?: Partial<Values>) => {
    fill({...also, [field]: value} as Partial<Values>);
    setIsChanged(true);
    if (showsFrom === 'change') {
      touch(field);
    }
  };
  const stateOf = (field: Field) => {
    const errorText = refusals[field] ?? (touched.includes(field) ? messages[field] : undefined);
    return {isError: errorText !== undefined, errorText};
  };
  return {
    values,
    set,
    fill,
    restore: kept => {
      setValues(now => {
        const isFree = ([field]: [string, unknown]) =>
          now[field as Field] === first[field as Field];
        return {...now, ...Object.fromEntries(Object.entries(kept).filter(isFree))};
      });
      setIsChanged(true);
    },
    clear: () => {
      hideToast.current?.();
      setValues(first);
      setIsChanged(false);
      setTouched([]);
      setRefusals({});
    },
    refuse: ({messages: refused, toast}) => {
      if (refused) {
        setRefusals(refused);
      }
      if (toast) {
        hideToast.current = showToast({text: toast, kind: 'danger'});
      }
    },
    isChanged,
    attempts,
    isBroken: touched.some(field => messages[field] !== undefined),
    field: field => ({
      ...stateOf(field),
      value: values[field],
      handleChange: event => set(field, event.nativeEvent.text),
      onBlur: showsFrom === 'leaving' ? () => touch(field) : undefined,
    }),
    choice: field => ({
      ...stateOf(field),
      selectedValue: values[field],
      setSelectedValue: choice => set(field, choice),
    }),
    submit: send => () => {
      hideToast.current?.();
      touch(...(Object.keys(schema) as Field[]));
      setAttempts(before => before + 1);
      const [first] = Object.values<string>(messages as Record<string, string>);
      if (first === undefined) {
        send(values);
      } else if (alerts) {
        showDialog({message: first});
      }
    },
  };
}

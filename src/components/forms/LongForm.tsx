import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  type ReactNode,
  type RefObject,
} from 'react';
import {
  Keyboard,
  ScrollView,
  TextInput,
  View,
  type HostInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

/** The fields in error, of the form around them. */
const Refused = createContext<RefObject<Set<HostInstance>> | undefined>(undefined);

/** For the frame of a field: by this ref the form around it finds it while it is in error. */
export const useRefusedField = (isError: boolean) => {
  const frame = useRef<View>(null);
  const refused = useContext(Refused);
  useEffect(() => {
    const field = frame.current;
    const fields = refused?.current;
    if (!isError || !field || !fields) {
      return;
    }
    fields.add(field);
    return () => void fields.delete(field);
  }, [isError, refused]);
  return frame;
};

/** What stays free above a field, for its label. */
const margin = 24;

type Props = {
  /** of `useForm`: after each one in vain the first field in error comes into view */
  attempts: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The fields of a form that may be longer than the screen: it scrolls to the one that matters. */
export const LongForm = ({attempts, style, children}: Props) => {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const refused = useRef(new Set<HostInstance>());

  const showFirst = useEffectEvent((fields: Iterable<HostInstance>) => {
    let first = Infinity;
    for (const field of fields) {
      field.measureLayout(content.current!, (_, top) => {
        first = Math.min(first, top);
        page.current?.scrollTo({y: Math.max(first - margin, 0)});
      });
    }
  });
  useEffect(() => showFirst(refused.current), [attempts]);
  useEffect(() => {
    const opening = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      showFirst(field ? [field] : []);
    });
    return () => opening.remove();
  }, []);

  return (
    <ScrollView ref={page} keyboardShouldPersistTaps="handled">
      <View ref={content} style={style}>
        <Refused value={refused}>{children}</Refused>
      </View>
    </ScrollView>
  );
};

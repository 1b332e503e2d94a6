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
  ScrollView,
  View,
  type HostInstance,
  type LayoutChangeEvent,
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
const smallestKeyboard = 100;

type Props = {
  /** of `useForm`: after each attempt that fails, the first field in error comes into view */
  attempts: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The fields of a form that may be longer than the screen: it scrolls to the one that matters. */
export const LongForm = ({attempts, style, children}: Props) => {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const refused = useRef(new Set<HostInstance>());

  const focused = useRef<HostInstance>(null);
  const height = useRef(0);

  const showFirst = (fields: Iterable<HostInstance>) => {
    let first = Infinity;
    for (const field of fields) {
      field.measureLayout(content.current!, (_, top) => {
        first = Math.min(first, top);
        page.current?.scrollTo({y: Math.max(first - margin, 0)});
      });
    }
  };
  const showRefused = useEffectEvent(() => showFirst(refused.current));
  useEffect(() => showRefused(), [attempts]);

  const makeRoom = ({nativeEvent}: LayoutChangeEvent) => {
    const before = height.current;
    height.current = nativeEvent.layout.height;
    if (focused.current && before - height.current > smallestKeyboard) {
      showFirst([focused.current]);
    }
  };

  return (
    <ScrollView ref={page} keyboardShouldPersistTaps="handled" onLayout={makeRoom}>
      <View ref={content} onFocus={({target}) => (focused.current = target)} style={style}>
        <Refused value={refused}>{children}</Refused>
      </View>
    </ScrollView>
  );
};

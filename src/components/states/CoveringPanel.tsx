import {NavigationContext} from '@react-navigation/native';
import {useContext, type ReactNode} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import {useAnnounced} from '@/platform/announce';
import {Cover} from '@/platform/Cover';
import {FadeIn} from '@/platform/FadeIn';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {useIsInFront} from './useIsInFront';
import {useIsSettled} from './useIsSettled';

/** A request that takes no longer than this many ms passes without a flicker. */
export const quick = 150;

type Props = {
  isModalVisible?: boolean;
  title: string;
  role: 'progressbar' | 'alert';
  /** "Back" and the phone's own button leave the screen: for what only reads */
  canLeave?: boolean;
  /** colour of the strip at the panel's foot */
  foot?: string;
  children: ReactNode;
};

/**
 * The small panel that covers a screen and takes every touch until its owner hides it.
 * It shows only over its own screen, so one left behind never blocks another.
 */
export const CoveringPanel = ({isModalVisible, title, role, canLeave, foot, children}: Props) => {
  const navigation = useContext(NavigationContext);
  const isInFront = useIsInFront();
  const isShown = Boolean(isModalVisible) && isInFront;
  const isBusy = role === 'progressbar';
  const live = useAnnounced(isShown && title, isBusy ? quick : 0);
  const isSettled = useIsSettled(isShown);
  if (!isShown) {
    return null;
  }
  const leave = canLeave && navigation?.canGoBack() ? navigation.goBack : undefined;
  return (
    <Cover onBack={() => leave?.()}>
      <FadeIn rise={0} delay={isBusy ? quick : 0} style={styles.backdrop}>
        <View style={styles.panel}>
          <View
            accessible
            accessibilityRole={role}
            accessibilityLabel={title}
            {...live}
            aria-busy={isBusy}
            style={[styles.content, foot ? {borderBottomWidth: 10, borderBottomColor: foot} : null]}
          >
            <View style={styles.picture}>{children}</View>
            <Text style={styles.title}>{title}</Text>
          </View>
          {leave && (
            <Pressable
              accessibilityRole="button"
              onPress={() => isSettled && leave()}
              style={({pressed}) => [styles.leave, pressed && styles.pressed]}
            >
              <Text style={texts.link}>Back</Text>
            </Pressable>
          )}
        </View>
      </FadeIn>
    </Cover>
  );
};

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: {
    width: 220,
    minHeight: 227,
    padding: 10,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    borderRadius: 12,
  },
  picture: {
    width: 100,
    height: 100,
    marginBottom: 23,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {...texts.name, textAlign: 'center'},
  leave: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.line,
  },
  pressed: {opacity: 0.6},
});

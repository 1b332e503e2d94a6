import {createContext, useContext, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

type Props = {open: boolean; renderDrawerContent: () => ReactNode; children: ReactNode};

/**
 * What React Navigation renders as its drawer (metro.config.js). The standard one brings an animation
 * package, a third of a phone's start, and nothing slides this menu in.
 */
export const Drawer = ({open, renderDrawerContent, children}: Props) => (
  <View style={styles.page}>
    {/* Without a view of their own on phones, the pages would be taken out and put back whenever the menu opens. */}
    <View collapsable={false} aria-hidden={open} style={styles.page}>
      {children}
    </View>
    {open && <View style={StyleSheet.absoluteFill}>{renderDrawerContent()}</View>}
  </View>
);

export const DrawerProgressContext = createContext(undefined);
export const useDrawerProgress = () => useContext(DrawerProgressContext);

const styles = StyleSheet.create({page: {flex: 1}});

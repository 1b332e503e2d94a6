import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type ImageSourcePropType} from 'react-native';

import {SidebarMenuItem} from '../header/SidebarMenuItem';

type Props = {menuIconSource: ImageSourcePropType; menuName: string; children: ReactNode};

/** A line of the menu that unfolds what belongs to it. */
export const ExpandableMenuItem = ({children, ...line}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <SidebarMenuItem
        {...line}
        isOnDark
        activeDropableIcon
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && <View style={styles.children}>{children}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  children: {flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingLeft: 41, paddingVertical: 8},
});

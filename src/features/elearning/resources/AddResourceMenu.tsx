/*
 * Offers the kinds of resource that can be added, behind one floating button. Whether the menu is
 * open is its own state; the parent hears only of the chosen kind, through `onAdd`. Opening swaps
 * the plus button for a popup layer with the entries and a close button of its own.
 */
import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import audioIcon from '@/Assets/Images/add_audio_icon.png';
import linkIcon from '@/Assets/Images/add_link_icon.png';
import videoIcon from '@/Assets/Images/add_video_icon.png';
import closeIcon from '@/Assets/Images/cancel-white.png';
import documentIcon from '@/Assets/Images/doc_icon.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton} from '@/components/forms/FloatingButton';
import {PopupLayer} from '@/components/popups/PopupLayer';
import type {ResourceKind} from '@/contract/elearning';
import {backdropColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/**
 * The entries appear from top to bottom in this order. The kind doubles as the React key, so each
 * may stand here once.
 */
const entries: [kind: ResourceKind, name: string, icon: ImageSourcePropType][] = [
  ['link', 'Web link', linkIcon],
  ['document', 'Document', documentIcon],
  ['audio', 'Audio', audioIcon],
  ['video', 'Video', videoIcon],
];

/** The button over the resources of a level; it opens to the kinds that can be added. */
export const AddResourceMenu = ({onAdd}: {onAdd: (kind: ResourceKind) => void}) => {
  // The plus button is rendered only while this is false, so it never stands beside the close
  // button.
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the layer's `onClose`, the close button and the entries, so each way out leaves the
  // same state.
  const close = () => setIsOpen(false);
  return (
    <>
      {!isOpen && (
        <FloatingButton name="Add resource" source={plusIcon} onPress={() => setIsOpen(true)} />
      )}
      <PopupLayer
        visible={isOpen}
        label="Add resource"
        backdrop={backdropColours.menu}
        isFullScreen
        onClose={close}
      >
        <View style={styles.menu}>
          {entries.map(([kind, name, icon]) => (
            <Pressable
              key={kind}
              accessibilityRole="button"
              onPress={() => {
                // Closing comes before the kind is handed on, so the menu does not stay open over
                // whatever `onAdd` brings up.
                close();
                onAdd(kind);
              }}
              style={({pressed}) => [styles.entry, pressed && styles.pressed]}
            >
              <Text style={styles.name}>{name}</Text>
              <Image source={icon} resizeMode="contain" style={styles.icon} />
            </Pressable>
          ))}
        </View>
        <FloatingButton name="Close" source={closeIcon} onPress={close} />
      </PopupLayer>
    </>
  );
};

/**
 * The name is a `Text` with rounded corners; `overflow: 'hidden'` is there because iOS otherwise
 * paints its background square.
 */
const styles = StyleSheet.create({
  menu: {position: 'absolute', right: 16, bottom: 84, alignItems: 'flex-end', gap: 12},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 10},
  pressed: {opacity: 0.6},
  name: {
    ...texts.value,
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  icon: {width: 48, height: 48},
});

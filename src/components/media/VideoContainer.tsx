/*
 * Shows the film of the route's `data` over a whole page, with a Close button that goes back.
 * Being in front decides both the orientation and the status bar, so other screens get theirs back
 * even while this one stays mounted below them.
 */
import {useEffect} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';

import closeIcon from '@/Assets/Images/cancel-white.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {useIsInFront} from '@/components/states/useIsInFront';
import type {ScreenProps} from '@/navigation/params';
import {lockLandscape, unlockOrientation} from '@/platform/orientation';
import {Colors} from '@/styling/variables';

import {FilmView} from './FilmView';

/** A film over the whole screen, on its side for as long as the screen is the one the user sees. */
export default function VideoContainer({navigation, route}: ScreenProps<'VideoContainer'>) {
  const isInFront = useIsInFront();
  // The cleanup runs when the screen leaves the front as well as when it unmounts, so each lock is
  // followed by an unlock.
  useEffect(() => {
    if (isInFront) {
      void lockLandscape();
      return () => void unlockOrientation();
    }
  }, [isInFront]);
  // Missing params end as '', for which `FilmView` shows its notice.
  return (
    <View style={styles.page}>
      <StatusBar hidden={isInFront} />
      <FilmView
        url={route.params?.data?.url ?? ''}
        corner={
          <PictureButton
            name="Close"
            source={closeIcon}
            size={16}
            onPress={() => navigation.goBack()}
            style={styles.close}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.black},
  close: {
    marginTop: 0,
    marginRight: 0,
    marginBottom: 0,
    marginLeft: 0,
    padding: 10,
    borderRadius: 18,
    backgroundColor: Colors.primary,
  },
});

import {Image, StyleSheet} from 'react-native';

import illustration from '@/Assets/Images/feedback-illustration-transparent.png';

/** Stands behind the lower part of a page, above its buttons: render it before the rest. */
export const FeedbackIllustration = ({bottom = 0}: {bottom?: number}) => (
  <Image source={illustration} resizeMode="cover" aria-hidden style={[styles.picture, {bottom}]} />
);

const styles = StyleSheet.create({
  picture: {position: 'absolute', width: '100%', height: 'auto', aspectRatio: 828 / 240},
});

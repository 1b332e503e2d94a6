/**
 * Types the web image loader by borrowing two signatures from React Native's `Image`.
 */
declare module 'react-native-web/dist/modules/ImageLoader' {
  import type {Image} from 'react-native';

  const ImageLoader: Pick<typeof Image, 'getSize' | 'prefetch'>;
  export default ImageLoader;
}

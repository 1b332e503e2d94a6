declare module 'react-native-web/dist/modules/ImageLoader' {
  import type {Image} from 'react-native';

  const ImageLoader: Pick<typeof Image, 'getSize' | 'prefetch'>;
  export default ImageLoader;
}

declare module 'react-native-web/dist/exports/StyleSheet' {
  export {StyleSheet as default} from 'react-native';
}

declare module 'react-native-web/dist/modules/useMergeRefs' {
  import type {Ref, RefCallback} from 'react';

  export default function useMergeRefs<Host>(...refs: (Ref<Host> | undefined)[]): RefCallback<Host>;
}

declare module 'react-native-web/dist/modules/usePressEvents' {
  import type {RefObject} from 'react';
  import type {ViewProps} from 'react-native';

  export default function usePressEvents(host: RefObject<unknown>, config: object): ViewProps;
}

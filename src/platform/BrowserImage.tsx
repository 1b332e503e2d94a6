import {useDeferredValue, useEffect, useEffectEvent, type Ref} from 'react';
import {StyleSheet, View, type ImageProps, type ImageStyle, type ViewStyle} from 'react-native';
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

/** A picture that scrolls past within this time, in ms, is not asked whether it has loaded. */
const probeDelay = 300;

/** Pictures that were shown before: they show at once, new ones after the rest of the page. */
const atHand = new Set<string>();

type Props = Pick<
  ImageProps,
  'source' | 'style' | 'resizeMode' | 'tintColor' | 'accessibilityLabel' | 'alt'
> & {
  ref?: Ref<View>;
  /** Only Android knows it. */
  resizeMethod?: string;
  onLoad?: () => void;
  onError?: () => void;
  /** after either of the two */
  onLoadEnd?: () => void;
};

/**
 * What a browser's build renders as react-native's `Image` (metro.config.js). The standard one has three
 * layers, loads twice and renders three times: a list opened in half as much time again. This one is a
 * box with a background. Pictures of the app are objects with their size, too.
 */
const Image = ({
  source,
  style,
  resizeMode,
  tintColor,
  resizeMethod: _,
  onLoad,
  onError,
  onLoadEnd,
  alt,
  accessibilityLabel = alt,
  ...box
}: Props) => {
  const {uri, width, height} = (source ?? {}) as {uri?: string; width?: number; height?: number};
  const own: ImageStyle = StyleSheet.flatten(style) ?? {};
  const colour = tintColor ?? own.tintColor;
  const mode = resizeMode ?? own.resizeMode ?? 'cover';
  const isAtHand = uri && (uri.startsWith('data:') || atHand.has(uri));
  const wanted = useDeferredValue(uri, isAtHand ? uri : '');
  const picture = uri && (isAtHand || uri === wanted) ? `url("${uri}")` : undefined;
  useEffect(() => {
    if (wanted) {
      atHand.add(wanted);
    }
  }, [wanted]);

  const tell = useEffectEvent((isLoaded: boolean) => {
    (isLoaded ? onLoad : onError)?.();
    onLoadEnd?.();
  });
  const isWatched = Boolean(onLoad ?? onError ?? onLoadEnd);
  useEffect(() => {
    if (!uri || !isWatched) {
      return;
    }
    const probe = document.createElement('img');
    probe.onload = () => tell(true);
    probe.onerror = () => tell(false);
    const timer = setTimeout(() => (probe.src = uri), probeDelay);
    return () => {
      clearTimeout(timer);
      probe.onload = probe.onerror = null;
    };
  }, [uri, isWatched]);

  return (
    <View
      role={accessibilityLabel ? 'img' : undefined}
      accessibilityLabel={accessibilityLabel}
      {...box}
      style={[
        styles.box,
        {width, height},
        style as ViewStyle,
        styles[mode],
        // It never grows, but shrinks into a smaller box.
        mode === 'center' && !!width && sized(`min(100%, ${width}px)`),
        css(colour ? {backgroundColor: colour, maskImage: picture} : {backgroundImage: picture}),
      ]}
    />
  );
};

/** Styles that only browsers know. */
const css = (style: object) => style as ViewStyle;

const sized = (size: string) => css({backgroundSize: size, maskSize: size});

const styles = StyleSheet.create({
  box: css({
    overflow: 'hidden',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
    maskPosition: 'center',
    maskRepeat: 'no-repeat',
  }),
  cover: sized('cover'),
  contain: sized('contain'),
  stretch: sized('100% 100%'),
  center: sized('auto'),
  none: sized('auto'),
  repeat: sized('auto'),
});

export default Object.assign(Image, {
  getSize: ImageLoader.getSize,
  prefetch: ImageLoader.prefetch,
});

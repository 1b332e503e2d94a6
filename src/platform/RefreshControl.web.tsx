import {
  cloneElement,
  memo,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import {ActivityIndicator, StyleSheet, View, type RefreshControlProps} from 'react-native';

import {shadowColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

const enough = 90;

/** A load that nobody pulled for shows its spinner only after this time, in ms. */
const spinnerDelay = 300;

/** How far a finger, a mouse or the wheel has pulled a scroll view down that already stands at its top. */
const usePull = (enabled: boolean, onRefresh: () => void) => {
  const place = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= enough) {
      onRefresh();
    }
  });

  useEffect(() => {
    const box = (place.current as unknown as HTMLElement | null)?.parentElement;
    if (!box || !enabled) {
      return;
    }
    const stop = new AbortController();
    const listen = (
      target: EventTarget,
      types: string,
      handler: (event: never) => void,
      capture = false,
    ) =>
      types.split(' ').forEach(type =>
        target.addEventListener(type, handler as EventListener, {
          signal: stop.signal,
          passive: true,
          capture,
        }),
      );
    let from: {x: number; y: number} | undefined;
    let distance = 0;
    const pull = (next: number) => {
      distance = Math.max(0, next);
      setPulled(distance);
    };
    const start = ({x, y}: {x: number; y: number}) => {
      from = box.scrollTop <= 0 ? {x, y} : undefined;
    };
    const move = ({x, y}: {x: number; y: number}) => {
      if (!from) {
        return;
      }
      const down = y - from.y;
      if (box.scrollTop > 0 || (!distance && Math.abs(x - from.x) > Math.abs(down) + 5)) {
        from = undefined;
        pull(0);
      } else if (down > 8 || distance) {
        pull(down);
      }
    };
    const end = () => {
      from = undefined;
      if (distance) {
        release(distance);
        distance = 0;
      }
    };
    const finger = ({touches}: TouchEvent) => ({
      x: touches[0]?.clientX ?? 0,
      y: touches[0]?.clientY ?? 0,
    });
    listen(box, 'touchstart', (event: TouchEvent) => start(finger(event)));
    listen(box, 'touchmove', (event: TouchEvent) => move(finger(event)));
    listen(box, 'touchend touchcancel', end);

    let draggedAt = 0;
    listen(box, 'mousedown', (event: MouseEvent) => event.button === 0 && start(event));
    listen(window, 'mousemove', (event: MouseEvent) => (event.buttons & 1 ? move(event) : end()));
    listen(window, 'mouseup', () => {
      draggedAt = distance ? Date.now() : 0;
      end();
    });
    // The row under the mouse was not meant.
    listen(
      box,
      'click',
      (event: Event) => Date.now() - draggedAt < 50 && event.stopPropagation(),
      true,
    );

    // A wheel that was already turning when the top was reached is not a pull.
    let lastTurn = 0;
    let beganAtTop = false;
    let idle: ReturnType<typeof setTimeout>;
    listen(box, 'wheel', (event: WheelEvent) => {
      if (Date.now() - lastTurn > 200) {
        beganAtTop = box.scrollTop <= 0;
      }
      lastTurn = Date.now();
      if (beganAtTop && box.scrollTop <= 0 && (event.deltaY < 0 || distance)) {
        pull(distance - event.deltaY / 2);
        clearTimeout(idle);
        idle = setTimeout(end, 160);
      }
    });

    box.style.overscrollBehaviorY = 'contain'; // or the browser reloads the whole page
    return () => {
      stop.abort();
      clearTimeout(idle);
    };
  }, [enabled]);

  return {place, pulled};
};

/** A list renders its scroll view several times while it opens; this stays. */
const Spinner = memo(function Spinner({
  refreshing,
  enabled = true,
  onRefresh,
  progressViewOffset = 0,
}: RefreshControlProps) {
  const [isShown, setIsShown] = useState(false);
  const {place, pulled} = usePull(enabled && !refreshing && !!onRefresh, () => {
    setIsShown(true);
    onRefresh?.();
  });
  useEffect(() => {
    if (refreshing) {
      const timer = setTimeout(() => setIsShown(true), spinnerDelay);
      return () => {
        clearTimeout(timer);
        setIsShown(false);
      };
    }
  }, [refreshing]);
  const way = refreshing ? Number(isShown) : Math.min(pulled / enough, 1.2);
  return (
    <View ref={place} pointerEvents="none" style={[styles.place, {top: progressViewOffset}]}>
      {way > 0 && (
        <View
          style={[
            styles.disc,
            {opacity: Math.min(way * 1.5, 1), transform: [{translateY: way * 64 - 48}]},
          ]}
        >
          {refreshing ? (
            <ActivityIndicator aria-label="Refreshing" color={Colors.primary} />
          ) : (
            <View
              style={[
                styles.ring,
                {opacity: way >= 1 ? 1 : 0.5, transform: [{rotate: `${way * 300}deg`}]},
              ]}
            />
          )}
        </View>
      )}
    </View>
  );
});

/** Pull to refresh in a browser, by touch, mouse or wheel; the scroll view hands itself over as the child. */
export const RefreshControl = ({
  children,
  ...props
}: RefreshControlProps & {children?: ReactNode}) => {
  const scrollView = children as ReactElement<{children?: ReactNode}> | undefined;
  return scrollView
    ? cloneElement(
        scrollView,
        undefined,
        scrollView.props.children,
        <Spinner key="refresh" {...props} />,
      )
    : null;
};

const styles = StyleSheet.create({
  place: {position: 'absolute', left: 0, right: 0, height: 0, alignItems: 'center', zIndex: 5},
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    boxShadow: `0px 2px 8px ${shadowColours.floating}`,
  },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2.5,
    borderColor: Colors.primary,
    borderRightColor: 'transparent',
  },
});

import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const PULL = 80;

/** Browsers leave this gesture to their own pages: here a finger, or the mouse, draws a list down from its top. */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor,
  children,
}: PropsWithChildren<RefreshControlProps>) => {
  const box = useRef<View>(null);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const list = (box.current as unknown as HTMLElement).firstElementChild!;
    let top = Infinity;
    const begin = ({ clientY }: PointerEvent) => {
      top = list.scrollTop > 0 ? Infinity : clientY;
    };
    const end = ({ clientY }: { clientY: number }) => {
      if (clientY - top > PULL) refresh();
      top = Infinity;
    };
    // A finger that scrolls is no pointer any more when it is lifted.
    const lift = ({ changedTouches }: TouchEvent) => end(changedTouches[0]);

    const stop = new AbortController();
    const listen = { signal: stop.signal, passive: true };
    (list as HTMLElement).addEventListener('pointerdown', begin, listen);
    (list as HTMLElement).addEventListener('touchend', lift, listen);
    window.addEventListener('pointerup', end, listen);
    return () => stop.abort();
  }, []);

  return (
    <View ref={box} style={styles.box}>
      {children}
      {refreshing && <ActivityIndicator color={tintColor} style={styles.wheel} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1 },
  wheel: { position: 'absolute', top: 8, alignSelf: 'center', pointerEvents: 'none' },
});

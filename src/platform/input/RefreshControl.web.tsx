import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import {
  ActivityIndicator,
  type RefreshControlProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';

const PULL = 80;

/** Browsers have no pull-to-refresh inside a page: this one works with a finger or the mouse. */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor,
  children,
}: PropsWithChildren<RefreshControlProps>) => {
  const box = useRef<ViewInstance>(null);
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
    // The browser cancels the pointer of a finger that scrolls, so there is no `pointerup`.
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

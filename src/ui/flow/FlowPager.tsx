import {
  Children,
  memo,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { resetPagerView, setPagerView } from '@/core/navigation/pagerHolder';
import { useSlideIn } from '@/platform/motion/slideIn';
import { PageStateContext } from '@/ui/accessibility/useTitleFocus';
import { TouchGuard } from '@/ui/press/TouchGuard';

export interface FlowPagerHandle {
  setPage: (position: number) => void;
}

interface Props {
  ref?: Ref<FlowPagerHandle>;
  /** Position of the page that is shown first. */
  initialPage?: number;
  /** Called for every page that is shown, including the first. */
  onPageSelected: (position: number) => void;
  children: ReactNode;
}

const entrance = { distance: 40, duration: 200 };

/**
 * Mounts on the first visit and then stays mounted. It doesn't re-render while hidden, so that typing on
 * another page stays fast.
 */
const Page = memo(
  function Page({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
    const [isReached, setIsReached] = useState(isShown);
    if (isShown && !isReached) setIsReached(true);
    return (
      isReached && (
        <PageStateContext value={isShown ? 'shown' : 'hidden'}>
          <View
            // Otherwise, fields move to another native view when the page is hidden: see `LoadingOverlay`.
            collapsable={false}
            style={isShown ? styles.page : styles.hidden}
          >
            {children}
          </View>
        </PageStateContext>
      )
    );
  },
  (before, now) => !before.isShown && !now.isShown,
);

/** Shows one page at a time and changes it only by `setPage`. Hidden pages keep their input. */
export const FlowPager = ({ ref, initialPage = 0, onPageSelected, children }: Props) => {
  const [position, setPosition] = useState(initialPage);
  const report = useEffectEvent(onPageSelected);

  const [pager] = useState<FlowPagerHandle>({
    setPage: (next) => {
      // On iPhones, a hidden field keeps the keyboard. Not in an effect: the next page may focus a field.
      Keyboard.dismiss();
      setPosition(next);
    },
  });
  useImperativeHandle(ref, () => pager, [pager]);
  useEffect(() => {
    setPagerView(pager);
    return () => resetPagerView(pager);
  }, [pager]);
  useEffect(() => void report(position), [position]);

  return (
    <Animated.View {...useSlideIn(position, entrance)} style={styles.pager}>
      <TouchGuard step={position}>
        {Children.map(children, (page, index) => (
          <Page isShown={index === position}>{page}</Page>
        ))}
      </TouchGuard>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { flex: 1 },
  hidden: { display: 'none' },
});

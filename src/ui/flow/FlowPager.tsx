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
import { Animated, StyleSheet, View } from 'react-native';
import { resetPagerView, setPagerView } from '@/core/navigation/pagerHolder';
import { useSlideIn } from '@/platform/motion/slideIn';
import { TouchGuard } from '@/ui/press/TouchGuard';

export interface FlowPagerHandle {
  setPage: (position: number) => void;
}

interface Props {
  ref?: Ref<FlowPagerHandle>;
  /** The position that it opens on. */
  initialPage?: number;
  /** Reports every page that comes up, the first one too. */
  onPageSelected: (position: number) => void;
  children: ReactNode;
}

const entrance = { distance: 40, duration: 200 };

/** Is drawn when the customer first gets there, and rests while another page is shown: letters typed there cost it nothing. */
const Page = memo(
  function Page({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
    const [isReached, setIsReached] = useState(isShown);
    if (isShown && !isReached) setIsReached(true);
    return isReached && <View style={isShown ? styles.page : styles.hidden}>{children}</View>;
  },
  (before, now) => !before.isShown && !now.isShown,
);

/** Shows one page at a time, and turns only when it is told to. Pages keep what was entered in them. */
export const FlowPager = ({ ref, initialPage = 0, onPageSelected, children }: Props) => {
  const [position, setPosition] = useState(initialPage);
  const report = useEffectEvent(onPageSelected);

  const [pager] = useState<FlowPagerHandle>({ setPage: setPosition });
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

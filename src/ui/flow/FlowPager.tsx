import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { resetPagerView, setPagerView } from '@/core/navigation/pagerHolder';
import { useEntrance } from '@/platform/motion/entrance';
import { Settling } from '@/ui/press/Settling';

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

/** Shows one page at a time, and turns only when it is told to. All pages keep what was entered in them. */
export const FlowPager = ({ ref, initialPage = 0, onPageSelected, children }: Props) => {
  const [position, setPosition] = useState(initialPage);
  const report = useEffectEvent(onPageSelected);

  const [pager] = useState<FlowPagerHandle>({ setPage: setPosition });
  useImperativeHandle(ref, () => pager, [pager]);
  useEffect(() => {
    setPagerView(pager);
    return () => resetPagerView(pager);
  }, [pager]);
  useEffect(() => report(position), [position]);

  return (
    <Animated.View {...useEntrance(position, entrance)} style={styles.pager}>
      <Settling step={position}>
        {Children.map(children, (page, index) => (
          <View style={index === position ? styles.page : styles.hidden}>{page}</View>
        ))}
      </Settling>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { flex: 1 },
  hidden: { display: 'none' },
});

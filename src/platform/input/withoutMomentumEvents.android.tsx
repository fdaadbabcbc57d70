import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * For the `renderScrollComponent` of a list that stays open after "back". If a swipe back stops its
 * scrolling, Android doesn't report the end, and React Native ignores all taps until the list scrolls again.
 */
export const withoutMomentumEvents = (props: ScrollViewProps) => (
  <ScrollView {...props} onMomentumScrollBegin={undefined} onMomentumScrollEnd={undefined} />
);

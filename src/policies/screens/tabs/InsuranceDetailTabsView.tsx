import type { ReactElement } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface Props {
  /** Shows once that the strip scrolls. */
  startScrollGuide: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** All that is known of the open policy, in tabs. */
export const InsuranceDetailTabsView: (props: Props) => ReactElement | null = () => null;

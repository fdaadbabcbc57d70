import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';

export type ScrollBarProps = Pick<ComponentProps<typeof ScrollView>, 'ref' | 'persistentScrollbar'>;

/** Props for a scroll view above buttons: its scroll bar shows that the text goes on. */
export const visibleScrollBar: ScrollBarProps = { persistentScrollbar: true };

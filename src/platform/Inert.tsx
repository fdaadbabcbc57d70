import { View, type ViewProps } from 'react-native';

/** Shows its content, which takes neither touches nor keys and is silent for screen readers. */
export const Inert = (props: ViewProps) => <View {...props} aria-hidden pointerEvents="none" />;

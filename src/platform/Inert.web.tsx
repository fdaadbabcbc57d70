import { View, type ViewProps } from 'react-native';

const makeInert = (view: View | null) => {
  (view as unknown as HTMLElement | null)?.toggleAttribute('inert', true);
};

export const Inert = (props: ViewProps) => <View {...props} ref={makeInert} aria-hidden />;

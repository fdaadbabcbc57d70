import type { FlatListProps } from 'react-native';

/** Only Android needs it. By default, a list renders a `ScrollView` with these events. */
export const withoutMomentumEvents: FlatListProps<unknown>['renderScrollComponent'] = undefined;

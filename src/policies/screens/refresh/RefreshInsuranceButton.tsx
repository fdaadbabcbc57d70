import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  /** Something of the open policy is still on its way. */
  loadingData: boolean;
  loadingRefresh?: boolean;
  hasAlreadyBeenPressed?: boolean;
  /** Tells of the refresh as long as it goes on. */
  onUpdateInsurance?: boolean;
  onRefreshPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Has the backend ask its own sources anew. */
export const RefreshInsuranceButton: (props: Props) => ReactElement | null = () => null;

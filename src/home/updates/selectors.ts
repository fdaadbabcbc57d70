import { getUserInformation } from '@/access/selectors';
import type { RootState } from '@/core/state';

/** While it isn't known yet which cards there are for the customer: each would move the others. */
export const getIsPossibleTooltipLoading = (state: RootState) => {
  const { auth, loyalties } = state;
  if (auth.load || auth.campaigns.loading || auth.loadRefunds) return true;
  if (!getUserInformation(state)?.hasLoyalty) return false;
  const { status, ssoInfo, catalogPoints, instantWin } = loyalties;
  return status === 'unknown' || ssoInfo.load || catalogPoints.load || instantWin.load;
};

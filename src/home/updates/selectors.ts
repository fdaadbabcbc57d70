import { createSelector } from 'reselect';
import { areVouchersLoading, getUserInformation } from '@/access/selectors';
import type { RootState } from '@/core/state';
import { getInsurancesDocumentLock } from '@/policies/model/selectors/documentLock';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { getCatalogPoints, getInstantWin } from '../loyalty/selectors';
import { getDoubleCarouselSecondaryCards } from './updateCard';

/** True until the customer's loyalty data and vouchers are loaded. */
export const getIsPossibleTooltipLoading = (state: RootState) => {
  const { auth, loyalties } = state;
  if (auth.load || areVouchersLoading(state)) return true;
  if (!getUserInformation(state)?.hasLoyalty) return false;
  const { status, ssoInfo, catalogPoints, instantWin } = loyalties;
  return status === 'unknown' || ssoInfo.load || catalogPoints.load || instantWin.load;
};

/** Also waits for the buttons of the policies: they show which purchases aren't completed. */
export const areUpdateCardsLoading = (state: RootState) =>
  getIsPossibleTooltipLoading(state) || areButtonsLoading(state);

export const getUpdateCards = createSelector(
  [
    getInsurancesDocumentLock,
    getCatalogPoints,
    getInstantWin,
    ({ wellness }: RootState) => wellness,
    (state: RootState) => getUserInformation(state)?.refunds,
    (_: RootState, isLoyaltyTooltipNeededUpFront: boolean) => isLoyaltyTooltipNeededUpFront,
  ],
  (quotations, catalogPoints, instantWin, wellnessState, refunds, isLoyaltyTooltipNeededUpFront) =>
    getDoubleCarouselSecondaryCards({
      quotations,
      catalogPoints,
      instantWin,
      wellnessState,
      isLoyaltyTooltipNeededUpFront,
      isRefundPresent: !!refunds?.commonRefunds.length,
      isSpecialRefundPresent: !!refunds?.specialRefunds.length,
    }),
);

import { createSelector } from 'reselect';
import { getUserInformation } from '@/access/selectors';
import type { RootState } from '@/core/state';
import { getInsurancesDocumentLock } from '@/policies/model/selectors/documentLock';
import { areButtonsLoading } from '@/policies/model/selectors/slice';
import { getCatalogPoints, getInstantWin } from '../loyalty/selectors';
import { getDoubleCarouselSecondaryCards } from './updateCard';

/** While it isn't known yet what the customer has of the loyalty programme, and which vouchers. */
export const getIsPossibleTooltipLoading = (state: RootState) => {
  const { auth, loyalties } = state;
  if (auth.load || auth.campaigns.loading || auth.loadRefunds) return true;
  if (!getUserInformation(state)?.hasLoyalty) return false;
  const { status, ssoInfo, catalogPoints, instantWin } = loyalties;
  return status === 'unknown' || ssoInfo.load || catalogPoints.load || instantWin.load;
};

/** By its button one knows a policy whose purchase is to be concluded. */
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

import type { WellnessState } from '@/health/wellness/state';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import type { LoyaltyCatalogPointsModel } from '../loyalty/models/loyaltyCatalogPoints';
import type { LoyaltyInstantWinModel } from '../loyalty/models/loyaltyInstantWin';

/** Card on Home beside the notifications. */
export type UpdateCard =
  | { type: 'quotations'; data: InsuranceCardModel }
  | { type: 'catalogPoints'; data: LoyaltyCatalogPointsModel }
  | { type: 'instantWin'; data: LoyaltyInstantWinModel }
  | { type: 'wellness' | 'refund' | 'specialRefund' };

interface Sources {
  quotations?: InsuranceCardModel[];
  catalogPoints?: LoyaltyCatalogPointsModel;
  instantWin?: LoyaltyInstantWinModel[];
  wellnessState: Pick<WellnessState, 'isAvailable' | 'syncPhase'>;
  /** Puts the loyalty cards first: a step of the tour points at the first card. */
  isLoyaltyTooltipNeededUpFront?: boolean;
  isRefundPresent?: boolean;
  isSpecialRefundPresent?: boolean;
}

export const isLoyalty = ({ type }: UpdateCard) => type === 'catalogPoints' || type === 'instantWin';

const when = (isThere: boolean | undefined, type: 'wellness' | 'refund' | 'specialRefund'): UpdateCard[] =>
  isThere ? [{ type }] : [];

export const getDoubleCarouselSecondaryCards = (sources: Sources): UpdateCard[] => {
  const { quotations = [], catalogPoints, instantWin = [], wellnessState } = sources;
  const cards: UpdateCard[] = [
    ...when(sources.isSpecialRefundPresent, 'specialRefund'),
    ...when(sources.isRefundPresent, 'refund'),
    ...quotations.map((data) => ({ type: 'quotations', data }) as const),
    ...(catalogPoints ? [{ type: 'catalogPoints', data: catalogPoints } as const] : []),
    ...instantWin.filter(({ isActive }) => isActive).map((data) => ({ type: 'instantWin', data }) as const),
    ...when(wellnessState.isAvailable && wellnessState.syncPhase !== 'failed', 'wellness'),
  ];
  if (!sources.isLoyaltyTooltipNeededUpFront) return cards;
  return [...cards.filter(isLoyalty), ...cards.filter((card) => !isLoyalty(card))];
};

/** Stays the same after a reload. */
export const getUpdateKey = (card: UpdateCard) => {
  if (card.type === 'quotations') return card.data.id;
  return card.type === 'instantWin' ? `${card.type} ${card.data.name}` : card.type;
};

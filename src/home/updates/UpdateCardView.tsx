import type { ComponentType } from 'react';
import { getRefund, getSpecialRefund } from '@/access/selectors';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { QuotationCard } from '../cards/QuotationCard';
import { RefundCard } from '../cards/RefundCard';
import { usePurchase } from '../cards/usePurchase';
import { useWellnessCard } from '../cards/useWellnessCard';
import { WellnessCard } from '../cards/WellnessCard';
import { LoyaltyCatalogPointsCard } from '../loyalty/cards/LoyaltyCatalogPointsCard';
import { LoyaltyInstantWinCard } from '../loyalty/cards/LoyaltyInstantWinCard';
import { useLoyaltySite } from '../loyalty/useLoyaltySite';
import type { UpdateCard } from './updateCard';

const openRefunds = (special: boolean) => () => navigateTo(Screens.refundsInfo, { special });

const Refund = () => <RefundCard onPress={openRefunds(false)} value={useAppSelector(getRefund) ?? ''} />;

const SpecialRefund = () => (
  <RefundCard isSpecial onPress={openRefunds(true)} value={useAppSelector(getSpecialRefund) ?? ''} />
);

type CardOf<Type> = Extract<UpdateCard, { type: Type }>;

const Quotation = ({ data }: CardOf<'quotations'>) => <QuotationCard model={data} onPress={usePurchase()} />;

const CatalogPoints = ({ data }: CardOf<'catalogPoints'>) => (
  <LoyaltyCatalogPointsCard model={data} onPress={useLoyaltySite()} />
);

const InstantWin = ({ data }: CardOf<'instantWin'>) => (
  <LoyaltyInstantWinCard model={data} onPress={useLoyaltySite()} />
);

const Wellness = () => <WellnessCard {...useWellnessCard()} />;

const views: { [Type in UpdateCard['type']]: ComponentType<CardOf<Type>> } = {
  specialRefund: SpecialRefund,
  refund: Refund,
  quotations: Quotation,
  catalogPoints: CatalogPoints,
  instantWin: InstantWin,
  wellness: Wellness,
};

export const UpdateCardView = ({ card }: { card: UpdateCard }) => {
  const View = views[card.type] as ComponentType<UpdateCard>;
  return <View {...card} />;
};

import type { ComponentType } from 'react';
import { LoyaltyCatalogPointsCard } from '../loyalty/cards/LoyaltyCatalogPointsCard';
import { LoyaltyInstantWinCard } from '../loyalty/cards/LoyaltyInstantWinCard';
import { useLoyaltySite } from '../loyalty/useLoyaltySite';
import type { UpdateCard } from './updateCard';

type CardOf<Type> = Extract<UpdateCard, { type: Type }>;

const CatalogPoints = ({ data }: CardOf<'catalogPoints'>) => (
  <LoyaltyCatalogPointsCard model={data} onPress={useLoyaltySite()} />
);

const InstantWin = ({ data }: CardOf<'instantWin'>) => (
  <LoyaltyInstantWinCard model={data} onPress={useLoyaltySite()} />
);

const views: { [Type in UpdateCard['type']]?: ComponentType<CardOf<Type>> } = {
  catalogPoints: CatalogPoints,
  instantWin: InstantWin,
};

export const UpdateCardView = ({ card }: { card: UpdateCard }) => {
  const View = views[card.type] as ComponentType<UpdateCard> | undefined;
  return View && <View {...card} />;
};

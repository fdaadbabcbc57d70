import { createSelector } from 'reselect';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { InsuranceCardModel } from '../cards/insuranceCard';
import { sortIntoTabs } from '../cards/tabs';
import {
  bookingHealthProducts,
  bookingHomeProducts,
  openAccidentHealthProducts,
  openAccidentHomeProducts,
} from '../vocabulary/productCodes';
import { getInsurances } from './slice';

type Card = InsuranceCardModel;

const WITHOUT_CLAIMS = ['936A', '936B'];
const TRAVEL_WITH_CLAIMS = ['20'];

const isOneOf = ({ productCode }: Card, products: readonly string[]) =>
  productCode !== undefined && products.includes(productCode);

/** Claims on health policies are refunds, which have their own flow. */
const isForHealth = (card: Card) => isOneOf(card, openAccidentHealthProducts());

/** Other types never have claims. */
const mayHaveClaims: Partial<Record<InsuranceTypes, (card: Card) => boolean>> = {
  [InsuranceTypes.auto]: () => true,
  [InsuranceTypes.travel]: (card) => isOneOf(card, TRAVEL_WITH_CLAIMS),
  [InsuranceTypes.home]: (card) => isOneOf(card, openAccidentHomeProducts()),
  [InsuranceTypes.family]: (card) => !isForHealth(card),
  [InsuranceTypes.business]: (card) => !isForHealth(card),
};

const getActive = createSelector([getInsurances], (cards) => cards.filter(({ isActive }) => isActive));

/** Policies that accept a new claim, by tab. */
export const getInsurancesCardOpenAccident = createSelector([getActive], (cards) => {
  const { autoTravel, home, family, business } = sortIntoTabs(
    cards.filter((card) => !isOneOf(card, WITHOUT_CLAIMS) && mayHaveClaims[card.type]?.(card)),
  );
  return [autoTravel, home, family, business];
});

export const getInsuranceAccidentHealth = createSelector([getActive], (cards) => cards.filter(isForHealth));

/** Policies that include the booking of medical services. */
export const getInsurancesCardBooking = createSelector([getActive], (cards) =>
  cards.filter((card) => isOneOf(card, bookingHealthProducts())),
);

/** Policies that include a craftsman for repairs at home. */
export const getInsurancesCardHomeAssistance = createSelector([getActive], (cards) =>
  cards.filter(
    ({ type, productLumoCode = '' }) =>
      type === InsuranceTypes.home && bookingHomeProducts.includes(productLumoCode),
  ),
);

export const getCuralisInsurances = createSelector([getInsurances], (cards) =>
  cards.filter(({ isCuralisProduct }) => isCuralisProduct),
);

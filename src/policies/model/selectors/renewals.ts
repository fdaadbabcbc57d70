import { createSelector } from 'reselect';
import { BTT_PAGA_RATA, BTT_RINNOVO, BTT_RINNOVO_MEF } from '../vocabulary/buttonTypes';
import { areButtonsLoading, getInsurances } from './slice';

const payable = [BTT_RINNOVO, BTT_RINNOVO_MEF, BTT_PAGA_RATA];

/** Policies that the customer can pay for. Empty until the buttons have loaded. */
export const getInsurancesWithRenew = createSelector(
  [getInsurances, areButtonsLoading],
  (cards, isLoading) =>
    isLoading ? [] : cards.filter(({ button }) => button && payable.includes(button.info.type)),
);

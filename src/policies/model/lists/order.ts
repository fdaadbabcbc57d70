import type { InsuranceCardModel } from '../cards/insuranceCard';
import { compareYearFirst } from '../rules/days';

const WITHOUT_DATE = '9999-12-31';

const getLastDay = ({ expiredDateJson }: InsuranceCardModel) => expiredDateJson?.slice(0, 10) || WITHOUT_DATE;

/**
 * Sorts by expiry date, the earliest first. Policies with the same date are in reverse order of the response.
 */
export const getOrderedInsurances = (cards: InsuranceCardModel[]) =>
  [...cards].reverse().sort((first, second) => compareYearFirst(getLastDay(first), getLastDay(second)));

/** Policy keys in the format of `getInsurancesButtonsLoadingAction`. */
export const getInsuranceIdsButtonsAPI = (cards: InsuranceCardModel[]) =>
  cards.map(({ id }) => encodeURIComponent(id)).join(',');

import type { InsuranceCardModel } from '../cards/insuranceCard';
import { compareYearFirst } from '../rules/days';

const WITHOUT_DATE = '9999-12-31';

const getLastDay = ({ expiredDateJson }: InsuranceCardModel) => expiredDateJson?.slice(0, 10) || WITHOUT_DATE;

/** What expires first comes first; of one day, what the backend names last. */
export const getOrderedInsurances = (cards: InsuranceCardModel[]) =>
  [...cards].reverse().sort((first, second) => compareYearFirst(getLastDay(first), getLastDay(second)));

/** The keys of these policies, as the load of their buttons wants them. */
export const getInsuranceIdsButtonsAPI = (cards: InsuranceCardModel[]) =>
  cards.map(({ id }) => encodeURIComponent(id)).join(',');

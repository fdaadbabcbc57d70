import type { InsuranceCardModel } from '../cards/insuranceCard';

const WITHOUT_DATE = '9999-12-31';

/** The backend's texts for days sort like the days themselves. */
const getLastDay = ({ expiredDateJson }: InsuranceCardModel) => expiredDateJson?.slice(0, 10) || WITHOUT_DATE;

const compare = (first: string, second: string) => Number(first > second) - Number(first < second);

/** What expires first comes first; of one day, what the backend names last. */
export const getOrderedInsurances = (cards: InsuranceCardModel[]) =>
  [...cards].reverse().sort((first, second) => compare(getLastDay(first), getLastDay(second)));

/** The keys of these policies, as the load of their buttons wants them. */
export const getInsuranceIdsButtonsAPI = (cards: InsuranceCardModel[]) =>
  cards.map(({ id }) => encodeURIComponent(id)).join(',');

import { createSelector } from 'reselect';
import { getInsurances } from './slice';

/** The policies whose purchase is to be concluded. They are listed among those in force, and no tab has them. */
export const getInsurancesDocumentLock = createSelector([getInsurances], (cards) =>
  cards.filter(({ documentLock }) => documentLock),
);

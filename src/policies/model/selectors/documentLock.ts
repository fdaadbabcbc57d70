import { createSelector } from 'reselect';
import { getInsurances } from './slice';

/** Policies whose purchase isn't completed. They are listed among those in force, but no tab shows them. */
export const getInsurancesDocumentLock = createSelector([getInsurances], (cards) =>
  cards.filter(({ documentLock }) => documentLock),
);

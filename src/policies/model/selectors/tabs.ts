import { createSelector } from 'reselect';
import { ClientType } from '@/access/models/clientType';
import { getClientType } from '@/access/selectors';
import type { InsuranceCardModel } from '../cards/insuranceCard';
import { sortIntoTabs, type PolicyTab } from '../cards/tabs';
import { BUSINESS, OTHER } from '../vocabulary/tabTitles';
import { getInsurances, getInsurancesArchive } from './slice';

const isBusiness = ({ title }: PolicyTab) => title === BUSINESS;
const isOther = ({ title }: PolicyTab) => title === OTHER;

/** Empty tabs are shown, except business and other. */
const isShown = (tab: PolicyTab) => tab.data.length > 0 || !(isBusiness(tab) || isOther(tab));

/** Business is the last tab, except for companies. */
const getPlace = (tab: PolicyTab, isCompany: boolean) => {
  if (isOther(tab)) return 1;
  return isBusiness(tab) && !isCompany ? 2 : 0;
};

const getTabs = (isActive: boolean) => (cards: InsuranceCardModel[], clientType?: ClientType) => {
  const isCompany = clientType === ClientType.giuridicPerson;
  const shown = cards.filter((card) => card.isActive === isActive && !card.documentLock);
  return Object.values(sortIntoTabs(shown))
    .filter(isShown)
    .sort(
      (first, second) =>
        getPlace(first, isCompany) - getPlace(second, isCompany) ||
        second.data.length - first.data.length ||
        Number(isBusiness(second)) - Number(isBusiness(first)),
    );
};

export const getInsurancesActiveTabs = createSelector([getInsurances, getClientType], getTabs(true));
export const getInsurancesInactiveTabs = createSelector(
  [getInsurancesArchive, getClientType],
  getTabs(false),
);

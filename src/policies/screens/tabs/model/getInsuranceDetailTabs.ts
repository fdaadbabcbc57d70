import { createSelector } from 'reselect';
import { getOrderedTabs } from '@/policies/model/pension/orderedTabs';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { isSavesInsurance } from '@/policies/model/vocabulary/productLines';
import { getAdditionalInfoTab } from './additionalInfoTab';
import type { DetailTab } from './detailTab';
import { getDocumentsTab, getNewsTab, getOtherDocumentsTab } from './documentTabs';
import { getFundsTab } from './fundsTab';
import { getGuaranteesTab } from './guaranteesTab';
import { getRegistryTab } from './registryTab';

/** Tabs of the open policy. Each tab keeps its identity until its content changes. */
export const getInsuranceDetailTabs = createSelector(
  [
    getInsuranceDetailData,
    getRegistryTab,
    getGuaranteesTab,
    getFundsTab,
    getDocumentsTab,
    getOtherDocumentsTab,
    getAdditionalInfoTab,
    getNewsTab,
  ],
  (detail, ...tabs): DetailTab[] => {
    if (!detail) return [];
    const present = tabs.filter((tab) => tab !== undefined);
    const isInvested = Boolean(detail.iorpProduct) || isSavesInsurance(detail.labelWebType);
    return isInvested ? getOrderedTabs(present) : present;
  },
);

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

/** What is known of the open policy. A tab stays the same object until what it shows has changed. */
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

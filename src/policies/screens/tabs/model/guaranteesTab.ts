import { createSelector } from 'reselect';
import { Tabs } from '@/policies/model/detail/tabs';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { isSavesInsurance } from '@/policies/model/vocabulary/productLines';
import type { DetailTab } from './detailTab';

export const getGuaranteesTab = createSelector(
  [getInsuranceDetailData],
  (detail): DetailTab<'guarantees'> | undefined =>
    detail && !isSavesInsurance(detail.labelWebType)
      ? {
          key: Tabs.guarantess,
          title: 'Garanzie',
          icon: 'ic_guarantees',
          data: detail.guarantees,
        }
      : undefined,
);

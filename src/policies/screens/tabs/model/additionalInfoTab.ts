import { createSelector } from 'reselect';
import { localeManager } from '@/core/texts/localeManager';
import { Tabs } from '@/policies/model/detail/tabs';
import type { SupplementaryPension } from '@/policies/model/pension/supplementaryPension';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import type { DetailTab } from './detailTab';

const rows = [
  ['pensionFundStartingDate', 'iorp.iorp_supplementary_pension_fund_starting_date'],
  ['supplementaryPensionStartingDate', 'iorp.iorp_supplementary_pension_supplementary_fund_starting_date'],
  ['adhesionType', 'iorp.iorp_supplementary_pension_adhesion_type'],
  ['designatedHeirs', 'iorp.iorp_supplementary_pension_designated_heirs'],
  ['programmedInvestmentProfileLabel', 'iorp.iorp_supplementary_pension_programmed_investment_profile'],
  ['supplementaryType', 'iorp.iorp_supplementary_pension_supplementary_type'],
  ['designatedNote', 'iorp.iorp_supplementary_pension_designated_note'],
] as const;

const toText = (value?: string | string[]) => [value ?? []].flat().filter(Boolean).join(', ');

const getRows = (pension: SupplementaryPension) => {
  const { supplementaryCoverage, supplementaryType } = pension;
  const shown = { ...pension, supplementaryType: supplementaryCoverage ? supplementaryType : undefined };
  return rows
    .map(([field, label]) => ({ label: localeManager(label), value: toText(shown[field]) }))
    .filter(({ value }) => value);
};

export const getAdditionalInfoTab = createSelector(
  [getInsuranceDetailData],
  (detail): DetailTab<'iorp-additional-info'> | undefined => {
    if (!detail?.iorpProduct) return undefined;
    const pension = detail.iorpExtension?.supplementaryPension;
    return {
      key: Tabs.additionalInfo,
      title: localeManager('iorp.insurance_detail_iorp_additional_info_tab_title'),
      icon: 'ic_circular_info',
      data: pension ? getRows(pension) : [],
    };
  },
);

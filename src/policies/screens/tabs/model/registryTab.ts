import { createSelector } from 'reselect';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { Tabs } from '@/policies/model/detail/tabs';
import type { OpenPolicyState } from '@/policies/model/openPolicy/state';
import { getInsuranceDetailAgency, getInsuranceDetailData } from '@/policies/model/selectors/slice';
import type { DetailTab, ValueRow } from './detailTab';

const AGENCY = 'Agenzia';

const getAgencyRows = ({ loading, data }: OpenPolicyState['agency']): ValueRow[] =>
  loading || data?.entityName ? [{ label: AGENCY, value: data?.entityName, loading }] : [];

const getRegistryRows = ({ registry, additionalInfo }: InsuranceDetailModel): ValueRow[] => {
  const rows = (registry?.ListaValori ?? []).map(({ Testo, Valore }) => ({
    label: capitalizeFirstLetter(Testo),
    value: String(Valore ?? ''),
  }));
  // Policy number at the insurer that had the policy before.
  const formerNumber = { label: 'Numero polizza originale', value: additionalInfo?.numeroPolizzaExZepta };
  return [...rows, formerNumber].filter(({ label, value }) => value && label !== AGENCY);
};

export const getRegistryTab = createSelector(
  [getInsuranceDetailData, getInsuranceDetailAgency],
  (detail, agency): DetailTab<'registry'> | undefined =>
    detail && {
      key: Tabs.registry,
      title: 'Anagrafica',
      icon: 'ic_anagrafica',
      data: [...getAgencyRows(agency), ...getRegistryRows(detail)],
    },
);

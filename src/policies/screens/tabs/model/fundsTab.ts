import { createSelector } from 'reselect';
import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import { decimalSanitizeFunds, formatPercentage } from '@/core/formatters/readAmounts';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { RootState } from '@/core/state';
import type { FundRecord } from '@/policies/model/detail/detailRecord';
import { Tabs } from '@/policies/model/detail/tabs';
import { MISSING } from '@/policies/model/pension/funds';
import {
  getDetailChart,
  getDetailFundsSlice,
  getInsuranceDetailData,
} from '@/policies/model/selectors/slice';
import type { DetailTab, FundRow } from './detailTab';

const invested = [InsuranceTypes.other, InsuranceTypes.saves, InsuranceTypes.saveLife];

const read = (value: string | undefined, format = (amount: string) => amount) =>
  !value || value === MISSING ? '-' : format(decimalSanitizeFunds(value));

const toRow = (fund: FundRecord): FundRow => {
  const { DescrizioneFondo, Percentuale, Quote, ValoreUnitario, Controvalore } = fund;
  const hasShare = Percentuale && Percentuale !== MISSING && Percentuale !== '0';
  return {
    title: DescrizioneFondo,
    totalValue: Controvalore && read(Controvalore, formatToItalianEuroCurrency),
    data: [
      ...(hasShare ? [{ label: 'Percentuale', value: formatPercentage(Percentuale) }] : []),
      { label: 'Quote', value: read(Quote) },
      { label: 'Valore unitario', value: read(ValoreUnitario, formatToItalianEuroCurrency) },
    ],
  };
};

const lacksValue = (fund: FundRecord) => Object.values(fund).includes(MISSING);

/** The tab is also shown if the policy has a chart but no funds. */
const hasChart = (state: RootState) => {
  const { loading, data } = getDetailChart(state);
  return loading || data !== undefined;
};

export const getFundsTab = createSelector(
  [getInsuranceDetailData, getDetailFundsSlice, hasChart],
  (detail, { loading, data }, isWithChart): DetailTab<'funds'> | undefined => {
    const funds = (!loading && data?.Fondi) || [];
    const isShown = loading || funds.length > 0 || isWithChart;
    if (!detail || !invested.includes(detail.type) || !isShown) return undefined;
    return {
      key: Tabs.funds,
      title: 'Situazione fondo',
      icon: 'ic_guarantees',
      loading,
      data: [...funds.filter((fund) => !lacksValue(fund)), ...funds.filter(lacksValue)].map(toRow),
    };
  },
);

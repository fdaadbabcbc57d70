import { useLocalization } from '@/core/texts/useLocalization';
import type { FundRow } from '../model/detailTab';
import { ChartButton } from './ChartButton';
import { ValueCard } from './ValueCard';

interface Props {
  funds: readonly FundRow[];
  loading?: boolean;
}

const awaited = [{ loading: true }, { loading: true }, { loading: true }];

export const FundsBody = ({ funds, loading }: Props) => {
  const { t } = useLocalization();
  if (loading) return <ValueCard rows={awaited} />;

  return (
    <>
      {funds.map(({ title, totalValue, data: values }, index) => {
        const total = { label: t('services.towTruck.totalCounterValue'), value: totalValue };
        return (
          <ValueCard
            key={index}
            noMoneyCurrency
            rows={totalValue ? [...values, total] : values}
            title={title}
          />
        );
      })}
      <ChartButton />
    </>
  );
};

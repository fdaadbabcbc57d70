import { useState } from 'react';
import { View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { getDetailInsuranceMovements } from '@/policies/model/selectors/slice';
import { usePolicySelector } from '@/policies/model/selectors/usePolicySelector';
import { EmptyView } from '@/ui/blocks/EmptyView';
import { EmptyText } from '@/ui/blocks/EmptyText';
import { Images } from '@/ui/images';
import { CardList } from '@/ui/layout/CardList';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { useFilterStyles } from '@/ui/pickers/useFilterStyles';
import { MovementCard } from './MovementCard';
import { ALL, getMovementsList, latestFirst, movementTypes } from './movementSections';

/** Payments into the open policy and redemptions from it, by year. */
export const YourMovements = () => {
  const { t } = useLocalization();
  const styles = useFilterStyles();
  const { data: movements } = usePolicySelector(getDetailInsuranceMovements);
  const [year, setYear] = useState(ALL);
  const [type, setType] = useState<string>(ALL);
  const years = latestFirst(Object.keys(movements?.movements ?? {}));
  const noMovement = t('insurances.no_payment_or_redemption');

  if (!movements || years.length === 0) return <EmptyView icon={Images.ic_risparmio} text={noMovement} />;

  const chosen = movementTypes.find(({ value }) => value === type)!;

  return (
    <CardList
      empty={<EmptyText text={t(chosen.none)} />}
      header={
        <View style={styles.row}>
          <CustomPicker
            data={[
              ...years.map((value) => ({ label: value, value })),
              { label: t('insurances.all_years'), value: ALL },
            ]}
            id="year"
            onChange={(_, value) => setYear(value)}
            style={styles.field}
            title={t('common.year')}
            value={year}
          />
          <CustomPicker
            data={movementTypes.map(({ label, value }) => ({ label: t(label), value }))}
            id="type"
            numberOfLines={2}
            onChange={(_, value) => setType(value)}
            style={styles.field}
            title={t('requests.typology')}
            value={chosen.value}
          />
        </View>
      }
      renderCard={(movement) =>
        movement ? <MovementCard model={movement} /> : <EmptyText text={noMovement} />
      }
      sections={getMovementsList(movements, year, chosen)}
      title={t('insurances.movements')}
    />
  );
};

import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import type { ClaimPageProps } from '../host/claimPageProps';
import { baremeTypes, type Choice } from '../models/choices';
import { OpenAccidentsPages } from '../models/pages';
import { BaremeCheckRow } from './BaremeCheckRow';
import { type DamagedEntity, damagedEntities } from './damagedEntities';
import { DamagedEntityPill } from './DamagedEntityPill';

const [own, other] = damagedEntities;

/** The vehicles can't share a circumstance: choosing it for one clears it for the other. */
export const ChooseBaremeAccidentReasonsPage = ({
  openAccident: { accidentData = {} },
  goToNextPage,
  goToPrevPage,
}: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  const check = ({ label, value }: Choice, entity: DamagedEntity, opposite: DamagedEntity) => ({
    label: `${t(label)} ${t(entity.name)}`,
    color: entity.color,
    isActive: accidentData[entity.field] === value,
    onPress: () => {
      if (accidentData[opposite.field] === value) dispatch(opposite.setCode());
      dispatch(entity.setCode(value));
    },
  });

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => goToNextPage(OpenAccidentsPages.meAndCounterpartLastDataInput),
        nextDisabled: !accidentData[own.field] || !accidentData[other.field],
      }}
      subtitle={t('openAccident.pick_only_useful_checks')}
      title={t('openAccident.accident_dynamics_circumstances')}
    >
      <View style={styles.header}>
        {damagedEntities.map(({ name, color }) => (
          <DamagedEntityPill color={color} key={name} text={t(name)} />
        ))}
      </View>
      <View style={styles.rows}>
        {baremeTypes.map((reason) => (
          <BaremeCheckRow
            checks={[check(reason, own, other), check(reason, other, own)]}
            key={reason.value}
            title={t(reason.label)}
          />
        ))}
      </View>
    </FlowForm>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', columnGap: 8 },
  rows: { rowGap: 8 },
});

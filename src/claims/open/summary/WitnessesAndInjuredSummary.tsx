/*
 * Sums up who saw the accident and who was hurt, as two groups in one block. Each group starts
 * with a yes or no and continues with a card per person. Missing data is replaced by defaults, so
 * a draft without people shows two groups that say no.
 */
import { StyleSheet, View } from 'react-native';
import type { InvolvedPerson } from '@/claims/models/involvedPerson';
import { getWitnessOrInjuredRows } from '@/claims/models/summaryCards';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { SummaryBlock } from '@/ui/flow/SummaryBlock';
import { SummaryCardInfo } from '@/ui/flow/SummaryCardInfo';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import type { ClaimDraft } from '../models/claimDraft';

interface Props {
  people: ClaimDraft['involvedPeople'];
  onIconPress: () => void;
}

/**
 * Stands in for a missing list, so both groups can map over their members without a check.
 */
const none: InvolvedPerson[] = [];

export const WitnessesAndInjuredSummary = ({ people = {}, onIconPress }: Props) => {
  // Witnesses count as present when the list has entries, but injured people have a flag of their
  // own. With the flag set and an empty list, the group says yes and shows no cards.
  const { witnesses = none, injured = none, isInjuredPresent = false } = people;
  const { t } = useLocalization();

  // Without onPress the heading gets neither an icon nor an action. Rows with an empty description
  // are skipped, and the dividing line starts at the second person, so one person has none.
  const group = (title: TextKey, isPresent: boolean, members: InvolvedPerson[], onPress?: () => void) => (
    <View style={styles.group}>
      <SummaryCardInfo
        accessibilityHint={joinHint(t('accessibility.to_modify'), t('openAccident.witnesses_injured'))}
        accessibilityLabel={t('accessibility.edit')}
        description={t(isPresent ? 'common.yes' : 'common.no')}
        icon={onPress && Images.ic_modify}
        onIconPress={onPress}
        title={t(title)}
      />
      {members.map((person, index) => (
        <View key={index} style={[styles.person, index > 0 && styles.divided]}>
          {getWitnessOrInjuredRows(person).map(
            (row) => row.description && <SummaryCardInfo {...row} key={row.title} />,
          )}
        </View>
      ))}
    </View>
  );

  // Just the first group gets the edit button; the caller's handler opens the page about the
  // people involved, which serves both groups.
  return (
    <SummaryBlock title={t('openAccident.witnesses_injured')}>
      {group('openAccident.witnesses_presence', witnesses.length > 0, witnesses, onIconPress)}
      <View style={styles.apart}>{group('openAccident.injured_presence', isInjuredPresent, injured)}</View>
    </SummaryBlock>
  );
};

const styles = StyleSheet.create({
  group: { rowGap: 16 },
  apart: { marginTop: 16 },
  person: { rowGap: 8 },
  divided: { paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.bk2 },
});

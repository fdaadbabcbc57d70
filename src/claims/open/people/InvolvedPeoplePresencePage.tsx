import { type InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import { getWitnessOrInjuredRows } from '@/claims/models/summaryCards';
import { BoxType } from '@/core/kinds/boxType';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { ContactBox } from '@/ui/blocks/ContactBox';
import { FlowForm } from '@/ui/flow/FlowForm';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { useTouchGuardOnChange } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';
import { setOpenAccidentInjuredPeopleAction, setOpenAccidentWitnessPeopleAction } from '../actions';
import { ChoicePicker } from '../ChoicePicker';
import type { ClaimPageProps } from '../host/claimPageProps';
import { involvedPeoplePresenceData } from '../models/choices';
import { OpenAccidentsPages } from '../models/pages';

const openWitness = (involvedPerson?: InvolvedPersonData) =>
  navigateTo(Screens.openAccidentInvolvedPerson, { type: InvolvedPersonRole.witness, involvedPerson });

export const InvolvedPeoplePresencePage = ({ openAccident, goToNextPage, goToPrevPage }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isInjuredPresent = false, witnesses = [] } = openAccident.involvedPeople ?? {};
  const hasWitnesses = witnesses.length > 0;
  useTouchGuardOnChange(witnesses.length);

  const keepWitnesses = (people: InvolvedPersonData[]) =>
    dispatch(setOpenAccidentWitnessPeopleAction(people));

  const onInvolvedPeoplePresenceChange = (id: 'injured' | 'witnesses', answer: 'yes' | 'no') => {
    if (id === 'injured') dispatch(setOpenAccidentInjuredPeopleAction([], answer === 'yes'));
    else if (answer === 'yes') openWitness();
    else keepWitnesses([]);
  };

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => goToNextPage(OpenAccidentsPages.chooseCartoolTypeCounterpart),
      }}
      title={t('openAccident.witnesses_injured')}
    >
      <ChoicePicker
        choices={involvedPeoplePresenceData}
        id="injured"
        onChange={onInvolvedPeoplePresenceChange}
        title={t('openAccident.injured_presence')}
        value={isInjuredPresent ? 'yes' : 'no'}
      />
      <ChoicePicker
        choices={involvedPeoplePresenceData}
        id="witnesses"
        onChange={onInvolvedPeoplePresenceChange}
        title={t('openAccident.witnesses_presence')}
        value={hasWitnesses ? 'yes' : 'no'}
      />
      {witnesses.map((witness, index) => (
        <SummaryCard
          backgroundColor={colors.white}
          deleteEnabled
          editEnabled
          key={index}
          onDeletePress={() => keepWitnesses(witnesses.filter((other) => other !== witness))}
          onEditPress={() => openWitness(witness)}
          rows={getWitnessOrInjuredRows(witness)}
        />
      ))}
      {hasWitnesses && (
        <ContactBox onPress={() => openWitness()} type={BoxType.ADD} value={t('openAccident.add_witness')} />
      )}
    </FlowForm>
  );
};

import { InvolvedPersonRole } from '@/claims/models/involvedPerson';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { DateField } from '../accidentData/DateField';
import { PlaceFields } from '../accidentData/PlaceFields';
import type { ClaimPageProps } from '../host/claimPageProps';
import { isAccidentAndDriversDataSet } from '../models/completeness';
import { OpenAccidentsPages } from '../models/pages';
import { isAbroad } from '../models/place';
import { DriverFields } from '../people/DriverFields';
import { CounterpartPlate } from './CounterpartPlate';

export const MeAndCounterpartAccidentDataInputPage = ({
  openAccident,
  goToNextPage,
  goToPrevPage,
}: ClaimPageProps) => {
  const { t } = useLocalization();
  const happenedAbroad = isAbroad(openAccident.accidentData?.place);
  const goToFreeText = () => goToNextPage(OpenAccidentsPages.carOtherAccidentDataInput);
  const goToReasons = () => goToNextPage(OpenAccidentsPages.chooseBaremeAccidentReasons);

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: happenedAbroad ? goToFreeText : goToReasons,
        nextDisabled: !happenedAbroad && !isAccidentAndDriversDataSet(openAccident),
      }}
      title={t('openAccident.accident_dynamics_info')}
    >
      <PlaceFields
        onAbroad={goToFreeText}
        openAccident={openAccident}
        placeholder="openAccident.enter_place"
      />
      <DateField openAccident={openAccident} />
      <DriverFields openAccident={openAccident} role={InvolvedPersonRole.driver} />
      <CounterpartPlate openAccident={openAccident} />
      <DriverFields openAccident={openAccident} role={InvolvedPersonRole.counterpart} />
    </FlowForm>
  );
};

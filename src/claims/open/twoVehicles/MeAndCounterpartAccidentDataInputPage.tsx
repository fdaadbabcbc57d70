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
  const tellInFreeWords = () => goToNextPage(OpenAccidentsPages.carOtherAccidentDataInput);
  const goOn = () => goToNextPage(OpenAccidentsPages.chooseBaremeAccidentReasons);

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: happenedAbroad ? tellInFreeWords : goOn,
        nextDisabled: !happenedAbroad && !isAccidentAndDriversDataSet(openAccident),
      }}
      title={t('openAccident.accident_dynamics_info')}
    >
      <PlaceFields
        onAbroad={tellInFreeWords}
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

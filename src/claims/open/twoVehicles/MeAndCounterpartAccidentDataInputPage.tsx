import { InvolvedPersonRole } from '@/claims/models/involvedPerson';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { setOpenAccidentCounterpartCodeAction, setOpenAccidentDriverCodeAction } from '../actions';
import { DayField } from '../facts/DayField';
import { PlaceFields } from '../facts/PlaceFields';
import type { ClaimPageProps } from '../host/claimPageProps';
import { counterpartTypes, driverTypes } from '../models/choices';
import { isAccidentAndDriversDataSet } from '../models/completeness';
import { OpenAccidentsPages } from '../models/pages';
import { isAbroad } from '../models/place';
import { CounterpartPlate } from './CounterpartPlate';
import { DriverFields } from './DriverFields';

/** Where and when two vehicles met, and who drove them. */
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
      <DayField openAccident={openAccident} />
      <DriverFields
        choices={driverTypes}
        driver={openAccident.driverData}
        role={InvolvedPersonRole.driver}
        setCode={setOpenAccidentDriverCodeAction}
        title={t('openAccident.insured_driver')}
      />
      <CounterpartPlate openAccident={openAccident} />
      <DriverFields
        choices={counterpartTypes}
        driver={openAccident.counterpartData}
        role={InvolvedPersonRole.counterpart}
        setCode={setOpenAccidentCounterpartCodeAction}
        title={t('openAccident.counterpart_driver')}
      />
    </FlowForm>
  );
};

/*
 * Asks what kind of car accident happened and ties each of the three answers to the page that
 * follows it. OptionPage shows the choices, marks the one stored in the draft and receives the
 * navigation props unchanged. The answer is reported through chooseAccidentType, which the host
 * passes in, instead of being dispatched here.
 */
import { AccidentType } from '@/core/kinds/accidentType';
import { useLocalization } from '@/core/texts/useLocalization';
import type { ClaimPageProps } from '../host/claimPageProps';
import { OpenAccidentsPages } from '../models/pages';
import { OptionPage } from '../OptionPage';

/**
 * Everything except the draft and the callback is forwarded, so a navigation prop added to
 * ClaimPageProps reaches OptionPage without a change here.
 */
export const CarAccidentStartPage = ({
  openAccident,
  chooseAccidentType,
  ...pageNavigation
}: ClaimPageProps) => {
  const { t } = useLocalization();

  return (
    <OptionPage
      {...pageNavigation}
      chosen={openAccident.accidentType}
      onChoose={chooseAccidentType}
      options={[
        {
          id: AccidentType.me,
          title: t(AccidentType.me),
          description: t('openAccident.car_accident_just_me_description'),
          next: OpenAccidentsPages.chooseCoverageType,
        },
        {
          id: AccidentType.meAndCounterpart,
          title: t(AccidentType.meAndCounterpart),
          description: t('openAccident.car_accident_with_counterpart_description'),
          next: OpenAccidentsPages.meAndCounterpartAccidentDataInput,
        },
        {
          id: AccidentType.carOther,
          title: t(AccidentType.carOther),
          next: OpenAccidentsPages.carOtherAccidentDataInput,
        },
      ]}
      subtitle={t('openAccident.select_event')}
      title={t('openAccident.accident_type')}
    />
  );
};

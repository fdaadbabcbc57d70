import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { setOpenAccidentPlateAction } from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { OpenAccidentsPages } from '../models/pages';
import { OptionPage } from '../OptionPage';

/** Which of the cars that the policy insures was in the accident. */
export const SelectPlatePage = ({ openAccident, ...turns }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  // A car that is insured twice over is listed twice.
  const plates = [...new Set(openAccident.policy?.plates)];

  return (
    <OptionPage
      {...turns}
      chosen={openAccident.plate}
      onChoose={(plate) => dispatch(setOpenAccidentPlateAction(plate))}
      options={plates.map((plate) => ({
        id: plate,
        title: plate,
        next: OpenAccidentsPages.carAccidentStart,
      }))}
      title={t('openAccident.choose_plate')}
    />
  );
};

/*
 * Lets the customer pick the car by its plate, stores the plate in the draft and continues to the
 * type of accident.
 */
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { setOpenAccidentPlateAction } from '../actions';
import type { ClaimPageProps } from '../host/claimPageProps';
import { OpenAccidentsPages } from '../models/pages';
import { OptionPage } from '../OptionPage';

/**
 * Plates serve as option ids, so they must be unique: AA, BB, AA becomes AA, BB in that order.
 * Without a policy the set is empty and no option is shown.
 */
export const SelectPlatePage = ({ openAccident, ...pageNavigation }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  // A car with two insurances is listed twice.
  const plates = [...new Set(openAccident.policy?.plates)];

  return (
    <OptionPage
      {...pageNavigation}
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

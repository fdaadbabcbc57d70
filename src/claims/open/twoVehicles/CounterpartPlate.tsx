import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { setOpenAccidentCounterpartVehiclePlateAction } from '../actions';
import type { ClaimDraft } from '../models/claimDraft';

export const CounterpartPlate = ({ openAccident }: { openAccident: ClaimDraft }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  return (
    <CustomInput
      autoCapitalize="characters"
      maxLength={7}
      nativeOnChangeText={(plate) => dispatch(setOpenAccidentCounterpartVehiclePlateAction(plate))}
      title={t('openAccident.counterpart_plate')}
      type={InputType.VEHICLE_PLATE}
      value={openAccident.counterpartData?.vehiclePlate}
    />
  );
};

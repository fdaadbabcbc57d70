import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { getVerifyPlateInsuranceLoadingAction } from './actions';
import { LicensePlateInput } from './LicensePlateInput';

export const LicensePlateVerification = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const [plate, setPlate] = useState({ text: '', isValid: false });

  const check = () => {
    Keyboard.dismiss();
    dispatch(getVerifyPlateInsuranceLoadingAction(plate.text));
  };

  return (
    <FormPage
      description={t('services.plateVerification.insert_italian_plate_description')}
      footer={<CustomButton disabled={!plate.isValid} onPress={check} title="Verifica" />}
      title="Verifica targa"
    >
      <LicensePlateInput nativeOnChangeText={(text, isValid) => setPlate({ text, isValid })} />
    </FormPage>
  );
};

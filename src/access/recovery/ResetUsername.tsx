import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidFiscalCodeOrVar } from '@/core/validators/fiscalCode';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { PersonCodeField } from '../fields/PersonCodeField';
import { PolicyNumberField } from '../fields/PolicyNumberField';
import { LeadText } from '../page/PageText';
import {
  checkRegistrationStatusByInsuranceLoadingAction,
  resetRegistrationParams,
} from '../registration/actions';
import { useRegistrationInput } from '../registration/useRegistrationInput';

/** First step of changing the login e-mail: the customer proves their identity. */
export const ResetUsername = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { input, onChangeText } = useRegistrationInput();
  const { fiscalCodeOrPIvaToCheck = '', insuranceNumber = '' } = input;

  useOnScreenRemoved(() => dispatch(resetRegistrationParams()));

  return (
    <FormPage title={t('auth.resetUsername.change_username')}>
      <LeadText>{t('auth.resetUsername.change_username_description_1')}</LeadText>
      <PersonCodeField
        id="fiscalCodeOrPIvaToCheck"
        onChangeText={onChangeText}
        type={InputType.FISCAL_CODE_OR_VAR}
        value={fiscalCodeOrPIvaToCheck}
      />
      <PolicyNumberField id="insuranceNumber" onChangeText={onChangeText} value={insuranceNumber} />
      <CustomButton
        disabled={insuranceNumber === '' || !isValidFiscalCodeOrVar(fiscalCodeOrPIvaToCheck)}
        onPress={() => dispatch(checkRegistrationStatusByInsuranceLoadingAction('alreadyRegistered', input))}
        title={t('auth.shared.keep_going')}
      />
    </FormPage>
  );
};

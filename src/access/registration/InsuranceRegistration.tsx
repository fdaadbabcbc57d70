import { useResetDemo } from '@/core/demo/useResetDemo';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isDemoLogin } from '@/core/validators/agents';
import { isValidFiscalCodeOrVar } from '@/core/validators/fiscalCode';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { PersonCodeField } from '../fields/PersonCodeField';
import { PolicyNumberField } from '../fields/PolicyNumberField';
import {
  checkRegistrationStatusByInsuranceLoadingAction,
  setMockRegistryFlowLoading,
  setRegistrationParams,
} from './actions';
import { useRegistrationInput } from './useRegistrationInput';

export const InsuranceRegistration = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { input, onChangeText } = useRegistrationInput();
  const { insuranceNumber = '', fiscalCodeOrPIvaToCheck: code = '' } = input;
  const isDemo = isDemoLogin(insuranceNumber, code);
  useResetDemo();

  // The scanned code belongs to the number it has filled in here, not to one entered later.
  useOnScreenRemoved(() => dispatch(setRegistrationParams({ matrix: undefined })));

  const confirm = () =>
    dispatch(
      isDemo
        ? setMockRegistryFlowLoading({ agentId: code })
        : checkRegistrationStatusByInsuranceLoadingAction('toRegister', input),
    );

  return (
    <FormPage
      description={t('auth.registration.confirm_data_description')}
      footer={
        <CustomButton
          disabled={!isDemo && !(insuranceNumber !== '' && isValidFiscalCodeOrVar(code))}
          onPress={confirm}
          title={t('auth.shared.keep_going')}
        />
      }
      title={t('auth.shared.confirm_data_title')}
    >
      <PolicyNumberField id="insuranceNumber" onChangeText={onChangeText} value={insuranceNumber} />
      <PersonCodeField id="fiscalCodeOrPIvaToCheck" onChangeText={onChangeText} value={code} />
    </FormPage>
  );
};

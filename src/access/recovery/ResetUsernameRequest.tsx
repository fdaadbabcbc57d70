import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidEmail } from '@/core/validators/contacts';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { EmailField } from '../fields/EmailField';
import { LeadText } from '../page/PageText';
import { postResetUsernameLoadingAction } from '../registration/actions';
import { useRegistrationInput } from '../registration/useRegistrationInput';
import { getFiscalCode, getPIva } from '../selectors';

/** Last step of a new login e-mail, where signed-in customers begin. */
export const ResetUsernameRequest = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { input, onChangeText } = useRegistrationInput();
  const fiscalCode = useAppSelector(getFiscalCode);
  const pIva = useAppSelector(getPIva);
  const { email = '', fiscalCodeOrPIvaToCheck = '' } = input;

  const confirm = () => {
    const CodiceFiscale = fiscalCode || pIva || fiscalCodeOrPIvaToCheck;
    dispatch(postResetUsernameLoadingAction({ CodiceFiscale, NuovaEmail: email }));
  };

  return (
    <FormPage title={t('profile.accessData.change_username')}>
      <LeadText>{t('profile.accessData.change_username_description_2')}</LeadText>
      <EmailField id="email" onChangeText={onChangeText} type={InputType.EMAIL} value={email} />
      <CustomButton disabled={!isValidEmail(email)} onPress={confirm} title={t('profile.shared.confirm')} />
    </FormPage>
  );
};

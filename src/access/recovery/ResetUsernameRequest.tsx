import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidEmail } from '@/core/validators/contacts';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { EmailField } from '../fields/EmailField';
import { LeadText } from '../page/PageText';
import { postResetUsernameLoadingAction } from '../registration/actions';
import { useRegistrationInput } from '../registration/useRegistrationInput';

/** Last step of changing the login e-mail. Signed-in customers start here. */
export const ResetUsernameRequest = ({ route: { params } }: RouteProps<'ResetUsernameRequest'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { input, onChangeText } = useRegistrationInput();
  const { newEmail = '' } = input;

  const confirm = () => dispatch(postResetUsernameLoadingAction(newEmail, params?.personCode));

  return (
    <FormPage title={t('profile.accessData.change_username')}>
      <LeadText>{t('profile.accessData.change_username_description_2')}</LeadText>
      <EmailField id="newEmail" onChangeText={onChangeText} type={InputType.EMAIL} value={newEmail} />
      <CustomButton
        disabled={!isValidEmail(newEmail)}
        onPress={confirm}
        title={t('profile.shared.confirm')}
      />
    </FormPage>
  );
};

import { useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidLoginField } from '@/core/validators/agents';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { usePrivacyDraft } from '@/requests/privacy/usePrivacyDraft';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { UserModel } from '../../models/user';
import { postRegistrationLoadingAction, resetRegistrationParams } from '../actions';
import { ClientTypeCode, type NewAccount } from '../state';
import { ContractConsent } from './ContractConsent';
import { styles } from './Credentials.styles';
import { criteria } from './criteria';
import { PasswordCriteria } from './PasswordCriteria';
import { PrivacyConsents } from './PrivacyConsents';

/** Last step of a sign-up. Everything entered for it is discarded when the screen closes. */
export const Credentials = ({ route }: RouteProps<'Credentials'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { client } = route.params;
  const isLegalPerson = client.clientTypeCode === ClientTypeCode.giuridicPerson;
  const [account, setAccount] = useState<NewAccount>({
    email: client.email ?? '',
    phone: '',
    password: '',
    cce: true,
  });
  const { name, lastName, email, phone, password, cce } = account;

  const change = (fields: Partial<NewAccount>) => setAccount((chosen) => ({ ...chosen, ...fields }));
  const onChangeText = (id: keyof NewAccount, text: string) => change({ [id]: text });

  usePrivacyDraft(UserModel.DefaultPrivacyFlags);
  useOnScreenRemoved(() => dispatch(resetRegistrationParams()));

  // Only companies enter a name: for persons the backend knows it.
  const isComplete =
    criteria.every(({ isMet }) => isMet(password)) &&
    isValidPhoneNumber(phone) &&
    isValidLoginField(email) &&
    !(isLegalPerson && (name === '' || lastName === ''));

  const confirm = () => {
    dispatch(postRegistrationLoadingAction(client, account));
    Analytics.user.registrationEvent(Boolean(client.isScanned));
  };

  const fieldOf = (id: Exclude<keyof NewAccount, 'cce'>, title: TextKey, word = title) => ({
    id,
    onChangeText,
    placeholder: `${t('common.insert')} ${t(word)}`,
    title: t(title),
    value: account[id],
  });

  return (
    <FormPage description={t('auth.credentials_description')} title={t('auth.your_credentials')}>
      {isLegalPerson && (
        <>
          <CustomInput
            {...fieldOf('name', 'openAccident.lawyer_name', 'openAccident.people_name')}
            autoCapitalize="words"
            type={InputType.TEXT_NOT_EMPTY}
          />
          <CustomInput
            {...fieldOf('lastName', 'openAccident.lawyer_last_name', 'openAccident.people_surname')}
            autoCapitalize="words"
            type={InputType.TEXT_NOT_EMPTY}
          />
        </>
      )}
      {client.insuranceNumber !== undefined && (
        <>
          <CustomInput
            {...fieldOf('email', 'openAccident.people_email')}
            errorMessage={t('auth.errors.err_wrong_email')}
            type={InputType.EMAIL_LOGIN}
          />
          <Text style={styles.warning}>{t('auth.emailOverrideWarning')}</Text>
        </>
      )}
      <CustomInput
        {...fieldOf('phone', 'openAccident.people_telephone_number')}
        errorMessage={t('profile.err_wrong_number')}
        type={InputType.MOBILE}
      />
      <CustomInput
        {...fieldOf('password', 'profile.create_password', 'profile.password')}
        type={InputType.PASSWORD}
      />
      <PasswordCriteria criteria={criteria} password={password} />
      <PrivacyConsents />
      <ContractConsent isGiven={cce} onChange={(isGiven) => change({ cce: isGiven })} />
      <CustomButton disabled={!isComplete} onPress={confirm} title={t('profile.create_account')} />
    </FormPage>
  );
};

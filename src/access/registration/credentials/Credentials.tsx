import { useEffect } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidLoginField } from '@/core/validators/agents';
import { isValidPhoneNumber } from '@/core/validators/contacts';
import { addPrivacyFlags, removePrivacyFlags } from '@/requests/actions';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { UserModel } from '../../models/user';
import { postRegistrationLoadingAction, resetRegistrationParams } from '../actions';
import { getRegistrationType, getUserInfoForRegistration } from '../selectors';
import { ClientTypeCode } from '../state';
import { useRegistrationInput } from '../useRegistrationInput';
import { ContractConsent } from './ContractConsent';
import { styles } from './Credentials.styles';
import { criteria } from './criteria';
import { PasswordCriteria } from './PasswordCriteria';
import { PrivacyConsents } from './PrivacyConsents';

/** The last step of a sign-up; what was typed and chosen for it goes when the screen closes. */
export const Credentials = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { input, onChangeText } = useRegistrationInput();
  const type = useAppSelector(getRegistrationType);
  const isLegalPerson =
    useAppSelector(getUserInfoForRegistration)?.clientTypeCode === ClientTypeCode.giuridicPerson;
  const { name, lastName, email = '', phone = '', password = '' } = input;

  useEffect(() => {
    dispatch(addPrivacyFlags(UserModel.DefaultPrivacyFlags));
    return () => {
      dispatch(resetRegistrationParams());
      dispatch(removePrivacyFlags());
    };
  }, [dispatch]);

  // A name that nobody has typed is the one that the backend knows.
  const isComplete =
    criteria.every(({ isMet }) => isMet(password)) &&
    isValidPhoneNumber(phone) &&
    isValidLoginField(email) &&
    !(isLegalPerson && (name === '' || lastName === ''));

  const confirm = () => {
    dispatch(postRegistrationLoadingAction());
    Analytics.user.registrationEvent(Boolean(input.matrix));
  };

  const placeholder = (key: TextKey) => `${t('common.insert')} ${t(key)}`;

  return (
    <FormPage description={t('auth.credentials_description')} title={t('auth.your_credentials')}>
      {isLegalPerson && (
        <>
          <CustomInput
            id="name"
            onChangeText={onChangeText}
            placeholder={placeholder('openAccident.people_name')}
            title={t('openAccident.lawyer_name')}
            type={InputType.TEXT_NOT_EMPTY}
            value={name}
          />
          <CustomInput
            id="lastName"
            onChangeText={onChangeText}
            placeholder={placeholder('openAccident.people_surname')}
            title={t('openAccident.lawyer_last_name')}
            type={InputType.TEXT_NOT_EMPTY}
            value={lastName}
          />
        </>
      )}
      {type === 'withInsurance' && (
        <>
          <CustomInput
            errorMessage={t('auth.errors.err_wrong_email')}
            id="email"
            onChangeText={onChangeText}
            placeholder={placeholder('openAccident.people_email')}
            title={t('openAccident.people_email')}
            type={InputType.EMAIL_LOGIN}
            value={email}
          />
          <Text style={styles.warning}>{t('auth.emailOverrideWarning')}</Text>
        </>
      )}
      <CustomInput
        errorMessage={t('profile.err_wrong_number')}
        id="phone"
        onChangeText={onChangeText}
        placeholder={placeholder('openAccident.people_telephone_number')}
        title={t('openAccident.people_telephone_number')}
        type={InputType.MOBILE}
        value={phone}
      />
      <CustomInput
        id="password"
        onChangeText={onChangeText}
        placeholder={placeholder('profile.password')}
        title={t('profile.create_password')}
        type={InputType.PASSWORD}
        value={password}
      />
      <PasswordCriteria password={password} />
      <PrivacyConsents />
      <ContractConsent />
      <CustomButton disabled={!isComplete} onPress={confirm} title={t('profile.create_account')} />
    </FormPage>
  );
};

import { useState } from 'react';
import { cancelLoginTest, postLoginLoading } from '@/access/actions/login';
import { BiometricsFacade } from '@/access/biometrics/biometricsFacade';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { closeScreens, isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidEmail } from '@/core/validators/contacts';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';

const close = () => closeScreens(Screens.loginField);

const storeCredentials = async (username: string, password: string) => {
  const isKept = await BiometricsFacade.build()
    .setCredentials(username, password)
    .then(
      () => true,
      () => false,
    );
  if (!isOpen(Screens.loginField)) return;
  if (isKept) navigateTo(Screens.success, { title: 'Servizio abilitato', action: close });
  else navigateTo(Screens.error);
};

/** Switches the automatic login on, after checking the credentials. */
export const LoginField = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { mfaIsEnabled: mfa } = useRemoteConfig();
  const [credentials, setCredentials] = useState({ username: '', password: '' });
  const { username, password } = credentials;
  useOnScreenRemoved(() => dispatch(cancelLoginTest()));

  const change = (id: keyof typeof credentials, text: string) =>
    setCredentials((typed) => ({ ...typed, [id]: text }));

  const save = () =>
    dispatch(
      postLoginLoading(
        { username, password, mfa, test: true },
        () => void storeCredentials(username, password),
      ),
    );

  return (
    <FormPage
      footer={
        <CustomButton
          disabled={password === '' || !isValidEmail(username)}
          onPress={save}
          title={t('profile.shared.save')}
        />
      }
      title={t('auth.insert_credential')}
    >
      <CustomInput
        autoComplete="username"
        errorMessage={t('profile.err_wrong_email')}
        id="username"
        onChangeText={change}
        placeholder={`${t('common.insert')} ${t('profile.email_profile')}`}
        secure
        title={t('profile.email_profile')}
        type={InputType.EMAIL}
        value={username}
      />
      <CustomInput
        autoComplete="current-password"
        id="password"
        onChangeText={change}
        placeholder={`${t('common.insert')} ${t('profile.password')}`}
        secure
        title={t('profile.password')}
        type={InputType.PASSWORD}
        value={password}
      />
    </FormPage>
  );
};

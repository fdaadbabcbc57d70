import { Image, View } from 'react-native';
import { isLusentaBuild } from '@/core/configuration/native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Images } from '@/ui/images';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { Touchable } from '@/ui/press/Touchable';
import { Text } from '@/ui/text/Text';
import { EmailField } from '../fields/EmailField';
import { TextLink } from '../page/TextLink';
import { styles } from './LoginScreen.styles';
import { useCancelPendingLogin } from './useCancelPendingLogin';
import { useAccessibilityLogin } from './useAccessibilityLogin';
import { useLoginUrlRetry } from './useLoginUrlRetry';
import { useLoginFacade } from './useLoginFacade';

/** Opens at startup and after each logout. */
export const LoginScreen = () => {
  const { t } = useLocalization();
  const hints = useAccessibilityLogin();
  const login = useLoginFacade();
  useCancelPendingLogin();
  useLoginUrlRetry();
  const isDisabled = login.error;

  const logo = (
    <View style={styles.logoBox}>
      <Image
        accessibilityLabel={t('accessibility.logo')}
        accessibilityRole="image"
        accessible
        source={isLusentaBuild() ? Images.logo_lsn_color : Images.logo_cv_color}
        style={[styles.logo, isLusentaBuild() && styles.biggerLogo]}
      />
    </View>
  );

  const signUp = (
    <View style={styles.signUp}>
      <Text style={styles.question}>{t('auth.login.do_not_have_an_account')}</Text>
      <SecondaryButton
        accessibilityHint={hints.accessibilityHint_regButton}
        disabled={isDisabled}
        onPress={() => navigateTo(Screens.emailRegistration)}
        title={t('auth.login.signup_button')}
      />
    </View>
  );

  return (
    <>
      <View aria-hidden={login.isLoading} collapsable={false} style={styles.page}>
        <FormPage footer={signUp} isCentred title={t('auth.login.welcome')} top={logo}>
          <EmailField
            autoComplete="username"
            disabled={isDisabled}
            id="email"
            onChangeText={login.onChangeText}
            onSubmit={login.onPressConfirm}
            secure
            value={login.email}
          />
          <CustomInput
            autoComplete="current-password"
            disabled={isDisabled}
            errorMessage={t('auth.errors.err_wrong_password')}
            id="password"
            onChangeText={login.onChangeText}
            onSubmit={login.onPressConfirm}
            placeholder={t('auth.login.input_password_placeholder')}
            secure
            title={t('auth.login.input_password_title')}
            type={InputType.PASSWORD}
            value={login.password}
          />
          <View style={styles.row}>
            <CustomButton
              accessibilityHint={hints.accessibilityHint_login}
              disabled={login.isSignInDisabled}
              onPress={login.onPressConfirm}
              title={t('auth.login.login_button')}
              touchAreaStyle={styles.signIn}
            />
            {login.biometryType && (
              <Touchable
                accessibilityLabel={t('auth.login.biometric_login')}
                disabled={isDisabled}
                onPress={login.onBiometricsPress}
                style={styles.biometry}
              >
                <Image source={login.biometryImage} style={styles.biometryPicture} />
              </Touchable>
            )}
          </View>
          <View>
            <TextLink
              accessibilityHint={hints.accessibilityHint_resetUsername}
              disabled={isDisabled}
              onPress={() => navigateTo(Screens.resetUsernameCheck)}
              title={t('auth.login.forgot_email')}
            />
            <TextLink
              accessibilityHint={hints.accessibilityHint_forgotPassword}
              disabled={isDisabled}
              onPress={() => navigateTo(Screens.passwordRecovery)}
              title={t('auth.login.forgot_password')}
            />
          </View>
        </FormPage>
      </View>
      {login.isLoading && <LoadingOverlay />}
    </>
  );
};

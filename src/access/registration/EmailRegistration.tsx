import { Image, StyleSheet, View } from 'react-native';
import { useResetDemo } from '@/core/demo/useResetDemo';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isDemoLogin } from '@/core/validators/agents';
import { isValidEmail } from '@/core/validators/contacts';
import { isValidFiscalCodeOrVar } from '@/core/validators/fiscalCode';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts, linkText } from '@/ui/theme';
import { EmailField } from '../fields/EmailField';
import { PersonCodeField } from '../fields/PersonCodeField';
import { readPersonCode } from '../fields/readPersonCode';
import { getClientByEmailLoading, getMockClientByEmailLoading } from './actions';
import { useRegistrationInput } from './useRegistrationInput';

const openPolicyChoice = () => navigateTo(Screens.chooseInsuranceRegistrationType);

/** First step of a sign-up, by the e-mail that the agency knows. */
export const EmailRegistration = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { input, onChangeText } = useRegistrationInput();
  const { email = '', fiscalCodeOrPIvaToCheck: code = '' } = input;
  const isDemo = isDemoLogin(email, code);
  useResetDemo();

  const confirm = () =>
    dispatch(
      isDemo
        ? getMockClientByEmailLoading({ agentId: email })
        : getClientByEmailLoading({ email, ...readPersonCode(code) }),
    );

  return (
    <FormPage
      description={t('auth.registration.confirm_data_email_fiscal')}
      title={t('auth.shared.confirm_data_title')}
    >
      <EmailField id="email" onChangeText={onChangeText} value={email} />
      <PersonCodeField id="fiscalCodeOrPIvaToCheck" onChangeText={onChangeText} value={code} />
      <CustomButton
        disabled={!isDemo && !(isValidEmail(email) && isValidFiscalCodeOrVar(code))}
        onPress={confirm}
        title={t('auth.shared.keep_going')}
      />
      <View style={styles.note}>
        <Image source={Images.ic_note} style={styles.picture} />
        <Text style={styles.text}>
          {'oppure, '}
          <Text onPress={openPolicyChoice} style={linkText}>
            {t('auth.registration.registration_with_insurance_number')}
          </Text>
        </Text>
      </View>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  picture: { width: 24, height: 24, resizeMode: 'contain', tintColor: colors.blue_web },
  text: { flex: 1, color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h6Size, lineHeight: 24 },
});

import { View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { ConsentChoice } from '@/profile/privacy/ConsentChoice';
import { Text } from '@/ui/text/Text';
import { useRegistrationInput } from '../useRegistrationInput';
import { styles } from './Credentials.styles';

/** Consent to contracts in electronic form. */
export const ContractConsent = () => {
  const { t } = useLocalization();
  const { input, setInput } = useRegistrationInput();

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('auth.credentials_consent_cce')}
      </Text>
      <Text style={styles.text}>{t('profile.privacy_check_eight_section_description')}</Text>
      <ConsentChoice isGiven={input.cce ?? false} onChange={(cce) => setInput({ cce })} />
    </View>
  );
};

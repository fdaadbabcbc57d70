import { View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CheckRow } from '@/ui/blocks/CheckRow';
import { Text } from '@/ui/text/Text';
import { useRegistrationInput } from '../useRegistrationInput';
import { styles } from './Credentials.styles';

/** Consent to contracts in electronic form. */
export const ContractConsent = () => {
  const { t } = useLocalization();
  const { input, setInput } = useRegistrationInput();

  const choice = (cce: boolean, description: string) => (
    <View style={styles.choice}>
      <CheckRow
        description={description}
        id={description}
        isChecked={Boolean(input.cce) === cce}
        onPress={() => setInput({ cce })}
      />
    </View>
  );

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('auth.credentials_consent_cce')}
      </Text>
      <Text style={styles.text}>{t('profile.privacy_check_eight_section_description')}</Text>
      <View style={styles.choices}>
        {choice(true, t('profile.privacy_check_processing_enabled'))}
        {choice(false, t('profile.privacy_check_processing_denied'))}
      </View>
    </View>
  );
};

import { View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { ConsentChoice } from '@/profile/privacy/ConsentChoice';
import { Text } from '@/ui/text/Text';
import { styles } from './Credentials.styles';

interface Props {
  isGiven: boolean;
  onChange: (isGiven: boolean) => void;
}

/** Consent to contracts in electronic form. */
export const ContractConsent = (props: Props) => {
  const { t } = useLocalization();

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('auth.credentials_consent_cce')}
      </Text>
      <Text style={styles.text}>{t('profile.privacy_check_eight_section_description')}</Text>
      <ConsentChoice {...props} />
    </View>
  );
};

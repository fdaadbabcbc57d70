import { View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { PrivacyChoice } from '@/profile/privacy/PrivacyChoice';
import { Text } from '@/ui/text/Text';
import { styles } from './Credentials.styles';

export const PrivacyConsents = () => {
  const { t } = useLocalization();

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('auth.credentials_consent_to_data_processing')}
      </Text>
      <PrivacyChoice invitation={t('auth.credentials_single_privacy_edit_text_one')} />
    </View>
  );
};

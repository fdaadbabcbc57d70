import { View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { addPrivacyFlags } from '@/requests/actions';
import { getRequestPrivacyFlags } from '@/requests/selectors';
import { CheckRow } from '@/ui/blocks/CheckRow';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { UserModel } from '../../models/user';
import { styles } from './Credentials.styles';

const openSingleConsents = () => navigateTo(Screens.profileEditSinglePrivacy);

/** All consents at once, or one by one on a screen of their own. */
export const PrivacyConsents = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const flags = useAppSelector(getRequestPrivacyFlags);
  const areAllGiven = !Object.values(flags ?? {}).includes('0');

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('auth.credentials_consent_to_data_processing')}
      </Text>
      <CheckRow
        description={t('profile.accept_all_privacy')}
        id={1}
        isChecked={areAllGiven}
        onPress={() => dispatch(addPrivacyFlags(UserModel.DefaultPrivacyFlags))}
      />
      <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
        {t('profile.either')}
      </Text>
      <CheckRow
        description={
          <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
            {t('auth.credentials_single_privacy_edit_text_one')}
            <Text style={styles.link}>{` ${t('auth.credentials_single_privacy_edit_text_last')}`}</Text>
          </Text>
        }
        id={2}
        isChecked={!areAllGiven}
        onPress={openSingleConsents}
      />
    </View>
  );
};

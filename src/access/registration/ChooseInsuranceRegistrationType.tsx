import { Image, StyleSheet, View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Sign-up by policy: the customer scans the document or enters its number. */
export const ChooseInsuranceRegistrationType = () => {
  const { t } = useLocalization();

  const byHand = (
    <View style={styles.byHand}>
      <Text style={styles.question}>{t('auth.registration.no_qr_code')}</Text>
      <CustomButton
        onPress={() => navigateTo(Screens.insuranceRegistration)}
        title={t('auth.registration.insert_manually')}
      />
    </View>
  );

  return (
    <FormPage
      description={t('auth.registration.search_qr')}
      footer={byHand}
      title={t('auth.registration.register_insurance')}
    >
      <Image source={Images.qrcode} style={styles.picture} />
      <CustomButton
        onPress={() => navigateTo(Screens.qrcodeReader)}
        title={t('auth.registration.scan_insurance')}
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 180, height: 180, resizeMode: 'contain' },
  byHand: { rowGap: 8 },
  question: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h6Size, textAlign: 'center' },
});

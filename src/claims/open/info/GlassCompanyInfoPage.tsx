import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

export const GlassCompanyInfoPage = ({ onBackPress }: { onBackPress: () => void }) => {
  const { t } = useLocalization();

  return (
    <InfoPage
      icon={Images.ic_garanzia_cristalli_big}
      onUnderstood={onBackPress}
      title={t('openAccident.oa_choose_cristal_company_page_info_title')}
    >
      <Text style={styles.text}>{t('openAccident.oa_choose_cristal_company_page_info_first_paragraph')}</Text>
      <Text style={styles.text}>{t('openAccident.oa_choose_cristal_company_page_info_last_paragraph')}</Text>
    </InfoPage>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size, lineHeight: 22 },
});

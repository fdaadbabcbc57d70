import { StyleSheet } from 'react-native';
import { getInitialConfiguration } from '@/core/configuration/native';
import { openUrl } from '@/core/links/openUrl';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';

interface Props {
  title: string;
  subtitle?: string;
  description?: string;
  /** Key of the empty tab. The card opens the company's web page for it. */
  type?: string;
}

/** Names of the pages on the company's website, if they differ from the tab's key. */
const pages: Partial<Record<string, string>> = {
  auto: 'veicoli-e-viaggi',
  home: 'casa',
  saves: 'risparmio',
  complementary: 'per-la-previdenza',
  family: 'famiglia',
};

/** Shown instead of the policies in an empty category. */
export const NoInsuranceCard = ({ title, subtitle, description, type }: Props) => {
  const { t } = useLocalization();

  return (
    <Card>
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.title}>
        {title}
      </Text>
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {description && <Text style={greyText}>{description}</Text>}
      {type && (
        <CustomButton
          onPress={() => openUrl(getInitialConfiguration().web_site + (pages[type] ?? type))}
          title={t('insurances.missingInsurances.discover')}
        />
      )}
    </Card>
  );
};

const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  subtitle: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h6Size },
});

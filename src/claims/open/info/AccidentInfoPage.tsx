import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { NumberedList } from '@/ui/blocks/NumberedList';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { colors, fonts } from '@/ui/theme';

const points = [
  'openAccident.info_points_place',
  'openAccident.info_points_plate',
  'openAccident.info_points_name',
  'openAccident.info_points_insurance_companies',
  'openAccident.info_points_dynamics',
  'openAccident.info_points_damage',
  'openAccident.info_points_injured',
  'openAccident.info_points_witness',
  'openAccident.info_points_driver_name',
  'openAccident.info_points_driver_license',
  'openAccident.info_points_authorities',
] as const;

const Paragraph = ({ text }: { text: string }) => (
  <HighlightedText
    highlightedStyle={styles.highlighted}
    maxFontSizeMultiplier={maxTitleFontScale}
    style={styles.text}
    text={text}
  />
);

export const AccidentInfoPage = ({ onBackPress }: { onBackPress: () => void }) => {
  const { t } = useLocalization();
  const form = `**${t('openAccident.blue_model')}**`;
  const fillForm = `${t('openAccident.fill_after_accident')} ${form}${t('openAccident.in_every_part')}`;

  return (
    <InfoPage
      footer={false}
      icon={Images.ic_archivio_sinistri_big}
      onUnderstood={onBackPress}
      text={t('openAccident.oa_insurances_info_subtitle')}
      title={t('openAccident.oa_insurances_info_title')}
    >
      <NumberedList
        values={[
          <Paragraph key="calm" text={t('openAccident.after_accident')} />,
          <Paragraph key="help" text={t('openAccident.call_118')} />,
          <Paragraph
            key="form"
            text={`${fillForm} **${t('openAccident.CAI')}**, ${t('openAccident.CAI_copy')}.`}
          />,
          <View key="points" style={styles.points}>
            <Paragraph text={`${t('openAccident.in')} ${form} ${t('openAccident.specify')}:`} />
            {points.map((point) => (
              <View key={point} style={styles.point}>
                <View style={styles.square} />
                <View style={styles.pointText}>
                  <Paragraph text={t(point).trim()} />
                </View>
              </View>
            ))}
          </View>,
        ]}
      />
    </InfoPage>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontSize: fonts.h6Size },
  highlighted: { color: colors.blue_web },
  points: { rowGap: 4 },
  point: { flexDirection: 'row', columnGap: 8 },
  square: { width: 6, height: 6, marginTop: 9, backgroundColor: colors.blue_web },
  pointText: { flex: 1 },
});

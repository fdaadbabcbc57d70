import { Image, StyleSheet } from 'react-native';
import { isEmployee } from '@/core/configuration/employees';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { pressDetailButton } from '@/policies/model/detailButtons/pressDetailButton';
import { getInsuranceDetailAgency, getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { BlackBoxType } from '@/policies/model/vocabulary/blackBoxType';
import { CardType } from '@/policies/model/vocabulary/cardType';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Touchable } from '@/ui/press/Touchable';
import { colors } from '@/ui/theme';

const boxes = {
  [BlackBoxType.octo]: { picture: Images.octo, label: 'accessibility.octo_black_box' },
  [BlackBoxType.viasat]: { picture: Images.viasat, label: 'accessibility.viasat_black_box' },
} as const;

/** Opens the store page of the app for the car's black box. */
export const BlackBoxCard = () => {
  const { t } = useLocalization();
  const insurance = useAppSelector(getInsuranceDetailData);
  const { loading, data: agency } = useAppSelector(getInsuranceDetailAgency);

  if (insurance?.blackBox === undefined) return null;
  if (loading) return <Shimmer style={styles.card} />;
  if (!agency) return null;

  const { picture, label } = boxes[insurance.blackBox];
  const isEmployeeAgency = isEmployee(agency.agencyCode);

  return (
    <Touchable
      accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.blackbox_page'))}
      accessibilityLabel={t(label)}
      onPress={() => pressDetailButton({ type: CardType.blackBox, insurance, agency, isEmployeeAgency })}
      style={styles.card}
    >
      <Image source={picture} style={styles.picture} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: { height: 213, borderRadius: 8, backgroundColor: colors.grayBorder, overflow: 'hidden' },
  picture: { width: '100%', height: '100%', resizeMode: 'contain' },
});

import { StyleSheet, View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { PolicyChoices } from '@/policies/screens/lists/PolicyChoices';
import { useInsurancesLoadState } from '@/policies/screens/lists/useInsurancesLoadState';
import { useHeaderInfo } from '@/ui/header/useHeaderInfo';
import { GradientPage } from '@/ui/layout/GradientPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts } from '@/ui/theme';
import { navigateToClaim } from './navigateToClaim';
import { UnavailableClaims } from './UnavailableClaims';
import { useClaimablePolicies } from './useClaimablePolicies';

/** Lets the customer choose the policy for a claim. */
export const OpenAccidentInsurances = () => {
  const { t } = useLocalization();
  const { isLoading, hasFailed, retry } = useInsurancesLoadState(true);
  const { sections, unavailable } = useClaimablePolicies();
  const hasNone = sections.length === 0 && !isLoading && !hasFailed;
  useHeaderInfo('accessibility.info_open_accident_info', () => navigateTo(Screens.openAccidentPageInfo));

  const renderPolicies = () => {
    if (isLoading) return <Shimmer style={styles.loader} />;
    if (hasFailed) return <ErrorCard onPress={retry} />;
    return (
      <>
        {unavailable.length > 0 && <UnavailableClaims labels={unavailable} />}
        {sections.map(({ key, title, data }) => (
          <View key={key} style={styles.section}>
            <Heading style={styles.title}>{title}</Heading>
            <PolicyChoices onPick={navigateToClaim} policies={data} />
          </View>
        ))}
      </>
    );
  };

  return (
    <GradientPage
      text={t(hasNone ? 'openAccident.no_selectable_insurance' : 'openAccident.select_insurance')}
      title={t('openAccident.open_accident')}
    >
      {renderPolicies()}
    </GradientPage>
  );
};

const styles = StyleSheet.create({
  loader: { height: 213, borderRadius: 8 },
  section: { rowGap: 16, paddingTop: 8 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h4Size },
});

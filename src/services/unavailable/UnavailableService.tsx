import { ScrollView, StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { ButtonType } from '@/core/analytics/service';
import { companyData } from '@/core/configuration/companyData';
import { openUrl } from '@/core/links/openUrl';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { PageHeading } from '@/ui/text/Heading';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { useReason } from './useReason';

/** Explains why a service isn't available to the customer. */
export const UnavailableService = ({ route: { key, params } }: RouteProps<'UnavailableService'>) => {
  const { t } = useLocalization();
  const { dimensions, isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const { isTowTruck, reason } = useReason(params);
  const { title, image } = params;

  const discover = () => {
    Analytics.service.onPressServiceUnavailable(title, ButtonType.discovery);
    void openUrl(companyData.corvena.carClaimsPage);
  };

  return (
    <View style={[styles.page, isTabletView && { paddingHorizontal: dimensions.width / 6 }]}>
      <HeaderTitle
        edit
        icon={Images[image]}
        iconButton={Images.ic_close}
        iconStyle={styles.picture}
        onEditPress={() => closeRoute(key)}
      />
      <ScrollView contentContainerStyle={styles.texts} style={styles.scroll}>
        <PageHeading style={styles.title}>
          {`${t('services.towTruck.theService')} ${title} ${t('services.towTruck.isNotQualified')}.`}
        </PageHeading>
        <Text style={styles.reason}>{t(reason)}</Text>
      </ScrollView>
      {isTowTruck && (
        <View style={styles.foot}>
          <CustomButton onPress={discover} title={t('services.towTruck.discoverMore')} />
        </View>
      )}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { flex: 1, paddingTop, backgroundColor: colors.bk3 },
    picture: { width: 64, height: 64, resizeMode: 'contain' },
    scroll: { flex: 1 },
    texts: { rowGap: spacingNormal, padding: paddingCorner },
    title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 35 },
    reason: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h5Size, lineHeight: 22 },
    foot: { paddingHorizontal: paddingCorner, paddingBottom: paddingBottom + spacingNormal },
  });
});

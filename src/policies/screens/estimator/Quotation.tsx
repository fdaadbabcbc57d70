import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { CustomerFallback } from '@/access/customer/CustomerFallback';
import { getUserInformation } from '@/access/selectors';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { type ProductArea, ProductAreas } from '@/core/kinds/productAreas';
import { webViewLink } from '@/core/links/webViewLink';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { postEncryptRenewLoading } from '@/policies/model/renewal/handOff';
import { ServiceCard } from '@/ui/blocks/ServiceCard';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { GradientPage } from '@/ui/layout/GradientPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { selectItems } from './quotationCardData';

const composeUrl = (area: ProductArea, app: string) =>
  webViewLink({
    relativePath: 'preventivatore-app',
    params: { utm_campaign: 'preventivatore', utm_term: `preventivatore_${area.toLowerCase()}`, app },
  });

/** Opens the web page that calculates the price of a new policy. */
export const Quotation = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const hasCustomer = useAppSelector(getUserInformation) !== undefined;
  const { configValues } = useRemoteConfig([ConfType.estimator]);

  const open = (area: ProductArea) =>
    dispatch(
      postEncryptRenewLoading(area, getState(), (text) =>
        navigateTo(Screens.webPage, { uri: composeUrl(area, text) }),
      ),
    );

  return (
    <GradientPage title={t('insurances.estimator')} gradient={colors.BLUE_CORVENA_GRADIENT}>
      <Text style={styles.question}>{t('insurances.want_insurance')}</Text>
      {hasCustomer ? (
        <View style={styles.grid}>
          {selectItems().map(({ title, image, remoteKey }) => (
            <View key={title} style={styles.cell}>
              <ServiceCard
                active={configValues[remoteKey] === 'enabled'}
                disabledButton={configValues[remoteKey] === 'disabled'}
                image={Images[image]}
                imageStyle={styles.picture}
                onPress={() => open(title)}
                title={title === ProductAreas.TRAVEL ? t('insurances.travel') : title}
              />
            </View>
          ))}
        </View>
      ) : (
        <CustomerFallback />
      )}
    </GradientPage>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal, spacingHigh } = getView(isTablet);
  return StyleSheet.create({
    question: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h4Size },
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: isTablet ? spacingHigh : spacingNormal,
      rowGap: paddingCorner,
    },
    /** Fits as many cards in a row as `flexBasis` allows: two, or three on tablets. */
    cell: { flexGrow: 1, flexBasis: isTablet ? '28%' : '40%', minHeight: 90 },
    picture: { width: 44, height: 44 },
  });
});

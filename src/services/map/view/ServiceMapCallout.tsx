import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/formatters/amounts';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { MaxFontScaleContext, Text } from '@/ui/text/Text';
import { whiteOnColor } from '@/ui/text/whiteOnColor';
import { colors, fonts } from '@/ui/theme';
import { MapCalloutType, type ServiceMapItem } from '../models/serviceMapItem';

interface Props {
  service: ServiceMapItem;
  calloutType?: MapCalloutType;
}

/**
 * The whole callout is one button. Its height is limited to fit small phones; the details show the full name.
 */
export const ServiceMapCallout = ({ service, calloutType = MapCalloutType.detail }: Props) => {
  const { t } = useLocalization();
  const styles = getStyles(useFluidLayout().isTabletView);
  const { serviceName, completeAddress, distance, type } = service;
  const isFacility = type === ServicesGeoLocator.healthFacilities;

  return (
    <MaxFontScaleContext value={maxTitleFontScale}>
      <View accessible style={styles.box}>
        <Text numberOfLines={2} style={styles.name}>
          {serviceName}
        </Text>
        <Text numberOfLines={3} style={styles.text}>
          {completeAddress}
        </Text>
        {distance !== undefined && (
          <Text style={styles.text}>
            {t('services.geolocator.is_distant')}{' '}
            <Text style={styles.link}>{formatNumber(distance, 2)} km</Text>{' '}
            {t('services.geolocator.from_your_position')}
          </Text>
        )}
        {calloutType === MapCalloutType.detail ? (
          <Text style={styles.link}>{t('insurances.details')}</Text>
        ) : (
          <View style={styles.button}>
            <Text style={styles.choose}>
              {t(`services.geolocator.${isFacility ? 'select_health_facility' : 'select_car_shop'}`)}
            </Text>
          </View>
        )}
      </View>
    </MaxFontScaleContext>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const fontSize = isTablet ? fonts.h6Size : fonts.defaultSize;
  return StyleSheet.create({
    box: { width: 204, padding: 8, rowGap: 4, backgroundColor: colors.white },
    name: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
    text: { color: colors.bk5, fontFamily: fonts.regular, fontSize },
    link: { color: colors.blue_web, fontFamily: fonts.bold, fontSize },
    button: {
      minHeight: 44,
      marginTop: 4,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 6,
      backgroundColor: colors.yellow,
    },
    choose: { ...whiteOnColor, fontFamily: fonts.bold, fontSize: fonts.h6Size, textAlign: 'center' },
  });
});

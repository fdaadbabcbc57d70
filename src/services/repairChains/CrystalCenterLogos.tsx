import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { BoxType } from '@/core/kinds/boxType';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { openUrl } from '@/core/links/openUrl';
import { Images } from '@/ui/images';
import { Touchable } from '@/ui/press/Touchable';
import { colors, getView } from '@/ui/theme';
import { renderLogo, type RepairChain } from './renderLogo';

interface Props {
  /** Set in the services search, which logs the visit. */
  isService?: boolean;
  logoContainerStyle?: StyleProp<ViewStyle>;
}

/** Logos of the windscreen repair chains. Each opens the chain's website. */
export const CrystalCenterLogos = ({ isService = false, logoContainerStyle }: Props) => {
  const visit = ({ url }: RepairChain) => {
    if (isService)
      Analytics.geolocator.detailService(ServicesGeoLocator.crystalCenter, BoxType.WEBSITE, 'Ignoto');
    void openUrl(url);
  };

  return (
    <View style={styles.grid}>
      {renderLogo.map((chain) => (
        <Touchable
          accessibilityLabel={chain.name}
          key={chain.name}
          onPress={() => visit(chain)}
          style={[styles.tile, logoContainerStyle]}
        >
          <Image source={Images[chain.image]} style={styles.logo} />
        </Touchable>
      ))}
    </View>
  );
};

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacingNormal },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.white,
    borderRadius: 8,
    borderWidth: 1,
    height: 78,
    justifyContent: 'center',
    width: '48%',
    ...shadow,
  },
  logo: { height: 40, resizeMode: 'contain', width: '90%' },
});

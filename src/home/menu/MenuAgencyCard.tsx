import { Image, StyleSheet, View } from 'react-native';
import { getAgency, isAgencyLoading } from '@/access/selectors';
import { MenuAnalytics } from '@/core/analytics/menuAnalytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { ShimmerBlade } from '@/ui/loading/Shimmer';
import { colors, getView } from '@/ui/theme';
import { MenuItem } from './MenuItem';

/** Opens the customer's agency, even if its name isn't loaded. */
export const MenuAgencyCard = () => {
  const { t } = useLocalization();
  const { entityName = '' } = useAppSelector(getAgency) ?? {};
  const isLoading = useAppSelector(isAgencyLoading);

  if (isLoading) {
    return (
      <View style={[styles.card, styles.skeleton]}>
        <View style={styles.circle}>
          <Image source={Images.ic_agenzia} style={styles.picture} />
        </View>
        <ShimmerBlade style={styles.blade} />
      </View>
    );
  }

  return (
    <MenuItem
      accessibilityHint={t('accessibility.accessibility_menu_agency_card_hint')}
      image="ic_agenzia"
      onPress={() => {
        MenuAnalytics.setMenuEvent('la_tua_agenzia', entityName);
        navigateTo(Screens.yourAgency);
      }}
      style={[styles.card, styles.there]}
      title={t('menu.agency_title', { agency: entityName.toUpperCase() }).trim()}
    />
  );
};

const { shadow, spacingNormal } = getView();

const styles = StyleSheet.create({
  card: { height: 76, justifyContent: 'center', paddingHorizontal: spacingNormal, borderRadius: 8 },
  there: { ...shadow, backgroundColor: colors.white },
  skeleton: { overflow: 'hidden', borderWidth: 1, borderColor: colors.mediumGray },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.mediumGray,
    borderRadius: 22,
  },
  picture: { width: 32, height: 32, resizeMode: 'contain', tintColor: colors.mediumGray },
  blade: { position: 'absolute', height: '100%' },
});

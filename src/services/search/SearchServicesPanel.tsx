/*
 * Decides what the customer can enter for the selected type. While a required filter is missing,
 * its form takes the place of the whole panel; afterwards the panel shows the bar of that type, or
 * a search by location. The type and filters come from the store, while the QRT choice belongs to
 * the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServicesGeoLocator as kinds } from '@/core/kinds/servicesGeoLocator';
import { useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { SearchBarType } from '@/ui/search/searchProps';
import { getView } from '@/ui/theme';
import { GeolocatorFilterPanel } from '../filters/GeolocatorFilterPanel';
import { GeolocatorSearchField } from '../filters/GeolocatorSearchField';
import { getGeolocator } from '../map/selectors';
import { CrystalCenterLogos } from '../repairChains/CrystalCenterLogos';
import { getMissingFilter } from './getMissingFilter';
import { HealthFacilitiesPanel } from './HealthFacilitiesPanel';

interface Props {
  /** Whether only car shops of the QRT network are shown. */
  showQRT: boolean;
  /**
   * Receives false if the checkbox reports no status.
   */
  onChangeQRT: (showQRT: boolean) => void;
}

/**
 * Types without an entry, such as car shops and agencies, fall back to the location field. The
 * elements are created once, so they can't depend on the props of the panel.
 */
const bars: Partial<Record<kinds, ReactNode>> = {
  [kinds.crystalCenter]: <CrystalCenterLogos isService />,
  [kinds.healthFacilities]: <HealthFacilitiesPanel />,
  [kinds.agent]: <GeolocatorSearchField type={SearchBarType.agent} />,
};

/** Filters and search field of the selected type. */
export const SearchServicesPanel = ({ showQRT, onChangeQRT }: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const geolocator = useAppSelector(getGeolocator);
  const { type } = geolocator;
  const missing = getMissingFilter(geolocator);
  // The key gives each type a form of its own: going from liquidation centres to health facilities
  // mounts a new one, so no local state carries over. Hooks must stay above this early return.
  if (missing) return <GeolocatorFilterPanel key={missing} type={missing} />;

  return (
    <View style={getStyles(isTabletView).panel}>
      {bars[type] ?? <GeolocatorSearchField type={SearchBarType.location} />}
      {type === kinds.carShop && (
        <Checkbox
          description={t('services.geolocator.show_only_QRT')}
          onPress={(status = false) => onChangeQRT(status)}
          status={showQRT}
        />
      )}
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    panel: { rowGap: 12, paddingHorizontal: getView(isTablet).paddingCorner, paddingBottom: 12 },
  }),
);

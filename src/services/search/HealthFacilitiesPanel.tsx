import { StyleSheet } from 'react-native';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { SearchBarType } from '@/ui/search/searchProps';
import { GeolocatorSearchField } from '../filters/GeolocatorSearchField';
import { SearchCriteriaHealth } from '../map/models/filters';

/** Shown once there is a filter: a button that edits it, and the search field for its place or nation. */
export const HealthFacilitiesPanel = () => {
  const { t } = useLocalization();
  const filter = useAppSelector(({ geolocator }) => geolocator.filters.healthFacilities);
  const isAbroad = filter?.criteria === SearchCriteriaHealth.abroad;

  return (
    <>
      <CustomButton
        onPress={() => navigateTo(Screens.editSearch, { type: ServicesGeoLocator.healthFacilities })}
        rightIcon={Images.ic_filtri}
        rightIconStyle={styles.icon}
        title={(!isAbroad && filter?.product.name) || t('insurances.show_filters')}
      />
      <GeolocatorSearchField type={isAbroad ? SearchBarType.nation : SearchBarType.location} />
    </>
  );
};

const styles = StyleSheet.create({ icon: { width: 24, height: 24, tintColor: colors.white } });

import { useAppSelector } from '@/core/state';
import { SearchBarType } from '@/ui/search/searchProps';
import { setLiquidationCentersFilter } from '../map/actions';
import { SearchCriteriaLiquidation } from '../map/models/filters';
import { getGeolocator } from '../map/selectors';
import { FilterForm } from './FilterForm';
import { GeolocatorSearchField } from './GeolocatorSearchField';
import { getChosenPlace } from './getChosenPlace';

const fields = {
  [SearchCriteriaLiquidation.place]: SearchBarType.location,
  [SearchCriteriaLiquidation.agency]: SearchBarType.agency,
} as const;

export const LiquidationCentersForm = ({ onApplied }: { onApplied?: () => void }) => {
  const geolocator = useAppSelector(getGeolocator);
  const filter = geolocator.filters.liquidationCenters;
  const criteria = filter?.criteria ?? SearchCriteriaLiquidation.place;

  return (
    <FilterForm
      onApplied={onApplied}
      createAction={() =>
        setLiquidationCentersFilter({
          criteria,
          agency: geolocator.searchAgency,
          ...getChosenPlace(geolocator, filter),
        })
      }
    >
      <GeolocatorSearchField type={fields[criteria]} />
    </FilterForm>
  );
};

import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { SearchBarType } from '@/ui/search/searchProps';
import {
  setHealthFacilitiesFilter,
  setSearchDoctorName,
  setSearchDoctorSurname,
  setSearchSpecialization,
} from '../map/actions';
import { type HealthProduct, SearchCriteriaHealth } from '../map/models/filters';
import { getGeolocator } from '../map/selectors';
import { FilterForm } from './FilterForm';
import { FilterTabSwitch } from './FilterTabSwitch';
import { GeolocatorSearchField } from './GeolocatorSearchField';
import { getChosenPlace } from './getChosenPlace';

const doctorFields = [
  { title: 'Nome medico convenzionato', field: 'searchDoctorName', setText: setSearchDoctorName },
  { title: 'Cognome medico convenzionato', field: 'searchDoctorSurname', setText: setSearchDoctorSurname },
  { title: 'Branca specialistica', field: 'searchSpecialization', setText: setSearchSpecialization },
] as const;

const noProduct: HealthProduct = { name: '', type: '' };

export const HealthFacilitiesForm = ({ onApplied }: { onApplied?: () => void }) => {
  const dispatch = useAppDispatch();
  const geolocator = useAppSelector(getGeolocator);
  const { healthProducts, searchNation } = geolocator;
  const filter = geolocator.filters.healthFacilities;
  const [criteria, setCriteria] = useState(filter?.criteria ?? SearchCriteriaHealth.italy);
  const [product, setProduct] = useState(filter?.product ?? noProduct);
  const isAbroad = criteria === SearchCriteriaHealth.abroad;

  const createAction = () =>
    setHealthFacilitiesFilter({
      criteria,
      product,
      doctorName: geolocator.searchDoctorName,
      doctorSurname: geolocator.searchDoctorSurname,
      doctorSpecialization: geolocator.searchSpecialization,
      nation: searchNation,
      ...getChosenPlace(geolocator, filter),
    });

  return (
    <FilterForm
      isReady={(isAbroad ? searchNation : product.type) !== ''}
      onApplied={onApplied}
      createAction={createAction}
    >
      <FilterTabSwitch
        active={criteria}
        onPress={setCriteria}
        titles={[SearchCriteriaHealth.italy, SearchCriteriaHealth.abroad]}
      />
      {isAbroad ? (
        <GeolocatorSearchField type={SearchBarType.nation} />
      ) : (
        <>
          {healthProducts.length > 0 && (
            <CustomPicker
              data={healthProducts.map(({ name, type }) => ({ label: name, value: type }))}
              id="health_product"
              onChange={(_, chosen) =>
                setProduct(healthProducts.find(({ type }) => type === chosen) ?? noProduct)
              }
              title="Seleziona un prodotto:"
              value={product.type}
            />
          )}
          {doctorFields.map(({ title, field, setText }) => (
            <CustomInput
              autoCapitalize="words"
              key={field}
              onChangeText={(_, text) => dispatch(setText(text))}
              optional
              title={title}
              value={geolocator[field]}
            />
          ))}
          <GeolocatorSearchField type={SearchBarType.location} />
        </>
      )}
    </FilterForm>
  );
};

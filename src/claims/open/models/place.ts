import type { Prediction } from '@/services/places/place';
import type { SearchItem } from '@/ui/search/searchProps';
import { selectProvince } from './provinces';

/** "ES" means any place abroad. */
export const nations = { IT: 'Italia', ES: 'Estero' } as const;

type NationCode = keyof typeof nations;

export interface Place {
  address?: string;
  city?: string;
  provinceCode?: string;
  nationCode?: NationCode;
}

export const isAbroad = (place?: Place) => place?.nationCode === 'ES';

export const nationPickerItems = () =>
  (Object.keys(nations) as NationCode[]).map((value) => ({ value, label: nations[value] }));

const selectNation = (name?: string): NationCode => (name === nations.IT ? 'IT' : 'ES');

/** City and street that the customer typed, without those that a search filled in. */
export const getTypedParts = ({ city, address }: Place = {}, suggested: Place = {}): Place => ({
  city: city === suggested.city ? undefined : city,
  address: address === suggested.address ? undefined : address,
});

/** Empty if any part is missing. */
export const getPlaceDataFormattedOutput = ({ address, city, provinceCode, nationCode }: Place = {}) => {
  if (nationCode === 'ES') return nations.ES;
  return address && city && provinceCode && nationCode
    ? [address, city, provinceCode, nations[nationCode]].join(', ')
    : '';
};

/** `value` holds all parts of the place, from street to country, separated by commas. */
export const mapPredictionsToSearchBarItems = (predictions: Prediction[]): SearchItem[] =>
  predictions.map(({ description, terms = [] }) => ({
    label: description,
    value: terms.map(({ value }) => value).join(),
  }));

/** Undefined for a whole country. An unknown province is set to undefined, which clears the previous one. */
export const getPlaceDataFromSearchBarItem = ({ value }: SearchItem): Place | undefined => {
  const parts = value
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);
  const nationCode = selectNation(parts.pop());
  if (nationCode === 'ES') return { nationCode };
  if (parts.length === 0) return undefined;
  if (parts.length === 1) return { city: parts[0], provinceCode: selectProvince(parts[0]), nationCode };

  const [city, provinceCode] = parts.splice(-2);
  const place = { city, provinceCode, nationCode };
  return parts.length > 0 ? { ...place, address: parts.join(', ') } : place;
};

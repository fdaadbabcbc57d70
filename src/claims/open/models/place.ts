import type { Prediction } from '@/services/places/answers';
import type { SearchItem } from '@/ui/search/searchProps';
import { selectProvince } from './provinces';

/** "ES" stands for every place abroad. */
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

/** The town and street that the customer typed, not those that a search has filled in. */
export const getTypedParts = ({ city, address }: Place = {}, suggested: Place = {}): Place => ({
  city: city === suggested.city ? undefined : city,
  address: address === suggested.address ? undefined : address,
});

/** In one line; empty while something of it is missing. */
export const getPlaceDataFormattedOutput = ({ address, city, provinceCode, nationCode }: Place = {}) => {
  if (nationCode === 'ES') return nations.ES;
  return address && city && provinceCode && nationCode
    ? [address, city, provinceCode, nations[nationCode]].join(', ')
    : '';
};

/** An item's value holds all parts of the place, from the street to the country. */
export const mapPredictionsToSearchBarItems = (predictions: Prediction[]): SearchItem[] =>
  predictions.map(({ description, terms = [] }) => ({
    label: description,
    value: terms.map(({ value }) => value).join(),
  }));

/** Nothing for a whole country. A town whose province isn't told clears the one before. */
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

import type { SearchItem } from '@/ui/search/searchProps';

/** Place suggested by the maps service. */
export interface Prediction {
  place_id: string;
  description: string;
  /** Parts of the address, from the street to the country. */
  terms?: { value: string }[];
}

export const toSearchItem = ({ description, place_id }: Prediction): SearchItem => ({
  label: description,
  value: place_id,
});

export interface Place {
  lat: number;
  lng: number;
  /** Postal code, or an empty string. */
  cap: string;
}

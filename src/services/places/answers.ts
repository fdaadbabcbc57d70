import type { SearchItem } from '@/ui/search/searchProps';

/** A place that the maps service suggests. */
export interface Prediction {
  place_id: string;
  description: string;
  /** From the street to the country. */
  terms?: { value: string }[];
}

export const toSearchItem = ({ description, place_id }: Prediction): SearchItem => ({
  label: description,
  value: place_id,
});

export interface Place {
  lat: number;
  lng: number;
  /** Its postal code; empty where it has none. */
  cap: string;
}

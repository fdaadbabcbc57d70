/** A place that the maps service suggests. */
export interface Prediction {
  place_id: string;
  description: string;
  /** From the street to the country. */
  terms: { value: string }[];
}

export interface Place {
  lat: number;
  lng: number;
  /** Its postal code; empty where it has none. */
  cap: string;
}

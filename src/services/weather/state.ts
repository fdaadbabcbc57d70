import type { SearchItem } from '@/ui/search/searchProps';
import type { WeatherModel } from './weatherModel';

export interface WeatherState {
  autocomplete: SearchItem[];
  search: string;
  /** Undefined until they are loaded. */
  locations?: WeatherModel[];
  load: boolean;
  error: boolean;
  /** Whether the customer still has to confirm the explanation of the service. */
  ifFirstTime: boolean;
}

export const weatherInitialState: WeatherState = {
  autocomplete: [],
  search: '',
  load: false,
  error: false,
  ifFirstTime: true,
};

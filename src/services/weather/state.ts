import type { SearchItem } from '@/ui/search/searchProps';
import type { WeatherModel } from './weatherModel';

export interface WeatherState {
  autocomplete: SearchItem[];
  search: string;
  /** Nothing until they have been loaded. */
  locations?: WeatherModel[];
  load: boolean;
  error: boolean;
  /** The customer hasn't acknowledged yet how the service works. */
  ifFirstTime: boolean;
}

export const weatherInitialState: WeatherState = {
  autocomplete: [],
  search: '',
  load: false,
  error: false,
  ifFirstTime: true,
};

export interface WeatherState {
  autocomplete: unknown[];
  search: string;
  locations: unknown[];
  ifFirstTime: boolean;
}

export const weatherInitialState: WeatherState = {
  autocomplete: [],
  search: '',
  locations: [],
  ifFirstTime: true,
};

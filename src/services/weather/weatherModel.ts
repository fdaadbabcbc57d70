export interface WeatherModel {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
}

export interface ZoneRecord {
  IdZona: string;
  NomeZona: string;
  Latitude: number;
  Longitude: number;
}

export const readZone = ({ IdZona, NomeZona, Latitude, Longitude }: ZoneRecord): WeatherModel => ({
  id: IdZona,
  name: NomeZona,
  latitude: Latitude,
  longitude: Longitude,
});

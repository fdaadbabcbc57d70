export enum VehicleTypes {
  auto,
  moto,
  farmVehicle,
  boat,
  heavy,
  other,
  license,
}

/** Vehicle sector code of the backend. */
export const mopedVehicleCode = '05';

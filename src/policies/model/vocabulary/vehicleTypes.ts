export enum VehicleTypes {
  auto,
  moto,
  farmVehicle,
  boat,
  heavy,
  other,
  license,
}

/** By the vehicle sectors of the backend. */
export const mopedVehicleCode = '05';

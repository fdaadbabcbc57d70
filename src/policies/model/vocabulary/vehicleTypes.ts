export enum VehicleTypes {
  auto,
  moto,
  farmVehicle,
  boat,
  heavy,
  other,
  license,
}

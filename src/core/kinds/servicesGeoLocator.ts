/** Kinds of places on the services map. */
export enum ServicesGeoLocator {
  carShop,
  crystalCenter,
  liquidationCenter,
  healthFacilities,
  agency,
  agent,
}

/** What the services map can search. */
export enum ServicesGeoLocator {
  carShop,
  crystalCenter,
  liquidationCenter,
  healthFacilities,
  agency,
  agent,
}

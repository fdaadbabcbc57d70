/** Provider of a car's black box. */
export enum BlackBoxType {
  octo,
  viasat,
}

/** Who runs the box in a car. */
export enum BlackBoxType {
  octo,
  viasat,
}

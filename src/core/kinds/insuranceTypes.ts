/** The families of policies. */
export enum InsuranceTypes {
  auto,
  travel,
  saves,
  saveLife,
  family,
  business,
  home,
  other,
}

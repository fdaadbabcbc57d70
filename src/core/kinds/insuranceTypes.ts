/** The families of policies. Links contain these numbers: add new ones at the end, and never remove or reorder any. */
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

/** How a section of a policy's buttons is drawn; `circular` is the first one. */
export enum InsuranceManagerShape {
  circular,
  square,
  squareSmall,
}

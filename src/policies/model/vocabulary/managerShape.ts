/** Shape of the buttons in a section. Careful: `circular` is 0, which is falsy. */
export enum InsuranceManagerShape {
  circular,
  square,
  squareSmall,
}

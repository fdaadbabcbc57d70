export const createPickerItemsFromLabels = (labels: readonly string[]) =>
  labels.map((label) => ({ label, value: label }));

/** From the maximum, a multiple of the step, down to the step. */
export const getDiscountSizes = (maximum: number, step: number) =>
  createPickerItemsFromLabels(
    Array.from({ length: maximum / step }, (_, index) => `${maximum - index * step},00`),
  );

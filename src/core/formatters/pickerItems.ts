export const createPickerItemsFromLabels = (labels: readonly string[]) =>
  labels.map((label) => ({ label, value: label }));

/** Options from `maximum`, a multiple of `step`, down to `step`. */
export const getDiscountSizes = (maximum: number, step: number) =>
  createPickerItemsFromLabels(
    Array.from({ length: maximum / step }, (_, index) => `${maximum - index * step},00`),
  );

const italian = new Intl.NumberFormat('it-IT', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
  useGrouping: 'always',
});

/** 1240.8 is "1.240,80" in the texts of the backend. */
export const amountText = (amount: number) => italian.format(amount);

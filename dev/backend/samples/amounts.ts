const italian = new Intl.NumberFormat('it-IT', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
  useGrouping: 'always',
});

/** Formats an amount as the backend's texts do: 1240.8 is "1.240,80". */
export const amountText = (amount: number) => italian.format(amount);

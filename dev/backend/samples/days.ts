/** Dates of samples are relative to today, so that policies in force don't expire. */
const dayFromNow = (days: number) => {
  const today = new Date();
  const day = new Date(Date.UTC(today.getFullYear(), today.getMonth(), today.getDate() + days));
  return day.toISOString().slice(0, 10);
};

/** Date in the format of the backend's records, "YYYY-MM-DDT00:00:00". */
export const isoDateIn = (days: number) => `${dayFromNow(days)}T00:00:00`;

/** Date in the format of the backend's texts, "DD/MM/YYYY". */
export const displayDateIn = (days: number) => dayFromNow(days).split('-').reverse().join('/');

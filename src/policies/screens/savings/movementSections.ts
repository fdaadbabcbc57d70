/*
 * Defines the movement filters and turns the movements of a policy into list sections, one for
 * each year, starting with the latest.
 */
import { type InsuranceMovementsModel, Movements } from '@/policies/model/movements/insuranceMovements';

export const ALL = 'all';

/** Filters of the list, with the options of its picker. */
export const movementTypes = [
  {
    value: Movements.payments,
    label: 'insurances.payments',
    part: 'payments',
    none: 'insurances.no_payment',
  },
  {
    value: Movements.redemptions,
    label: 'insurances.redemptions',
    part: 'redemptions',
    none: 'insurances.no_redemption',
  },
  {
    value: ALL,
    label: 'insurances.all_movements_type',
    part: 'movements',
    none: 'insurances.no_payment_or_redemption',
  },
] as const;

type MovementType = (typeof movementTypes)[number];

/**
 * Sorts the given array in place, so pass one that may change. The order is that of text, which
 * suits years of four digits.
 */
export const latestFirst = (years: string[]) => years.sort().reverse();

/** Years without movements are listed as well, with an undefined entry. */
export const getMovementsList = (model: InsuranceMovementsModel, year: string, { part }: MovementType) => {
  // The `part` of the filter names the group of the model to read. A year without movements gives
  // `[undefined]`, so its section still has one row.
  const byYear = model[part];
  return latestFirst(Object.keys(byYear))
    .filter((title) => year === ALL || year === title)
    .map((title) => ({ title, data: byYear[title].length > 0 ? byYear[title] : [undefined] }));
};

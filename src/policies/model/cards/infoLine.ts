import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { localeManager } from '@/core/texts/localeManager';
import type { InsuranceCardModel } from './insuranceCard';

type Policy = Pick<InsuranceCardModel, 'plate' | 'vehicle' | 'address' | 'insuranceNumber'>;

const line = (label: 'model' | 'plate' | 'address' | 'insurance_number', infoValue: string) => ({
  infoLabel: `${capitalizeFirstLetter(localeManager(`insurances.${label}`))}: `,
  infoValue,
});

/** Chooses the label that identifies the policy best: vehicle, address or policy number. */
export const setLabels = ({ plate, vehicle, address, insuranceNumber }: Policy) => {
  if (plate && vehicle?.brand && vehicle.model) return line('model', `${vehicle.brand} ${vehicle.model}`);
  if (plate) return line('plate', plate);
  if (address) return line('address', address);
  if (insuranceNumber) return line('insurance_number', insuranceNumber);
  return { infoLabel: '', infoValue: '' };
};

import { getInsurancePrize, isAnnuallyRenewed } from '@/core/formatters/amounts';
import type { Renewal } from './renewalRecord';

/**
 * The premium due for a renewal, such as "245,10", and its title. If one of the two premiums is missing, the
 * other replaces it.
 */
export const getRenewalPremium = ({ annualPrize, installmentPrize }: Renewal) => {
  const annual = annualPrize || installmentPrize;
  const installment = installmentPrize || annualPrize;
  // Without any premium the renewal can't be paid in the app.
  if (!annual || !installment) return undefined;

  const isAnnual = Boolean(annualPrize) && isAnnuallyRenewed(installment, annual);
  return {
    prize: getInsurancePrize(installment, annual),
    textPrize: isAnnual ? ('insurances.totalPrize' as const) : ('insurances.installmentPremium' as const),
    isAnnual,
  };
};

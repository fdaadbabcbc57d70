import { getInsurancePrize, isAnnuallyRenewed } from '@/core/formatters/amounts';
import type { Renewal } from './renewalRecord';

/** What is due for a renewal, such as "245,10", and what that is called. A missing premium leaves it to the other one. */
export const getRenewalPremium = ({ annualPrize, installmentPrize }: Renewal) => {
  const annual = annualPrize || installmentPrize;
  const installment = installmentPrize || annualPrize;
  // Without either it can't be paid in the app.
  if (!annual || !installment) return undefined;

  const isAnnual = Boolean(annualPrize) && isAnnuallyRenewed(installment, annual);
  return {
    prize: getInsurancePrize(installment, annual),
    textPrize: isAnnual ? ('insurances.totalPrize' as const) : ('insurances.installmentPremium' as const),
    isAnnual,
  };
};

import { showAmount } from '@/core/formatters/readAmounts';
import { capitalizeFirstLetter } from '@/core/formatters/texts';
import { localeManager as t } from '@/core/texts/localeManager';
import type { Renewal } from '@/policies/model/additionalInfo/renewalRecord';
import { getRenewalPremium } from '@/policies/model/additionalInfo/renewalPremium';

/** Within a sentence, the euro sign stays on the line of its amount. */
const showPremium = (premium?: string) => showAmount(premium).replace(' €', '\u00A0€');

/** Describes the renewal and its annual premium, if the premium is known. */
export const getRenewalText = (renew: Renewal) => {
  const { annualPrize } = renew;
  if (getRenewalPremium(renew)?.isAnnual)
    return `${t('insurances.withTotalPrizeOf')} ${showPremium(annualPrize)} ${t('insurances.yourPolicyWillBeRenewedWithSameStats')}`;

  const premium = annualPrize ? `${t('insurances.theTotalPrizeOf')}${showPremium(annualPrize)}. ` : '';
  return premium + t('insurances.onceTheRenewalProcedureHasBeenCompleted');
};

export const getSaleText = ({ proposalPrize }: Renewal) => {
  const outcome = t('insurances.yourPolicyWillBeRenewed');
  return proposalPrize
    ? `${t('insurances.withTotalPrizeOf')} ${showPremium(proposalPrize)} ${outcome}`
    : capitalizeFirstLetter(outcome);
};

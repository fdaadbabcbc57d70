/*
 * Turns the raw texts of a renewal button into a `Renewal`, with amounts such as "1200,50" and
 * flags as booleans. `getRenewalPremium` later chooses between its two premiums.
 */
import { formatDateStringTo } from '@/core/formatters/dates';
import { toAmountText } from '@/core/formatters/readAmounts';
import { addTo } from '../rules/days';
import { getCausal } from './payer';
import type { Press } from './press';

export interface Renewal {
  /** Payment in the app is blocked. */
  blocked: boolean;
  productName?: string;
  good?: string;
  description?: string;
  /** "DD/MM/YYYY" */
  expiration: string;
  /** End of the days of grace, "DD/MM/YYYY". */
  deadline: string;
  /**
   * Taken from `dataScadenza` as it comes, without the formatting that `expiration` gets.
   */
  annualExpiration?: string;
  annualPrize?: string;
  installmentPrize?: string;
  proposalPrize?: string;
  proposalExpiration?: string;
  /** Paid by transfer to the agency. */
  traditional: boolean;
  agencyCode?: string;
  proposal: boolean;
  causal: string;
  /**
   * `scatola` wins over `scatolaNera` if both are filled.
   */
  codeBlackBox?: string;
}

export const getRenewal = (press: Press): Renewal => {
  const { info } = press;
  // The instalment's due date comes before the policy's, and `||` also skips an empty text. The
  // deadline is counted from the result: 20/06/2024 with 15 days gives 05/07/2024.
  const expiration = formatDateStringTo(info.dataScadenzaQuota || info.dataScadenza || '', 'DD/MM/YYYY');
  // Flags arrive as texts: only 'true' counts, so a missing one is false.
  return {
    blocked: info.bloccoIncasso === 'true',
    productName: info.nomeProdotto,
    good: info.bene,
    description: info.descrizioneProdotto,
    expiration,
    deadline: addTo(expiration, info.ggMora).format('DD/MM/YYYY'),
    annualExpiration: info.dataScadenza,
    annualPrize: toAmountText(info.premioLordoAnnuo),
    installmentPrize: toAmountText(info.importoTotaleTitolo),
    proposalPrize: toAmountText(info.impQuietanza2),
    proposalExpiration: info.dataScadenza2,
    traditional: info.canalePolizza === 'TRADIZIONALE',
    agencyCode: info.agenziaPolizza,
    proposal: info.bozzaTvVendibile === 'true',
    causal: getCausal(press),
    codeBlackBox: info.scatola || info.scatolaNera,
  };
};

/*
 * Picks the data for paying an instalment from a button's raw info; only `causal` is sure to be
 * there, as `getCausal` makes a text even without a policy number.
 */
import { toAmountText } from '@/core/formatters/readAmounts';
import { getCausal } from './payer';
import type { Press } from './press';

export interface Instalment {
  iban?: string;
  causal: string;
  referentName?: string;
  agencyCode?: string;
  premium?: string;
}

export const getInstalment = (press: Press): Instalment => {
  const { info } = press;
  return {
    iban: info.iban,
    causal: getCausal(press),
    referentName: info.NomeAgente,
    agencyCode: info.agenziaPolizza,
    premium: toAmountText(info.importoTotaleTitolo),
  };
};

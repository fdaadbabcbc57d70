import type { AgencyModel } from '@/access/models/agency';
import { toAmountText } from '@/core/formatters/readAmounts';
import { getLeftToPay } from '../../refunds/calculateDiscount';
import { BTT_PAGA_RATA } from '../../vocabulary/buttonTypes';
import { getPayer } from '../payer';
import type { Press } from '../press';
import { getTemplateCodeByTypeAndOptions } from '../templateCodes';

export interface InstalmentEmailOptions {
  /** True for the customer's copy, false for the agency's. */
  isUser: boolean;
  /** Amount that a voucher pays, such as "50,00". */
  refund?: string;
}

/** Templates and parameters of an e-mail about a payment. */
export interface InstalmentEmail {
  mailNotRegisteredCode: string;
  mailRegisteredCode: string;
  mailParameters: Record<string, string | undefined>;
}

/**
 * Builds the e-mail about a renewal or an instalment that is paid by transfer. `shownPremium` is the premium
 * that the customer has seen.
 */
export const getInstallmentRequest =
  ({ type, info, user, key }: Press, shownPremium = '') =>
  (agency: AgencyModel, { isUser, refund }: InstalmentEmailOptions): InstalmentEmail => {
    const isInstalment = type === BTT_PAGA_RATA;
    const wholePremium = (!isInstalment && toAmountText(info.impQuietanza)) || shownPremium;
    const hasVoucher = refund !== undefined;
    const premium = hasVoucher ? getLeftToPay(shownPremium, refund) : wholePremium;
    const payer = getPayer(user);
    const code = getTemplateCodeByTypeAndOptions(type, {
      hasVoucher,
      isUser,
      premium,
    });
    return {
      mailNotRegisteredCode: code,
      mailRegisteredCode: code,
      mailParameters: {
        Mail: isUser ? user.email : agency.email,
        CodiceUtente: user.clientCode,
        CodiceAgenzia: info.agenziaPolizza,
        NumeroPolizza: info.numPolizza,
        Denominazione: payer.name,
        CodiceFiscaleCliente: payer.fiscalCode,
        Iban: agency.iban,
        DataDecorrenza: info.dataDecorrenza,
        DataScadenza: info.dataScadenza,
        Premio: premium,
        ...(isUser && {
          IndirizzoBeneAssicurato: '',
          IntestatarioContoAgenzia: agency.countName,
          ChiavePolizza: isInstalment ? undefined : key,
        }),
        ImportoRistorno: refund,
        DataScadenzaRata: isInstalment ? info.dataScadenzaQuota : undefined,
      },
    };
  };

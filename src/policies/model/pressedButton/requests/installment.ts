import type { AgencyModel } from '@/access/models/agency';
import { toAmountText } from '../../rules/amounts';
import { BTT_PAGA_RATA } from '../../vocabulary/buttonTypes';
import { getPayer } from '../payer';
import type { Press } from '../press';
import { getTemplateCodeByTypeAndOptions } from '../templateCodes';

/** Amounts are texts such as "1200,50". */
export interface Voucher {
  /** What is left to pay. */
  discount?: string;
  /** What the voucher pays. */
  refund?: string;
}

export interface InstalmentEmailOptions extends Voucher {
  /** The customer's copy, not the agency's. */
  isUser: boolean;
}

/** The templates of an e-mail about a payment, and what fills them. */
export interface InstalmentEmail {
  mailNotRegisteredCode: string;
  mailRegisteredCode: string;
  mailParameters: Record<string, string | undefined>;
}

/** Sums up a renewal, or an instalment, that is paid by transfer. */
export const getInstallmentRequest =
  ({ type, info, user, key }: Press) =>
  (agency: AgencyModel, { isUser, discount, refund }: InstalmentEmailOptions): InstalmentEmail => {
    const isInstalment = type === BTT_PAGA_RATA;
    const premium = discount ?? toAmountText(isInstalment ? info.importoTotaleTitolo : info.impQuietanza);
    const payer = getPayer(user);
    const code = getTemplateCodeByTypeAndOptions(type, {
      hasVoucher: discount !== undefined,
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
        ImportoRistorno: refund || undefined,
        DataScadenzaRata: isInstalment ? info.dataScadenzaQuota : undefined,
      },
    };
  };

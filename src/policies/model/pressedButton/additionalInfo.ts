import type { AgencyModel } from '@/access/models/agency';
import type { UserModel } from '@/access/models/user';
import type { ButtonInfo } from '../cards/insuranceButton';
import {
  BTT_CHIEDI_RINNOVO,
  BTT_CONCLUDI_ACQUISTO,
  BTT_PAGA_RATA,
  BTT_RINNOVO,
  BTT_RINNOVO_MEF,
  BTT_RIPR_EMISSIONE,
} from '../vocabulary/buttonTypes';
import { getInstalment, type Instalment } from './instalmentRecord';
import type { Press } from './press';
import { getRenewal, type Renewal } from './renewalRecord';
import { getInstallmentRequest } from './requests/installment';
import { getQuotationRequest } from './requests/quotation';
import { getRenewRequest } from './requests/renew';
import { getPurchaseText, getRenewalText } from './requests/webView';

/** What the button's requests are made of; only some types of buttons have each. */
interface ButtonRequests {
  /** Absent where the customer has no contract key at the policy's agency. */
  renew?: ReturnType<typeof getRenewRequest>;
  quotation?: ReturnType<typeof getQuotationRequest>;
  webView?: (isSaleProposal?: boolean) => string;
  installment?: ReturnType<typeof getInstallmentRequest>;
}

interface Content {
  /** Whether the policy can be renewed as it is, and not only as the sale proposal has it. */
  hasRenew?: boolean;
  renew?: Renewal;
  ask?: { productName?: string; insuranceNumber?: string };
  installment?: Instalment;
  requests?: ButtonRequests;
}

const readRenewal = (press: Press): Content => ({
  hasRenew: press.type === BTT_RINNOVO,
  renew: getRenewal(press),
  requests: {
    renew: getRenewRequest(press),
    webView: getRenewalText(press),
    installment: getInstallmentRequest(press),
  },
});

const readPurchase = (press: Press): Content => ({ requests: { webView: getPurchaseText(press) } });

const contents: Record<string, ((press: Press) => Content) | undefined> = {
  [BTT_RINNOVO]: readRenewal,
  [BTT_RINNOVO_MEF]: readRenewal,
  [BTT_CHIEDI_RINNOVO]: (press) => ({
    ask: { productName: press.info.nomeProdotto, insuranceNumber: press.info.numPolizza },
    requests: { renew: getRenewRequest(press), quotation: getQuotationRequest(press) },
  }),
  [BTT_PAGA_RATA]: (press) => ({
    installment: getInstalment(press),
    requests: { installment: getInstallmentRequest(press) },
  }),
  [BTT_CONCLUDI_ACQUISTO]: readPurchase,
  [BTT_RIPR_EMISSIONE]: readPurchase,
};

/** The button that the customer pressed last. Amounts are texts such as "1200,50". */
export interface AdditionalInfoModel extends Content {
  /** The policy's key. */
  id: string;
  /** Of the policy, where the customer pays by transfer. */
  agency?: AgencyModel;
}

export class AdditionalInfoModel {
  constructor({ type, additionalInfo: info }: ButtonInfo, user: UserModel, key: string) {
    Object.assign(this, { id: key, ...contents[type]?.({ type, info, user, key }) });
  }
}

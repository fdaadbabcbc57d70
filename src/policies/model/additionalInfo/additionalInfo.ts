import type { AgencyModel } from '@/access/models/agency';
import type { UserModel } from '@/access/models/user';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { ButtonInfo, InsuranceButtonModel } from '../cards/insuranceButton';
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
import { getRenewalPremium } from './renewalPremium';
import { getRenewal, type Renewal } from './renewalRecord';
import { getInstallmentRequest } from './requests/installment';
import { getQuotationRequest } from './requests/quotation';
import { getPurchaseText, getRenewalText } from './requests/webView';

/** Builders of the requests that the button's screens send. Each type of button has only some of them. */
interface ButtonRequests {
  quotation?: ReturnType<typeof getQuotationRequest>;
  webView?: (isSaleProposal?: boolean) => string;
  installment?: ReturnType<typeof getInstallmentRequest>;
}

interface Content {
  /** False if only the sale proposal can be renewed, not the policy as it is. */
  hasRenew?: boolean;
  renew?: Renewal;
  ask?: { productName?: string; insuranceNumber?: string };
  installment?: Instalment;
  requests?: ButtonRequests;
}

const readRenewal = (press: Press): Content => {
  const renew = getRenewal(press);
  return {
    hasRenew: press.type === BTT_RINNOVO,
    renew,
    requests: {
      webView: getRenewalText(press),
      installment: getInstallmentRequest(press, getRenewalPremium(renew)?.prize),
    },
  };
};

const readInstalment = (press: Press): Content => {
  const installment = getInstalment(press);
  return { installment, requests: { installment: getInstallmentRequest(press, installment.premium) } };
};

const readPurchase = (press: Press): Content => ({ requests: { webView: getPurchaseText(press) } });

const contents: Record<string, ((press: Press) => Content) | undefined> = {
  [BTT_RINNOVO]: readRenewal,
  [BTT_RINNOVO_MEF]: readRenewal,
  [BTT_CHIEDI_RINNOVO]: (press) => ({
    ask: { productName: press.info.nomeProdotto, insuranceNumber: press.info.numPolizza },
    requests: { quotation: getQuotationRequest(press) },
  }),
  [BTT_PAGA_RATA]: readInstalment,
  [BTT_CONCLUDI_ACQUISTO]: readPurchase,
  [BTT_RIPR_EMISSIONE]: readPurchase,
};

export interface PressedButton {
  /** Policy key. */
  id: string;
  info: ButtonInfo;
}

/** Data of the button that the customer pressed last. Amounts are texts such as "1200,50". */
export interface AdditionalInfoModel extends PressedButton, Content {
  /** Agency of the policy, only for payments by transfer. */
  agency?: AgencyModel;
}

export class AdditionalInfoModel {
  constructor(button: ButtonInfo, user: UserModel, key: string) {
    const { type, additionalInfo: info } = button;
    Object.assign(this, { id: key, info: button, ...contents[type]?.({ type, info, user, key }) });
  }
}

/** True if exactly this button was pressed, with the same premium and dates. */
export const isMadeFrom = (
  pressed: PressedButton | undefined,
  { key, info }: Pick<InsuranceButtonModel, 'key' | 'info'>,
) => pressed?.id === key && isDeepEqual(pressed.info, info);

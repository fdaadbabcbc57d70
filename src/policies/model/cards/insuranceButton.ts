import { showAmount } from '@/core/formatters/readAmounts';
import { localeManager } from '@/core/texts/localeManager';
import { BTT_PAGA_RATA } from '../vocabulary/buttonTypes';
import { readInfoPairs } from '../vocabulary/infoPairs';
import type { RequestRenew } from '../vocabulary/requestRenew';
import { getButtonKind } from './buttonKinds';
import type { ButtonRecord } from './insuranceRecord';

/** What a pressed button knows of its policy. */
export interface ButtonInfo {
  /** One of the `BTT_*` types, or one that the app doesn't know. */
  type: string;
  additionalInfo: Record<string, string | undefined>;
}

/** Tells the buttons of one policy apart, such as those of two open instalments, even after a reload. */
export interface ButtonId {
  type: string;
  dueDate: string;
}

/** "DD/MM/YYYY", or nothing. */
export const getDueDate = ({ additionalInfo }: ButtonInfo) =>
  additionalInfo.dataScadenzaQuota || additionalInfo.dataScadenza || '';

export const getButtonId = (info: ButtonInfo): ButtonId => ({ type: info.type, dueDate: getDueDate(info) });

/** What the customer is to do next with a policy. */
export interface InsuranceButtonModel {
  /** The policy's. */
  key: string;
  title: string;
  /** When it is due, "DD/MM/YYYY", or nothing. */
  description: string;
  info: ButtonInfo;
  renew: RequestRenew;
  installment: { label?: string; value?: string };
  btnTitle: string;
  enabled: boolean;
}

const getInstallment = (amount?: string) =>
  amount ? { label: localeManager('insurances.installmentPremium'), value: showAmount(amount) } : {};

const readButton = ({ ChiavePolizza, Tipo, InfoAddizionali }: ButtonRecord): InsuranceButtonModel => {
  const info = { type: Tipo, additionalInfo: readInfoPairs(InfoAddizionali) };
  const description = getDueDate(info);
  const isInstallment = Tipo === BTT_PAGA_RATA;
  return {
    key: ChiavePolizza,
    title: isInstallment && description ? 'Rata in scadenza' : 'Polizza in scadenza',
    description,
    info,
    installment: isInstallment ? getInstallment(info.additionalInfo.importoTotaleTitolo) : {},
    ...getButtonKind(Tipo),
  };
};

export class InsuranceButtonModel {
  constructor(record: ButtonRecord) {
    Object.assign(this, readButton(record));
  }
}

import { showAmount } from '@/core/formatters/readAmounts';
import { localeManager } from '@/core/texts/localeManager';
import { BTT_PAGA_RATA } from '../vocabulary/buttonTypes';
import { readInfoPairs } from '../vocabulary/infoPairs';
import type { RequestRenew } from '../vocabulary/requestRenew';
import { getButtonKind } from './buttonKinds';
import type { ButtonRecord } from './insuranceRecord';

/** Data of a button, as the backend sends it. */
export interface ButtonInfo {
  /** Either one of the `BTT_*` types or a type that the app doesn't know. */
  type: string;
  additionalInfo: Record<string, string | undefined>;
}

/** Identifies a button among those of its policy (there may be two open instalments), also after a reload. */
export interface ButtonId {
  type: string;
  dueDate: string;
}

/** "DD/MM/YYYY", or an empty text. */
export const getDueDate = ({ additionalInfo }: ButtonInfo) =>
  additionalInfo.dataScadenzaQuota || additionalInfo.dataScadenza || '';

export const getButtonId = (info: ButtonInfo): ButtonId => ({ type: info.type, dueDate: getDueDate(info) });

/** The next action due for a policy, such as a renewal or a payment. */
export interface InsuranceButtonModel {
  /** Policy key. */
  key: string;
  title: string;
  /** Due date, "DD/MM/YYYY", or an empty text. */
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

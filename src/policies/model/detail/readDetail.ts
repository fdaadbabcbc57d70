import { formatImport, showAmount } from '@/core/formatters/readAmounts';
import { IorpDetailExtensionModel } from '../pension/iorpDetailExtension';
import { getCreationDate } from '../rules/days';
import { getLists } from './blocks/getLists';
import type { DetailRecord } from './detailRecord';
import { readGoods } from './goods';
import { readInfoFlags } from './infoFlags';
import type { InsuranceDetailModel } from './insuranceDetail';
import { getPendingPaymentsInfo } from './payments';
import { readProduct } from './product';
import { readRegistry } from './registry';
import { readValuesSaves } from './savesValues';

/** Without this list, a policy would seem to have no vehicles and no covers. Its other lists may be missing. */
const getGoods = ({ BeniAssicurati }: DetailRecord) => {
  if (!BeniAssicurati?.ListaBeni) throw new Error('The policy has no list of insured goods');
  return BeniAssicurati.ListaBeni;
};

const readPolicy = (record: DetailRecord) => {
  const product = readProduct(record);
  const info = readInfoFlags(record.InfoAddizionali);
  const policy = {
    ...product,
    ...info,
    ...readGoods(getGoods(record), { ...product, ...info }),
    ...readRegistry(record.Anagrafica),
    creationDate: record.DataEmissione,
    validityDate: record.DataDecorrenzaPolizza ?? '',
    expiredDate: record.DataScadenzaPolizza,
    formattedExpiredDate: getCreationDate(record.DataScadenzaPolizza),
    annualPrize: record.Premio?.Importo ?? '',
    annualTax: record.Premio?.ImportoTasse,
    valuesSaves: readValuesSaves(record.CalcoloValori),
    pendingPaymentsInfo: getPendingPaymentsInfo(record.Pagamenti?.ListaPagamenti ?? []),
    funds: record.Fondi?.Fondi?.length ? record.Fondi : undefined,
  };
  return { ...policy, ...getLists(policy) };
};

const readPension = (
  { PrevidenzaComplementare: supplementaryPensionSchema }: DetailRecord,
  { iorpProduct, funds, additionalInfo, validityDate }: ReturnType<typeof readPolicy>,
) =>
  iorpProduct &&
  new IorpDetailExtensionModel({
    iorpProduct,
    funds,
    supplementaryPensionSchema,
    additionalInfo,
    validityDate,
  });

type Known = Omit<InsuranceDetailModel, 'key' | 'isActive' | 'hasMedicine'>;

export const readDetail = (record: DetailRecord): Known => {
  const policy = readPolicy(record);
  const { annualPrize, annualTax } = policy;
  return {
    ...policy,
    raw: record,
    homeNewFlowEnabled: false,
    prizeLabel: annualPrize === '' ? '-' : formatImport(annualPrize),
    taxLabel: annualTax ? `di cui tasse ${showAmount(annualTax)}` : undefined,
    iorpExtension: readPension(record, policy),
  };
};

import { findEuros } from '@/core/formatters/readAmounts';
import { capitalizeEveryFirstLetter } from '@/core/formatters/texts';
import { checkIORPProduct } from '../pension/iorpProducts';
import { getCreationDate } from '../rules/days';
import { getIcon } from '../rules/icons';
import { getInsuranceType, replaceWebLabel } from '../vocabulary/productLines';
import { setLabels } from './infoLine';
import type { InsuranceCardModel } from './insuranceCard';
import type { InsuranceRecord } from './insuranceRecord';
import { obtainPriceLabels } from './priceLine';

const getVehicle = ({ CodiceSettoreAuto: code, Marca: brand, Modello: model }: InsuranceRecord) =>
  code || brand || model ? { code, brand, model } : undefined;

const getAddress = ({ Indirizzo, Comune }: InsuranceRecord) => {
  const address = Indirizzo || Comune;
  return address ? capitalizeEveryFirstLetter(address) : undefined;
};

const readInfo = ({ InfoAddizionali }: InsuranceRecord) => {
  const find = (key: string) => InfoAddizionali?.find(({ Chiave }) => Chiave === key)?.Valore;
  return {
    iorpProduct: checkIORPProduct(find('codicetipoContratto')),
    agencyCode: find('codiceAgenziaStandard'),
    linkTypePassRe: find('codiceTipoLegameTamiro'),
    isCuralisProduct: find('prodottoCuralis') === 'true',
    redemptionValue: findEuros(find('valoreRiscatto')),
  };
};

const readPolicy = (record: InsuranceRecord) => {
  const labelWebType = replaceWebLabel(record.EtichettaWeb);
  const type = getInsuranceType(labelWebType);
  return {
    id: record.ChiavePolizza,
    title: record.NicknamePolizza ?? record.NomeProdotto,
    insuranceNumber: record.NumeroPolizza,
    productCode: record.CodiceProdotto,
    productLumoCode: record.CodiceLumo,
    labelWebType,
    type,
    icon: getIcon(type, record.CodiceSettoreAuto),
    isActive: record.InVigore,
    sector: record.Settore,
    price: findEuros(record.PremioLordoAnnuo),
    heapPrize: findEuros(record.CumuloPremi),
    plate: record.Targa,
    address: getAddress(record),
    code: record.CodiceRamoPolizza,
    creationDate: getCreationDate(record.DataDecorrenza),
    expiredDateJson: record.DataScadenza,
    vehicle: getVehicle(record),
    codeBlackBox: record.CodiceTipoScatolaNera,
    ...readInfo(record),
  };
};

export const readCard = (record: InsuranceRecord): InsuranceCardModel => {
  const policy = readPolicy(record);
  return {
    ...policy,
    ...obtainPriceLabels(policy),
    ...setLabels(policy),
    warning: false,
    documentLock: false,
  };
};

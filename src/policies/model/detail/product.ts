import { getIcon } from '../rules/icons';
import { BlackBoxType } from '../vocabulary/blackBoxType';
import { getInsuranceType, getSector, replaceWebLabel } from '../vocabulary/productLines';
import { Sector } from '../vocabulary/sectors';
import type { DetailRecord } from './detailRecord';
import { checkPrevinet } from './previnet';
import { getButtonsOD } from './refundLinks';

const CONTRACTING_PARTY = 'CONTRAENTE';

const getBlackBox = (text?: string) => {
  if (!text) return undefined;
  return text.toLowerCase().includes('octo') ? BlackBoxType.octo : BlackBoxType.viasat;
};

/** Reads the product, and the role of the customer in the contract. */
export const readProduct = (record: DetailRecord) => {
  const labelWebType = replaceWebLabel(record.EtichettaWeb);
  const type = getInsuranceType(labelWebType);
  const sector = getSector(record.Settore);
  const isInsured = record.TipoLegame !== CONTRACTING_PARTY;
  return {
    number: record.NumeroPolizza ?? '',
    AIANumber: record.NumeroPolizzaAIA,
    name: record.NicknamePolizza ?? record.NomeProdotto,
    productName: record.NomeProdotto,
    productCode: record.CodiceTariffa,
    productLumoCode: record.CodiceLumo,
    subAgency: record.SubAgenzia,
    labelWebType,
    type,
    sector,
    icon: getIcon(type, record.CodiceSettoreAuto),
    isInsured,
    isArdeno: isInsured && sector === Sector.v,
    isPrevinet: checkPrevinet(record.CodiceTariffa),
    vehicleTypeCode: record.CodiceSettoreAuto,
    blackBox: getBlackBox(record.DescrizioneTipoScatolaNera),
    hasTowTruck: Boolean(record.MostraCarroattrezzi),
    buttonsOD: getButtonsOD(record.ListaPulsantiOD),
  };
};

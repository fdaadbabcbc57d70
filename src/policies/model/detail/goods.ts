import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { readEach } from '@/core/backend/readEach';
import { capitalizeEveryFirstLetter } from '@/core/formatters/texts';
import { InsuranceGuaranteeModel } from '../guarantees/insuranceGuarantee';
import type { GoodRecord } from './detailRecord';

/** Splits "FIAT PANDA, GA123BC", or a plate without a model. */
const splitPlate = (text: string) => {
  const comma = text.lastIndexOf(',');
  return { model: text.slice(0, Math.max(comma, 0)).trim(), plate: text.slice(comma + 1).trim() };
};

const getPlate = (text?: string) => splitPlate(text ?? '').plate;

const getPlateAndModel = (goods: GoodRecord[]) => {
  const vehicles = goods.flatMap(({ MarcaModelloOTarga: text }) => (text ? [splitPlate(text)] : []));
  return vehicles.length ? vehicles : undefined;
};

/** Guarantees of all goods, each with the plate of its good. */
const getInsuranceGuaranteesFromAssetsList = (goods: GoodRecord[]) =>
  goods.flatMap(({ RamiGaranzie, MarcaModelloOTarga }) =>
    readEach(
      RamiGaranzie ?? [],
      (branch) => new InsuranceGuaranteeModel(branch, getPlate(MarcaModelloOTarga)),
    ),
  );

const getGuaranteesFrom = (guarantees: InsuranceGuaranteeModel[]) =>
  [...new Set(guarantees.map(({ plate }) => plate))].map((plate) => ({
    plate,
    values: guarantees.filter((guarantee) => guarantee.plate === plate),
  }));

const covers = (guarantees: InsuranceGuaranteeModel[], ...words: string[]) =>
  guarantees.some(({ name }) => words.some((word) => name.toLowerCase().includes(word)));

/** Some names end with ";". */
const getNames = (goods: GoodRecord[]) =>
  goods.flatMap(({ NomeAssicurato }) => NomeAssicurato?.trim().replace(';', '') || []);

/** Names are shown only if every good has one. */
const getInsurades = (goods: GoodRecord[]) => {
  const names = getNames(goods);
  return names.length && names.length === goods.length ? names.map(capitalizeEveryFirstLetter) : undefined;
};

interface Policy {
  type: InsuranceTypes;
  isCuralisProduct: boolean;
}

/** Reads the insured goods: names, addresses, vehicles and guarantees. */
export const readGoods = (goods: GoodRecord[], { type, isCuralisProduct }: Policy) => {
  const vehicles = getPlateAndModel(goods);
  const guarantees = getInsuranceGuaranteesFromAssetsList(goods);
  const addresses = goods.flatMap(({ Indirizzo }) => Indirizzo ?? []);
  return {
    assetsList: goods,
    insureds: getInsurades(goods),
    familyData: isCuralisProduct && goods.length ? getNames(goods) : undefined,
    address: addresses.find(Boolean),
    addresses: type === InsuranceTypes.home ? addresses : [],
    plates: vehicles?.map(({ plate }) => plate),
    models: vehicles?.map(({ model }) => model),
    numberOfPlates: vehicles?.length,
    guarantees: getGuaranteesFrom(guarantees),
    glasses: covers(guarantees, 'cristall'),
    kasko: covers(guarantees, 'guasti', 'kasko'),
  };
};

import { isLusentaBuild } from '@/core/configuration/native';
import { capitalizeEveryFirstLetter } from '@/core/formatters/texts';
import type { FundRecord, FundsRecord } from '../detail/detailRecord';
import { FundsCodes } from './fundsCodes';
import { IORPProducts } from './iorpProducts';

/** Value of a fund that the backend doesn't know. */
export const MISSING = '-1';

export interface IorpFund {
  code: string;
  title: string;
  percentage?: string;
}

const unlessMissing = (value?: string) => (value === MISSING ? undefined : value);

const mapFund = ({ CodiceFondo, DescrizioneFondo, Percentuale }: FundRecord): IorpFund => ({
  code: CodiceFondo,
  title: capitalizeEveryFirstLetter(unlessMissing(DescrizioneFondo) ?? ''),
  percentage: unlessMissing(Percentuale),
});

const getFunds = (record?: FundsRecord) => record?.Fondi?.map(mapFund) ?? [];

/** This product has a single fund, which the backend doesn't send. */
export const isStaticIorpProduct = (product: string) => product === IORPProducts.orbiselTax;

const getStaticFund = () => [
  mapFund({
    ...(isLusentaBuild()
      ? { CodiceFondo: FundsCodes.lusentaLineaPrevidenza, DescrizioneFondo: 'LUSENTA LINEA PREVIDENZA' }
      : { CodiceFondo: FundsCodes.fondoPrevidenzaCorvena, DescrizioneFondo: 'FONDO PREVIDENZA CORVENA' }),
    Percentuale: '100',
  }),
];

/** Funds that a pension is invested in. */
export const getPensionFunds = (product: string, record?: FundsRecord) =>
  isStaticIorpProduct(product) ? getStaticFund() : getFunds(record);

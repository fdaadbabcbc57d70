/*
 * Builds a company's pension samples by replacing the funds in the standard pension's detail. The
 * fund pairs are keyed by company code, so the same list of policies shows each company its own
 * funds, while the balanced fund is shared.
 */
import { FundsCodes } from '@/policies/model/pension/fundsCodes';
import type { Company } from '../../people';
import type { PolicySample } from '../policies/policies';
import { lifeProducts } from '../products/life';

const prudent = {
  '1': { CodiceFondo: FundsCodes.corvenaLineaPrudente, DescrizioneFondo: 'CORVENA LINEA PRUDENTE' },
  '3': { CodiceFondo: FundsCodes.lusentaLineaPrudente, DescrizioneFondo: 'LUSENTA LINEA PRUDENTE' },
};

const future = {
  '1': { CodiceFondo: FundsCodes.corvenaLineaFuturo, DescrizioneFondo: 'CORVENA LINEA FUTURO' },
  '3': { CodiceFondo: FundsCodes.lusentaLineaFuturo, DescrizioneFondo: 'LUSENTA LINEA FUTURO' },
};

const balanced = { CodiceFondo: FundsCodes.lineaBilanciataEtica, DescrizioneFondo: 'LINEA BILANCIATA ETICA' };

/**
 * Spread before `Fondi` below, so the new funds replace the standard ones and the other detail
 * fields stay.
 */
const { detail } = lifeProducts.pension;
/** Splits the investment equally between the funds. */
const investedIn = (...funds: object[]) => {
  // Two funds get "50" each and one gets "100". Without funds the division gives Infinity, but no
  // fund is there to receive it.
  const Percentuale = String(100 / funds.length);
  return {
    detail: { ...detail, Fondi: { Fondi: funds.map((fund) => ({ ...fund, Percentuale })) } as never },
  };
};

/** A company's pensions, with different funds and durations. */
export const pensionsOf = (company: Company): PolicySample[] => [
  { product: 'openPension', name: 'Fondo Aperto', ...investedIn(balanced) },
  { product: 'pension', name: 'Pensione Due Linee', ...investedIn(prudent[company], future[company]) },
  { product: 'pension', name: 'Pensione Prudente', ...investedIn(prudent[company]) },
  { product: 'taxPension' },
  { product: 'openPension', name: 'Fondo Giovane', lastsDays: 9300 },
  { product: 'openPension', name: 'Fondo Senza Linee', ...investedIn() },
];

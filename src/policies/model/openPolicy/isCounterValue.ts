import type { DetailRecord } from '../detail/detailRecord';
import { readInfoPairs } from '../vocabulary/infoPairs';

/** Whether the backend follows what this savings policy is worth. */
export const isCounterValue = ({ InfoAddizionali }: Pick<DetailRecord, 'InfoAddizionali'>) => {
  const info = readInfoPairs(InfoAddizionali);
  return (
    info.contoPolizzaCash === 'true' || Boolean(info.tipoProdottoZepta && info.codiceTrascodificaProdotto)
  );
};

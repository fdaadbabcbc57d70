import type { DetailRecord } from '../detail/detailRecord';
import { readInfoPairs } from '../vocabulary/infoPairs';

/** True if the backend has a chart of this savings policy's value. */
export const isCounterValue = ({ InfoAddizionali }: Pick<DetailRecord, 'InfoAddizionali'>) => {
  const info = readInfoPairs(InfoAddizionali);
  return (
    info.contoPolizzaCash === 'true' || Boolean(info.tipoProdottoZepta && info.codiceTrascodificaProdotto)
  );
};

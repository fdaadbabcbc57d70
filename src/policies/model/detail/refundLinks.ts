import type { DetailRecord } from './detailRecord';

const APERTURA_RIMBORSO = 'APERTURA_RIMBORSO';
const CONSULTAZIONE_RIMBORSI = 'CONSULTAZIONE_RIMBORSI';

/** Web pages to request refunds of health costs and to follow them. */
export const getButtonsOD = (links: DetailRecord['ListaPulsantiOD']) => {
  const find = (code: string) => links?.find(({ Codice }) => Codice === code)?.Url;
  const openAccident = find(APERTURA_RIMBORSO);
  const consultAccident = find(CONSULTAZIONE_RIMBORSI);
  return openAccident || consultAccident ? { openAccident, consultAccident } : undefined;
};

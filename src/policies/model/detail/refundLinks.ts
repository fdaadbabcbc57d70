import type { DetailRecord } from './detailRecord';

const APERTURA_RIMBORSO = 'APERTURA_RIMBORSO';
const CONSULTAZIONE_RIMBORSI = 'CONSULTAZIONE_RIMBORSI';

/** Where refunds of health costs are asked for, and followed. */
export const getButtonsOD = (links: DetailRecord['ListaPulsantiOD']) => {
  const find = (code: string) => links?.find(({ Codice }) => Codice === code)?.Url;
  const openAccident = find(APERTURA_RIMBORSO);
  const consultAccident = find(CONSULTAZIONE_RIMBORSI);
  return openAccident || consultAccident ? { openAccident, consultAccident } : undefined;
};

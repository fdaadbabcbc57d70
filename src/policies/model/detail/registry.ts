import { withoutBlanks } from '@/core/formatters/texts';
import type { DetailRecord } from './detailRecord';

/** Reads values that the backend sends only as rows to display. */
export const readRegistry = (registry: DetailRecord['Anagrafica']) => {
  const find = (isWanted: (text: string) => boolean) =>
    registry?.ListaValori?.find(({ Testo = '' }) => isWanted(Testo))?.Valore;
  return {
    registry,
    fraction: find((text) => text === 'Frazionamento'),
    suspensionDate: find((text) => withoutBlanks(text).toLowerCase() === 'datasospensionepolizza'),
  };
};

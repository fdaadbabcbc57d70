import { withoutBlanks } from '@/core/validators/contacts';
import type { DetailRecord } from './detailRecord';

/** The backend lists these among the rows that the app only shows. */
export const readRegistry = (registry: DetailRecord['Anagrafica']) => {
  const find = (isWanted: (text: string) => boolean) =>
    registry?.ListaValori?.find(({ Testo = '' }) => isWanted(Testo))?.Valore;
  return {
    registry,
    fraction: find((text) => text === 'Frazionamento'),
    suspensionDate: find((text) => withoutBlanks(text).toLowerCase() === 'datasospensionepolizza'),
  };
};

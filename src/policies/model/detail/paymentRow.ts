import { formatImport } from '../rules/amounts';

/** An amount as it is shown; words stay as they are. */
export const readAmount = (Importo: string) => {
  const isNumber = !Number.isNaN(Number(Importo.replaceAll('.', '').replace(',', '.')));
  return isNumber ? (formatImport(Importo) ?? 'n/d') : Importo;
};

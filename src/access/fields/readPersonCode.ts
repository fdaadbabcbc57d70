import { isFiscalCode } from '@/core/validators/fiscalCode';

/** Whatever isn't a fiscal code in full counts as a VAT number. Each call settles both. */
export const readPersonCode = (code: string) =>
  isFiscalCode(code) ? { fiscalCode: code, pIva: undefined } : { fiscalCode: undefined, pIva: code };

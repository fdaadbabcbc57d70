import { isFiscalCode } from '@/core/validators/fiscalCode';

/**
 * Everything but a complete fiscal code counts as a VAT number. The result always has both keys, so that it
 * clears the other one.
 */
export const readPersonCode = (code: string) =>
  isFiscalCode(code) ? { fiscalCode: code, pIva: undefined } : { fiscalCode: undefined, pIva: code };

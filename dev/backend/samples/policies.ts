/*
 * Creates a policy's card record and its button from a product and a holder. All dates are derived
 * from one number, the days until expiry, so the card and the button agree. The key built from
 * company, agency and code links the two.
 */
import type { Company } from '../people';
import { inDays, shownInDays } from './days';
import { productOf, type ProductName } from './products';

/** In force, archived, or proposed and not bought yet. */
export type PolicyState = 'V' | 'A' | 'P';

/**
 * Unlike the shared helper in pairs.ts, this one keeps every entry, so values must be defined.
 */
const pairs = (values: Record<string, string>) =>
  Object.entries(values).map(([Chiave, Valore]) => ({ Chiave, Valore }));

interface Holder {
  company: Company;
  code: string;
  agency: string;
}

const INSTALMENT = '106,20';

/**
 * The product's insured fields are spread last and override the generated ones. The button depends
 * on the product alone, whatever the state.
 */
export const createPolicy = (
  { company, code, agency }: Holder,
  name: ProductName,
  state: PolicyState,
  index: number,
) => {
  const product = productOf(name);
  // Archived policies ignore the product's term: they expired 400 days ago and, with a term of 365
  // days, began 765 days ago.
  const expiresInDays = state === 'A' ? -400 : product.expiresInDays;
  // The index is appended to the holder's code, so it must differ between policies of one holder
  // and agency.
  const ChiavePolizza = `${company}/${agency}/${code}${index}`;
  return {
    product: name,
    state,
    record: {
      ChiavePolizza,
      NumeroPolizza: `${agency}/${code}${index}`,
      NomeProdotto: product.name,
      CodiceProdotto: product.codes[company],
      EtichettaWeb: product.label,
      Settore: product.sector,
      InVigore: state === 'V',
      PremioLordoAnnuo: product.premium,
      DataDecorrenza: inDays(expiresInDays - 365),
      DataScadenza: inDays(expiresInDays),
      InfoAddizionali: pairs({ codiceAgenziaStandard: agency, ...product.info }),
      ...product.insured,
    },
    button: product.button && {
      ChiavePolizza,
      Tipo: product.button,
      InfoAddizionali: pairs({
        dataScadenza: shownInDays(expiresInDays),
        ...(product.button === 'BTT_PAGA_RATA' && {
          dataScadenzaQuota: shownInDays(20),
          importoTotaleTitolo: INSTALMENT,
        }),
      }),
    },
  };
};

export type Policy = ReturnType<typeof createPolicy>;

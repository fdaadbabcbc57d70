/*
 * Combines a product, a sample's overrides and a holder into a complete policy: card, detail and
 * button. The order matters, since the detail and the button read the finished card. The days
 * until expiry are passed to both, so all dates agree.
 */
import type { InsuranceRecord } from '@/policies/model/cards/insuranceRecord';
import type { Company } from '../../people';
import { createButton } from './buttons';
import { isoDateIn } from '../days';
import { createDetail } from './details';
import { pairs } from '../pairs';
import { productOf, tariffOf, type ProductName } from '../products';
import type { Product } from '../products/product';

/** In force, archived, or offered but not bought yet. */
export type PolicyState = 'V' | 'A' | 'P';

/** A sample policy, which can override fields of its product. */
export interface PolicySample extends Partial<Product> {
  /**
   * Selects the product to start from. A different title goes in `name`, one of the inherited
   * fields.
   */
  product: ProductName;
  /** The customer's own agency by default. */
  agency?: string;
  /** Overrides texts of the policy's button. */
  info?: Record<string, string>;
  hasEveryDocument?: true;
}

interface Holder {
  company: Company;
  code: string;
  name: string;
  /**
   * Used for policies whose sample names no agency.
   */
  agency: string;
}

/**
 * The index becomes the end of the policy's number and key, so it must be unique among a holder's
 * policies at one agency.
 */
export const createPolicy = (
  holder: Holder,
  { product: name, agency = holder.agency, info: buttonInfo, hasEveryDocument, ...own }: PolicySample,
  state: PolicyState,
  index: number,
) => {
  const { company, code } = holder;
  // The merge is shallow: a sample's `detailInfo` or `card` replaces the product's entirely. Here
  // `name` is the product's key, while a sample's own title is in `own`.
  const product = { ...productOf(name), ...own };
  const { premium, lastsDays = 365, button } = product;
  // Archived policies expired 400 days ago, whatever the product or the sample says.
  const expiresInDays = state === 'A' ? -400 : product.expiresInDays;
  const info = { codiceAgenziaStandard: agency, ...product.cardInfo };

  // The card's overrides come last, so a plate set there also reaches the button and the claims.
  const record: InsuranceRecord & { NumeroPolizza: string } = {
    ChiavePolizza: `${company}/${agency}+${code}${index}`,
    NumeroPolizza: `${agency}/${code}${index}`,
    NomeProdotto: product.name,
    CodiceProdotto: product.codes[company],
    EtichettaWeb: product.label,
    Settore: product.sector,
    InVigore: state === 'V',
    PremioLordoAnnuo: premium,
    DataDecorrenza: isoDateIn(expiresInDays - lastsDays),
    DataScadenza: isoDateIn(expiresInDays),
    InfoAddizionali: pairs(info),
    ...product.card,
  };
  // Uses the merged product, so that a sample's own tariffs count.
  const tariff = tariffOf(product, company);

  return {
    product: name,
    state,
    record,
    detail: createDetail(product, record, { holder: holder.name, agency, tariff, expiresInDays, info }),
    hasEveryDocument,
    /** Changes with the customer's requests. */
    button:
      state === 'V' && button
        ? createButton(button, record, { agency, expiresInDays, premium, info: buttonInfo })
        : undefined,
  };
};

export type Policy = ReturnType<typeof createPolicy>;

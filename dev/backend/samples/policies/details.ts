/*
 * Creates the detail of a policy from its product, its card and the contract's data. Names, codes
 * and dates are copied from the card, so whatever the card overrides shows up here too. Payments
 * and the price exist only if the product has a premium.
 */
import type { InsuranceRecord } from '@/policies/model/cards/insuranceRecord';
import type { DetailRecord, PaymentRecord } from '@/policies/model/detail/detailRecord';
import { amountText } from '../amounts';
import { isoDateIn } from '../days';
import { pairs } from '../pairs';
import type { Product } from '../products/product';

/**
 * Instalments lie two and one of these before the expiry. With 200 days left, the first was paid
 * 164 days ago and the second is due in 18. With 182 days or fewer, both are paid.
 */
const HALF_YEAR = 182;

/** Two instalments, one of them still due. */
const paymentsOf = (premium: number, expiresInDays: number): PaymentRecord[] =>
  [
    [expiresInDays - 2 * HALF_YEAR, 'PAGATO'],
    [expiresInDays - HALF_YEAR, expiresInDays > HALF_YEAR ? 'DA PAGARE' : 'PAGATO'],
  ].map(([days, StatoPagamento]) => ({
    DataPagamento: isoDateIn(Number(days)),
    Importo: amountText(premium / 2),
    TipoPagamento: 'Bonifico',
    StatoPagamento: String(StatoPagamento),
  }));

/**
 * The product's own entries come last, so a registry with Frazionamento replaces the half-yearly
 * default.
 */
const registryOf = (product: Product, holder: string) =>
  Object.entries({
    Contraente: holder,
    ...(product.premium && { Frazionamento: 'Semestrale' }),
    ...product.registry,
  }).map(([Testo, Valore]) => ({ Testo, Valore }));

interface Contract {
  holder: string;
  agency: string;
  tariff: string;
  expiresInDays: number;
  /**
   * The same texts as on the card; the product's detailInfo can override them.
   */
  info: Record<string, string>;
}

/**
 * The fields of product.detail are spread last and replace whole values. An InfoAddizionali given
 * there would discard the generated list instead of extending it.
 */
export const createDetail = (
  product: Product,
  card: InsuranceRecord,
  { holder, agency, tariff, expiresInDays, info }: Contract,
): DetailRecord => {
  const { premium } = product;
  const NumeroPolizza = card.NumeroPolizza ?? '';
  // Removing the slash turns 100/20003 into AIA10020003. Taxes are 12.5% of the premium, so 25 for
  // a premium of 200.
  return {
    NumeroPolizza,
    NumeroPolizzaAIA: `AIA${NumeroPolizza.replace('/', '')}`,
    NomeProdotto: card.NomeProdotto,
    CodiceProdotto: card.CodiceProdotto,
    CodiceTariffa: tariff,
    CodiceLumo: card.CodiceLumo,
    CodiceAgenziaPolizza: agency,
    EtichettaWeb: card.EtichettaWeb,
    Settore: card.Settore,
    CodiceSettoreAuto: card.CodiceSettoreAuto,
    DataEmissione: card.DataDecorrenza,
    DataDecorrenzaPolizza: card.DataDecorrenza,
    DataScadenzaPolizza: card.DataScadenza,
    TipoLegame: 'CONTRAENTE',
    InfoAddizionali: pairs({ polizzaSingola: 'true', ...info, ...product.detailInfo }),
    BeniAssicurati: { ListaBeni: product.goods },
    Premio: premium ? { Importo: amountText(premium), ImportoTasse: amountText(premium * 0.125) } : undefined,
    Pagamenti: { ListaPagamenti: premium ? paymentsOf(premium, expiresInDays) : [] },
    Anagrafica: { ListaValori: registryOf(product, holder) },
    ...product.detail,
  };
};

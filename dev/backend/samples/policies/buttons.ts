/*
 * Builds the button records that carry the texts for the next action on a policy. General texts
 * come first, then those of the button's type, then the caller's overrides, and a later value
 * replaces an earlier one with the same key. The helper pairs then drops undefined values, so a
 * policy without a plate or an address simply has no such entry.
 */
import type { ButtonRecord, InsuranceRecord } from '@/policies/model/cards/insuranceRecord';
import { findAgency } from '../access/agencies';
import { amountText } from '../amounts';
import { displayDateIn } from '../days';
import { pairs } from '../pairs';
import type { ButtonType } from '../products/product';

interface Offer {
  agency: string;
  /**
   * Counted from today; negative if the policy has already expired.
   */
  expiresInDays: number;
  /**
   * Counts as 0 if missing, so amounts are still written.
   */
  premium?: number;
  /** Overrides the generated texts. */
  info?: Record<string, string>;
}

const NEXT_INSTALMENT = 20;
const YEAR = 365;

/** Texts that only some types of buttons have. */
const extraTexts = ({ expiresInDays, premium = 0 }: Offer): Partial<Record<ButtonType, object>> => {
  // A renewal moves dataScadenza a year on, while dataScadenzaQuota takes the current expiry.
  const renewed = displayDateIn(expiresInDays + YEAR);
  const proposal = {
    dataScadenzaQuota: displayDateIn(expiresInDays),
    dataScadenza: renewed,
    bozzaTvVendibile: 'true',
    impQuietanza2: amountText(premium * 0.9),
    dataScadenza2: renewed,
  };
  // Texts are computed for these types on every call and one entry is picked. Other types find
  // nothing, and spreading undefined adds nothing. For a premium of 200, BTT_PAGA_RATA replaces
  // the total of 200 with 100, and a renewal adds a second price of 180.
  return {
    BTT_RINNOVO: proposal,
    BTT_RINNOVO_MEF: proposal,
    BTT_PAGA_RATA: {
      dataScadenzaQuota: displayDateIn(NEXT_INSTALMENT),
      importoTotaleTitolo: amountText(premium / 2),
    },
  };
};

/** Creates the button for the next action on a policy, with all data that the action needs. */
export const createButton = (type: ButtonType, policy: InsuranceRecord, offer: Offer): ButtonRecord => {
  const { agency, expiresInDays, premium = 0, info } = offer;
  // An unknown agency leaves both undefined, so the button has no agent and no IBAN.
  const { Iban, Agenti } = findAgency(agency) ?? {};
  return {
    ChiavePolizza: policy.ChiavePolizza,
    Tipo: type,
    InfoAddizionali: pairs({
      nomeProdotto: policy.NomeProdotto,
      descrizioneProdotto: policy.NomeProdotto,
      bene: policy.Targa ?? policy.Indirizzo,
      numPolizza: policy.NumeroPolizza,
      polizzaEstesa: extendedNumberOf(policy),
      ramoOrdinamento: '30',
      agenziaPolizza: agency,
      NomeAgente: Agenti?.[0],
      iban: Iban,
      canalePolizza: 'TRADIZIONALE',
      fasciaRinnovo: '2',
      originePolizza: '3',
      CodiceAzione: '12',
      CodiceCanale: '004',
      CodicePortafoglio: 'PC',
      bloccoIncasso: 'false',
      dataDecorrenza: displayDateIn(expiresInDays - YEAR),
      dataScadenza: displayDateIn(expiresInDays),
      ggMora: '15',
      premioLordoAnnuo: amountText(premium),
      impQuietanza: amountText(premium),
      importoTotaleTitolo: amountText(premium),
      ...extraTexts(offer)[type],
      ...info,
    }),
  };
};

/** Format of the policy number in renewals and their prices. */
export const extendedNumberOf = ({ NumeroPolizza = '' }: InsuranceRecord) => NumeroPolizza.replace('/', '01');

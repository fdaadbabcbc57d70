import type { Amount } from '@/core/formatters/readAmounts';
import { logEvent } from '@/platform/thirdParty/analytics';
import { formattedString, logInteraction } from './interaction';
import { logPolicyEvent, type StoreDispatch } from './policyEvent';

export enum AnalayticsInsEvent {
  editName = 'modifica_nome',
  manage = 'gestisci_polizza',
  renew = 'rinnova',
  askRenewal = 'richiesta_rinnovo',
  request = 'richiesta',
}

export enum OpenAccidentType {
  onlyMe = 'sinistro_auto_solo_io',
  withOther = 'sinistro_auto_altri_veicoli',
  home = 'sinistro_casa',
  otherFamily = 'sinistro_famiglia',
  otherAuto = 'sinistro_auto',
  otherHome = 'sinistro_casa',
  otherTravel = 'sinistro_viaggi',
}

export enum CopyEventActionSpecifierType {
  beneficiary = 'copia_beneficiario',
  iban = 'copia_iban',
  causal = 'copia_causale',
  tranfer = 'copia_bonifico',
}

enum CopyEventActionPrefix {
  additionalPayment = 'versamento_aggiuntivo',
  saleRenewal = 'vendita_rinnovo',
}

/** Analytics groups policies by these families, not by their web category. */
const WEBLABEL: Record<string, string> = {
  PER_LA_PREVIDENZA_COMPLEMENTARE: 'risparmio',
  PER_IL_RISPARMIO: 'risparmio',
  PER_IL_RISPARMIO_E_L_INVESTIMENTO: 'risparmio',
  PER_LA_PERSONA_E_LA_FAMIGLIA: 'famiglia',
  PER_L_IMPRESA: 'famiglia',
  PER_LA_CASA: 'casa',
  PER_L_AUTO: 'auto',
  PER_I_VIAGGI: 'viaggi',
  PER_LA_PROFESSIONE: 'famiglia',
};

const familyOf = (webCategory: string) => WEBLABEL[webCategory] ?? 'altro';

interface DetailCTA {
  insuranceKey: string;
  event: string;
  price: Amount;
  dispatch: StoreDispatch;
}

const insuranceEvent = (ID: string, Premio: Amount, Azione: string, dispatch?: StoreDispatch) =>
  logPolicyEvent({ ID, Azione, Premio }, dispatch);

export const InsuranceEvents = {
  onPressGeneralInsurance: (webCategory: string) =>
    logInteraction(`click_dettaglio_polizza/${familyOf(webCategory)}`),

  setHomeTab: (title: string) => logInteraction(`click_polizza_homepage/${formattedString(title)}`),

  setGuarantee: (name: string) => logInteraction(`click_garanzia_polizza/${formattedString(name)}`),

  insuranceEvent,
  manageInsuranceEvent: insuranceEvent,

  detailCTAEvent: ({ insuranceKey, event, price, dispatch }: DetailCTA) =>
    insuranceEvent(insuranceKey, price, event, dispatch),

  downloadFile: (title: string) => logEvent('download', { nome_file: formattedString(title) }),

  setFilter: (filter: string) =>
    logEvent('filtro_preventivatore', {
      filtro: formattedString(filter === 'all' ? 'tutte le categorie' : filter),
    }),

  onViewChartEvent: (ID: string, Premio: Amount, dispatch: StoreDispatch) =>
    insuranceEvent(ID, Premio, 'visualizza_quotazioni', dispatch),

  onViewInsureds: (ID: string, Premio: Amount, dispatch: StoreDispatch) =>
    insuranceEvent(ID, Premio, 'visualizza_assicurati', dispatch),

  accidentOnPressEvent: (webCategory: string, ID_sinistro: string, status: string) =>
    logEvent('archivio_sinistri', {
      Tipo_sinistro: `sinistro_${familyOf(webCategory)}`,
      ID_sinistro,
      Status_sinistro: formattedString(status),
    }),

  openAccidentConfirm: (type: OpenAccidentType, ID_sinistro: string) =>
    logEvent('richiesta_apertura_sinistri', { Tipo_sinistro: type, ID_sinistro }),

  onAdditionalPaymentCopyEventPress: (
    ID: string,
    Premio: Amount,
    specifier: CopyEventActionSpecifierType,
    dispatch: StoreDispatch,
  ) => insuranceEvent(ID, Premio, `${CopyEventActionPrefix.additionalPayment}/${specifier}`, dispatch),

  onSaleRenewalCopyEventPress: (
    ID: string,
    Premio: Amount,
    Importo: Amount,
    specifier: CopyEventActionSpecifierType,
    dispatch: StoreDispatch,
  ) => {
    const Azione = `${CopyEventActionPrefix.saleRenewal}/${specifier}`;
    logPolicyEvent({ ID, Azione, Premio, Importo }, dispatch);
  },

  onSendEmailBriefSuccess: (encryptedID: string, Premio: Amount, Importo: Amount) => {
    const Azione = `${CopyEventActionPrefix.saleRenewal}/email_riepilogo`;
    logPolicyEvent({ ID: encryptedID, Azione, Premio, Importo });
  },

  onRedemptionSuccess: (encryptedID: string, Premio: Amount, Importo: Amount) =>
    logPolicyEvent({ ID: encryptedID, Azione: 'riscatto', Premio, Importo }),

  onPlanManagementSuccess: (encryptedID: string, Premio: Amount, Importo: Amount) =>
    logPolicyEvent({ ID: encryptedID, Azione: 'gestione_piano', Premio, Importo }),
};

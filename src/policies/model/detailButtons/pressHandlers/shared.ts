import type { AgencyModel } from '@/access/models/agency';
import { partnerSites } from '@/core/configuration/partnerSites';
import { openPhone } from '@/core/links/contacts';
import { openUrl } from '@/core/links/openUrl';
import { navigateTo } from '@/core/navigation/navigator';
import type { EmployeePolicy, RouteParams } from '@/core/navigation/routeParams';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import type { InsuranceDetailModel } from '../../detail/insuranceDetail';
import { CardType } from '../../vocabulary/cardType';
import { Reg41 } from '../../vocabulary/policyRequests';
import { getBlackBoxUrl } from '../blackBoxPage';

export interface PressedDetailButton {
  type: CardType;
  insurance: InsuranceDetailModel;
  /** Missing until it has loaded. */
  agency?: AgencyModel;
  isEmployeeAgency: boolean;
}

export type PressHandlers = Partial<Record<CardType, (pressed: PressedDetailButton) => void>>;

type Form = Pick<RouteParams['Requests'], 'type' | 'title' | 'description'>;

const freeText =
  'Inserisci il testo della tua richiesta. Se lo ritieni utile, puoi anche allegare dei documenti.';

/** The request form for everything without a form of its own. */
export const otherRequest = {
  type: Reg41.otherRequest,
  title: 'Altre richieste',
  description: freeText,
} satisfies Form;

const suspensionText =
  'Per richiedere la sospensione della polizza indica la data a partire dalla quale vuoi sospendere la copertura relativa alla tua polizza.\n' +
  'Ricorda che a partire dalla data di sospensione la copertura della polizza non ha più alcun effetto.';

/** Opens a free-text request to the policy's agency. */
const openAgencyRequest =
  (form: Form) =>
  ({ insurance, agency }: PressedDetailButton) =>
    navigateTo(Screens.requests, {
      ...form,
      insuranceNumber: insurance.number,
      insuranceAgencyCode: agency?.agencyCode,
    });

/** Opens a free-text request about a pension. It creates a ticket instead of a message to the agency. */
const openTicket =
  (form: Form) =>
  ({ insurance }: PressedDetailButton) =>
    navigateTo(Screens.requests, {
      ...form,
      insuranceNumber: insurance.number,
      iorpProduct: insurance.iorpProduct,
    });

type FormOfPolicy = {
  [Name in ScreenName]: EmployeePolicy extends RouteParams[Name] ? Name : never;
}[ScreenName];

/** Passes the policy and its agency on, so that the form keeps them if another policy is opened meanwhile. */
export const openForm =
  (screen: FormOfPolicy) =>
  ({ insurance, agency }: PressedDetailButton) =>
    navigateTo(screen, { policy: insurance, agencyCode: agency?.agencyCode });

/** Press handlers by button. `getSpecificPressHandlers` overrides some of them. */
export const commonPressHandlers: PressHandlers = {
  [CardType.renew]: ({ insurance }) =>
    navigateTo(Screens.askRenewRequest, { insuranceKey: insurance.key, disabled: false }),
  [CardType.sospension]: openAgencyRequest({
    type: Reg41.sospensionReactivation,
    title: 'Sospensione o riattivazione',
    description: suspensionText,
  }),
  [CardType.otherRequest]: openAgencyRequest(otherRequest),
  [CardType.additionalPayment]: openAgencyRequest({
    type: Reg41.additionPayment,
    title: 'Versamento aggiuntivo',
    description: freeText,
  }),
  [CardType.redemption]: openAgencyRequest({
    type: Reg41.redemption,
    title: 'Richiesta riscatto',
    description: freeText,
  }),
  [CardType.openAccident]: ({ insurance: { type, number, key } }) =>
    navigateTo(Screens.openAccidentDetail, { type, insuranceNumber: number, insuranceId: key }),
  [CardType.connectedAccidents]: () => navigateTo(Screens.relatedAccidents),
  [CardType.clientService]: () => navigateTo(Screens.clientServiceOptions),
  [CardType.contactAgency]: ({ agency }) => openPhone(agency?.phone),
  [CardType.geolocator]: () => navigateTo(Screens.searchServices),
  [CardType.accidentHealth]: ({ insurance }) =>
    navigateTo(Screens.accidentHealthOptions, { id: insurance.key }),
  [CardType.booking]: ({ insurance }) => navigateTo(Screens.booking, { insuranceId: insurance.key }),
  [CardType.consultRequests]: ({ insurance: { number, iorpProduct } }) =>
    navigateTo(Screens.iorpTicketsArchive, {
      insuranceNumber: number,
      iorpProduct,
      type: iorpProduct ? 'iorp' : 'employeeRequests',
    }),
  [CardType.medvolaV2Guarantees]: ({ insurance }) =>
    navigateTo(Screens.medvola, { insuranceNumber: insurance.number }),

  [CardType.openRequest]: ({ insurance: { number, iorpProduct } }) =>
    navigateTo(Screens.openRequestDetail, { insuranceNumber: number, iorpProduct }),
  [CardType.infoRequest]: openTicket({ type: 'request_information', title: 'Richiesta informazioni' }),
  [CardType.complaint]: openTicket({ type: 'complaint', title: 'Reclamo' }),
  [CardType.previnetArea]: () => openUrl(partnerSites.previnet),

  [CardType.homeAssistance]: ({ insurance }) =>
    navigateTo(Screens.bookingHomeProfessional, { insuranceId: insurance.key }),
  [CardType.updateInsuranceHome]: openForm(Screens.updateInsuranceHome),
  [CardType.cancellationHome]: openForm(Screens.cancellationHome),

  [CardType.verifyPlate]: () => navigateTo(Screens.licensePlateVerification),
  [CardType.blackBox]: ({ insurance }) => openUrl(getBlackBoxUrl(insurance.blackBox)),
  [CardType.updateInsurance]: openForm(Screens.updateInsurance),
  [CardType.cancellation]: openForm(Screens.cancellation),
};

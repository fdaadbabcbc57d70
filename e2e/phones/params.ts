import gift from '@/assets/animations/gift.json';
import { AccidentModel } from '@/policies/model/claims/accident';
import { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';
import { InvolvedPersonRole } from '@/claims/models/involvedPerson';
import { APERTO } from '@/policies/model/claims/statuses';
import { AppointmentType } from '@/core/analytics/profile';
import { ServicesGeoLocator } from '@/core/kinds/servicesGeoLocator';
import { ServiceType } from '@/core/kinds/serviceType';
import type { PlainScreenName, RouteParams } from '@/core/navigation/routeParams';
import type { ScreenName } from '@/core/navigation/screens';
import { readTicket } from '@/pension/models/ticket';
import { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { FormType } from '@/profile/formType';
import { createPeople } from '../../dev/backend/people';
import { createClaim } from '../../dev/backend/samples/policies/claims';

/** The sample customer with the most data on Home, and all services. */
export const customer = createPeople().find(({ email }) => email === 'silvia.leone@example.it')!;

type Policy = (typeof customer.policies)[number];

const findPolicy = (name: Policy['product']) => customer.policies.find(({ product }) => product === name)!;

const readPolicy = (name: Policy['product']) => {
  const { detail, record } = findPolicy(name);
  return new InsuranceDetailModel(detail, true, record.ChiavePolizza);
};

const car = readPolicy('car');
const health = readPolicy('health');
const home = readPolicy('home');
const pension = readPolicy('pension');
const savings = readPolicy('savings');
const claim = createClaim(findPolicy('car'), APERTO, 0);
const ticketPolicy = { insuranceNumber: pension.number, iorpProduct: pension.iorpProduct };

type Params = { [Name in Exclude<ScreenName, PlainScreenName>]: RouteParams[Name] };

/** Examples for all routes with required parameters. */
export const params: Params = {
  AccidentDetail: {
    accident: new AccidentModel(claim.record, claim.detail && new AccidentDetailModel(claim.detail)),
  },
  AccidentHealthOptions: { id: health.key },
  ActivateHealth: { fromSettings: false },
  AdditionalPayment: { policy: savings },
  AdditionalPaymentEmployee: { policy: savings, agencyCode: '259' },
  AppointmentRequest: { type: 'agency', appointmentType: AppointmentType.agency },
  AskRenewRequest: { insuranceKey: car.key, disabled: false },
  AssetReader: { type: 'url', uri: 'https://example.it/polizza.pdf' },
  Booking: { insuranceId: health.key },
  BookingDatePreferenceInput: { datePreferenceKey: '1' },
  BookingHealthFacilitySearcher: { onHealthFacilitySelection: () => {} },
  BookingHomeProfessional: { insuranceId: home.key },
  BookingHomeProfessionalSummary: { insuranceId: home.key },
  BriefingRequest: { type: 'agency', appointmentType: AppointmentType.agency },
  CallPermissionsList: { callback: () => {} },
  Cancellation: { policy: car },
  CancellationHome: { policy: home },
  ChangePayee: { policy: savings, agencyCode: '259' },
  ChangePaymentMethod: { policy: savings, type: 'adherence' },
  ChooseOtherRequestEmployee: { policy: savings, agencyCode: '259' },
  Credentials: { client: { clientCode: '1', name: 'Elena', lastName: 'Marchetti' } },
  DiscoverRenewal: { insuranceKey: car.key },
  EditSearch: { type: ServicesGeoLocator.healthFacilities },
  Installment: { insuranceKey: car.key },
  Insurance: { id: car.key },
  IorpTicketDetail: { iorpTicket: readTicket(customer.tickets[0].record), policy: ticketPolicy },
  IorpTicketsArchive: { ...ticketPolicy, type: 'iorp' },
  LottieAnimation: { source: gift, trigger: 'login' },
  OpenAccidentDetail: { type: car.type, insuranceNumber: car.number, insuranceId: car.key },
  OpenAccidentInvolvedPerson: { type: InvolvedPersonRole.counterpart },
  OpenAccidentSearchCartool: { cartoolSelected: () => {} },
  OpenRequestDetail: ticketPolicy,
  PaymentRenewal: { insuranceKey: car.key },
  PlanManagement: { policy: savings },
  ProfileEdit: { formType: FormType.JOB },
  ProfileEditGiuridicPerson: { formType: FormType.CONTACT },
  Questionnaire: { policy: pension, funds: [] },
  RecurringPremiumVariationEmployee: { policy: savings, agencyCode: '259' },
  Redemption: { policy: savings },
  RedemptionEmployee: { policy: savings },
  RefundsInfo: { special: true },
  RequestAlreadyMadeModal: { description: 'La richiesta è già stata inviata.' },
  RequestSummary: {
    policy: car,
    form: 'Cancellation',
    request: { type: 'default', requestType: 'other_request', employeeRequestType: 'cancellation' },
    /** Higher than the screen. */
    summary: Array.from({ length: 20 }, (_, row) => ({ title: `Valore ${row}`, description: '800,00 €' })),
  },
  Requests: { type: 'other_request', title: 'Altre richieste' },
  Search: { field: 'city', title: 'Cerca' },
  SentRequest: { type: 'other_request', requestType: 'default' },
  ServiceDetail: {
    service: {
      key: '1',
      id: '1',
      type: ServicesGeoLocator.carShop,
      serviceName: 'Officina Vitali',
      completeAddress: 'Viale Fulvio Testi 210, Milano',
      image: 'ic_danger',
      activeImage: 'ic_danger',
      infos: [],
      serviceCode: '1',
    },
    onSelect: () => {},
  },
  ServicesInfo: { type: ServiceType.medicine },
  SuspensionOrReactivation: { policy: car },
  UnavailableService: {
    from: 'services',
    type: ServiceType.towTruck,
    title: 'Carro attrezzi',
    image: 'ic_danger',
  },
  UpdateInsurance: { policy: car },
  UpdateInsuranceHome: { policy: home, agencyCode: '259' },
  WarrantyDetail: { name: 'Furto', icon: 'ic_danger', info: { values: [] } },
  WebPage: { uri: 'https://example.it' },
};

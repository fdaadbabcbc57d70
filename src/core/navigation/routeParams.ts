import type { RegistrationUserInfo } from '@/access/registration/state';
import type { AccidentModel } from '@/policies/model/claims/accident';
import type { InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import type { OpenAccidentsPages } from '@/claims/open/models/pages';
import type { DatePreferenceKey } from '@/health/booking/models/bookingForm';
import type { LottieAnimationTrigger } from '@/home/gift/animationTexts';
import type { IorpTicketModel } from '@/pension/models/ticket';
import type { TicketPolicy } from '@/pension/models/ticketPolicy';
import type { AnimationDocument } from '@/platform/Animation';
import type { WebPageSource } from '@/platform/WebView';
import type { ButtonId } from '@/policies/model/cards/insuranceButton';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { InsuranceGuaranteeModel } from '@/policies/model/guarantees/insuranceGuarantee';
import type { IorpFund } from '@/policies/model/pension/funds';
import type { CardType } from '@/policies/model/vocabulary/cardType';
import type { ChangeRequest, ChangeRow } from '@/policy-changes/summary/changeRequest';
import type { FormType } from '@/profile/formType';
import type { ServiceMapItem } from '@/services/map/models/serviceMapItem';
import type { AssetReaderParams } from '@/ui/documents/assetReaderParams';
import type { ImageKey } from '@/ui/images';
import type { ErrorModalParams, LoadingModalParams, SuccessModalParams } from '@/ui/modals/params';
import type { SearchParams } from '@/ui/search/searchProps';
import type { AppointmentType } from '../analytics/profile';
import type { InsuranceTypes } from '../kinds/insuranceTypes';
import type { EmployeeRequestType, RequestType } from '../kinds/requestTypes';
import type { ServicesGeoLocator } from '../kinds/servicesGeoLocator';
import type { ServiceType } from '../kinds/serviceType';
import type { ScreenName } from './screens';

/** An appointment with an agency, or a call from the customer service. */
export interface AppointmentParams {
  type?: 'agency' | 'user';
  appointmentType: AppointmentType;
  /** Of an agency that isn't the customer's own. */
  externalAgencyName?: string;
  externalAgencyCode?: string;
}

/** The policy whose action button was pressed. */
export interface PressedPolicy {
  insuranceKey: string;
  /** Which of its buttons it was. Without it, any that leads to the screen will do. */
  button?: ButtonId;
}

/** The policy that a form changes, whichever is opened over it. */
export interface ChangedPolicy {
  policy: InsuranceDetailModel;
}

/** The policy on which a claim is opened. */
interface ClaimedPolicy {
  type: InsuranceTypes;
  insuranceNumber: string;
  insuranceId: string;
}

/** An edit of the customer's own data. */
interface ProfileEditing {
  title?: string;
  formType: FormType;
}

/** What a route is opened with; a route that is not listed takes no parameters. */
interface KnownParams {
  AccidentDetail: { accident: AccidentModel };
  /** Of the policy with this key. */
  AccidentHealthOptions: { id: string };
  /** The callback follows an activation without health data, where the customer wants to change his permissions. */
  ActivateHealth: { fromSettings: boolean; onWellnessActivationFailed?: () => void };
  AdditionalPayment: ChangedPolicy;
  AdditionalPaymentEmployee: ChangedPolicy;
  AppointmentRequest: AppointmentParams;
  /** `disabled` while it is too early to ask. */
  AskRenewRequest: PressedPolicy & { disabled: boolean };
  AssetReader: AssetReaderParams;
  /** Each service is for the policy with this key, whichever is open. */
  Booking: { insuranceId: string };
  BookingDatePreferenceInput: { datePreferenceKey: DatePreferenceKey };
  /** The callback follows the choice of a facility, once the map has closed. */
  BookingHealthFacilitySearcher: { onHealthFacilitySelection: () => void };
  /** From the services, whoever gives up returns to the tabs. */
  BookingHomeProfessional: { insuranceId: string; isFromServices?: boolean };
  BookingHomeProfessionalSummary: { insuranceId: string };
  BriefingRequest: AppointmentParams;
  /** Is told once whether notices are allowed, whichever way the list is left. */
  CallPermissionsList: { callback: (isGranted: boolean) => void };
  Cancellation: ChangedPolicy;
  CancellationHome: ChangedPolicy;
  ChangePayee: ChangedPolicy;
  /** A direct debit is joined, or its account changed. */
  ChangePaymentMethod: ChangedPolicy & { type: 'adherence' | 'variation' };
  ChooseOtherRequestEmployee: ChangedPolicy;
  /** After an accident, unless told otherwise. */
  ClientServiceActions: { type?: 'accident' | 'needInfo' } | undefined;
  Credentials: { client: RegistrationUserInfo };
  DiscoverRenewal: PressedPolicy;
  EditSearch: { type: ServicesGeoLocator.healthFacilities | ServicesGeoLocator.liquidationCenter };
  Error: ErrorModalParams | undefined;
  Installment: PressedPolicy;
  Insurance: { id: string; isActive?: boolean };
  /** `type` narrows the choice to one family of policies, `insuranceToFilter` to those with these keys. */
  InsuranceSelect:
    | {
        type?: InsuranceTypes;
        onSelectActionType?: 'default' | 'taxDeclaration' | 'callMeBack' | 'accidents';
        insuranceToFilter?: readonly string[];
        /** Takes the choice; without it, an appointment does. */
        callback?: (key: string, title?: string) => void;
      }
    | undefined;
  IorpTicketDetail: { iorpTicket: IorpTicketModel; policy: TicketPolicy };
  IorpTicketsArchive: TicketPolicy & { type: 'iorp' | 'employeeRequests' };
  LoadingModal: LoadingModalParams | undefined;
  LocationPermission: { callback?: () => void } | undefined;
  /** `onPress` follows the button that closes it, not any other way out. */
  LottieAnimation: { source: AnimationDocument; trigger?: LottieAnimationTrigger; onPress?: () => void };
  /** From the page of the policy with this number; otherwise from the services. */
  Medvola: { insuranceNumber?: string } | undefined;
  /** With `popToTop` whoever gives up returns to the tabs. */
  OpenAccidentDetail: ClaimedPolicy & { pageToGo?: OpenAccidentsPages; popToTop?: boolean };
  OpenAccidentInvolvedPerson: { type: InvolvedPersonRole; involvedPerson?: InvolvedPersonData };
  /** Without a policy it changes the claim whose summary it lies on. */
  OpenAccidentOtherDataInput: ClaimedPolicy | undefined;
  /** Of what to do after an accident, unless told. */
  OpenAccidentPageInfo: { type?: OpenAccidentsPages } | undefined;
  OpenAccidentSearchCartool: { cartoolSelected: () => void };
  OpenRequestDetail: TicketPolicy;
  PaymentRenewal: PressedPolicy;
  PlanManagement: ChangedPolicy;
  ProfileEdit: ProfileEditing;
  ProfileEditGiuridicPerson: ProfileEditing;
  /** Of a pension, with what it is invested in. */
  Questionnaire: { policy: InsuranceDetailModel; funds: IorpFund[]; showIntro?: boolean };
  RecurringPremiumVariationEmployee: ChangedPolicy;
  Redemption: ChangedPolicy;
  RedemptionEmployee: ChangedPolicy;
  RefundsInfo: { special: boolean };
  RequestAlreadyMadeModal: { description: string };
  /** Lies over the `form` that it recaps. */
  RequestSummary: ChangedPolicy & { form: ScreenName; request: ChangeRequest; summary: ChangeRow[] };
  /** A request that the customer words himself. */
  Requests: {
    type: RequestType;
    title: string;
    description?: string;
    /** Of the policy that it is about, if any. */
    insuranceNumber?: string;
    insuranceAgencyCode?: string;
    /** Of a pension, whose fund gets the request. */
    iorpProduct?: string;
  };
  /** Whoever isn't signed in has proved to be this person. */
  ResetUsernameRequest: { personCode?: string } | undefined;
  Search: SearchParams;
  SentRequest: {
    type: RequestType;
    requestType: 'default' | 'editContact';
    employeeRequestType?: EmployeeRequestType;
    action?: () => void;
  };
  /** With `onSelect` the place can be chosen; whoever opened it closes his own screen. */
  ServiceDetail: { service: ServiceMapItem; onSelect?: (service: ServiceMapItem) => void };
  ServicesInfo: { type: ServiceType.accidentHealth | ServiceType.medicine | ServiceType.homeAssistance };
  Success: SuccessModalParams | undefined;
  /** Of the policy; otherwise of all cars that have the service. */
  TowTruckPlates: { insurancePlates: string[] } | undefined;
  SuspensionOrReactivation: ChangedPolicy;
  /** `type` tells of what: of the policy's buttons or of the services. */
  UnavailableService:
    | { from: 'detail'; type: CardType; title: string; image: ImageKey }
    | { from: 'services'; type: ServiceType; title: string; image: ImageKey };
  UpdateInsurance: ChangedPolicy;
  UpdateInsuranceHome: ChangedPolicy;
  WarrantyDetail: Pick<InsuranceGuaranteeModel, 'name' | 'icon' | 'info'>;
  WebPage: WebPageSource;
}

export type RouteParams = {
  [Name in ScreenName]: Name extends keyof KnownParams ? KnownParams[Name] : undefined;
};

/** The routes that can be opened without parameters. */
export type PlainScreenName = {
  [Name in ScreenName]: undefined extends RouteParams[Name] ? Name : never;
}[ScreenName];

/** What follows the name where a route is opened: the parameters, unless each route that it may be does without. */
export type ParamsOf<Name extends ScreenName> = [Name] extends [PlainScreenName]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** What a screen gets of the navigation: its own key, to close itself and nothing else, and its parameters. */
export interface RouteProps<Name extends ScreenName> {
  route: { key: string; params: RouteParams[Name] };
}

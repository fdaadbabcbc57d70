import type { RegistrationUserInfo } from '@/access/registration/state';
import type { InvolvedPersonData, InvolvedPersonRole } from '@/claims/models/involvedPerson';
import type { OpenAccidentsPages } from '@/claims/open/models/pages';
import type { DatePreferenceKey } from '@/health/booking/models/bookingForm';
import type { LottieAnimationTrigger } from '@/home/gift/animationTexts';
import type { IorpTicketModel } from '@/pension/models/ticket';
import type { TicketPolicy } from '@/pension/models/ticketPolicy';
import type { AnimationDocument } from '@/platform/motion/Animation';
import type { WebPageSource } from '@/platform/webView/WebView';
import type { ButtonId } from '@/policies/model/cards/insuranceButton';
import type { AccidentModel } from '@/policies/model/claims/accident';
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
  /** Set for an agency other than the customer's own. */
  externalAgencyName?: string;
  externalAgencyCode?: string;
}

/** The policy whose action button was pressed. */
export interface PressedPolicy {
  insuranceKey: string;
  /** The pressed button. Without it, any button that opens the screen matches. */
  button?: ButtonId;
}

/** The policy that a form changes. It stays the same if another policy is opened above the form. */
export interface ChangedPolicy {
  policy: InsuranceDetailModel;
}

/** A policy of an employee of the companies. */
export interface EmployeePolicy extends ChangedPolicy {
  /** From the agency's record. The policy itself may spell it "0905" instead of "905". */
  agencyCode: string | undefined;
}

/** The policy on which a claim is opened. */
interface ClaimedPolicy {
  type: InsuranceTypes;
  insuranceNumber: string;
  insuranceId: string;
}

interface ProfileEditing {
  title?: string;
  formType: FormType;
}

/** Parameters by route. Routes that aren't listed take none. */
interface KnownParams {
  AccidentDetail: { accident: AccidentModel };
  /** `id` is the policy's key. */
  AccidentHealthOptions: { id: string };
  /**
   * The callback runs after an activation without health data, if the customer wants to change the
   * permissions.
   */
  ActivateHealth: { fromSettings: boolean; onWellnessActivationFailed?: () => void };
  AdditionalPayment: ChangedPolicy;
  AdditionalPaymentEmployee: EmployeePolicy;
  AppointmentRequest: AppointmentParams;
  /** `disabled` while it is too early to request the renewal. */
  AskRenewRequest: PressedPolicy & { disabled: boolean };
  AssetReader: AssetReaderParams;
  /**
   * `insuranceId` is the policy's key, here and below. The service stays with this policy if another one is
   * opened.
   */
  Booking: { insuranceId: string };
  BookingDatePreferenceInput: { datePreferenceKey: DatePreferenceKey };
  /** The callback runs after a facility is chosen and the map has closed. */
  BookingHealthFacilitySearcher: { onHealthFacilitySelection: () => void };
  /** With `isFromServices`, cancelling returns to the tabs. */
  BookingHomeProfessional: { insuranceId: string; isFromServices?: boolean };
  BookingHomeProfessionalSummary: { insuranceId: string };
  BriefingRequest: AppointmentParams;
  /**
   * The callback runs once, however the list is closed. `isGranted` says whether notifications are allowed.
   */
  CallPermissionsList: { callback: (isGranted: boolean) => void };
  Cancellation: ChangedPolicy;
  CancellationHome: ChangedPolicy;
  ChangePayee: EmployeePolicy;
  /** `adherence` sets up a direct debit, `variation` changes its account. */
  ChangePaymentMethod: ChangedPolicy & { type: 'adherence' | 'variation' };
  ChooseOtherRequestEmployee: EmployeePolicy;
  /** `type` defaults to `accident`. */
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
        /** Called with the chosen policy. Without it, the policy is set in the appointment request. */
        callback?: (key: string, title?: string) => void;
      }
    | undefined;
  IorpTicketDetail: { iorpTicket: IorpTicketModel; policy: TicketPolicy };
  IorpTicketsArchive: TicketPolicy & { type: 'iorp' | 'employeeRequests' };
  LoadingModal: LoadingModalParams | undefined;
  LocationPermission: { callback?: () => void } | undefined;
  /** `onPress` runs if the screen is closed by its button, not in any other way. */
  LottieAnimation: { source: AnimationDocument; trigger?: LottieAnimationTrigger; onPress?: () => void };
  /** `insuranceNumber` is set if the screen is opened from a policy, not from the services. */
  Medvola: { insuranceNumber?: string } | undefined;
  /** With `popToTop`, cancelling returns to the tabs. */
  OpenAccidentDetail: ClaimedPolicy & { pageToGo?: OpenAccidentsPages; popToTop?: boolean };
  OpenAccidentInvolvedPerson: { type: InvolvedPersonRole; involvedPerson?: InvolvedPersonData };
  /** Without parameters it edits the claim whose summary is open below. */
  OpenAccidentOtherDataInput: ClaimedPolicy | undefined;
  /** By default, instructions after an accident. */
  OpenAccidentPageInfo: { type?: OpenAccidentsPages } | undefined;
  OpenAccidentSearchCartool: { cartoolSelected: () => void };
  OpenRequestDetail: TicketPolicy;
  PaymentRenewal: PressedPolicy;
  PlanManagement: ChangedPolicy;
  ProfileEdit: ProfileEditing;
  ProfileEditGiuridicPerson: ProfileEditing;
  /** For pensions. `funds` are the current investments. */
  Questionnaire: { policy: InsuranceDetailModel; funds: IorpFund[]; showIntro?: boolean };
  RecurringPremiumVariationEmployee: EmployeePolicy;
  Redemption: ChangedPolicy;
  RedemptionEmployee: ChangedPolicy;
  RefundsInfo: { special: boolean };
  RequestAlreadyMadeModal: { description: string };
  /** `form` is the screen below the summary. */
  RequestSummary: ChangedPolicy & { form: ScreenName; request: ChangeRequest; summary: ChangeRow[] };
  /** A request in the customer's own words. */
  Requests: {
    type: RequestType;
    title: string;
    description?: string;
    /** Number of the policy that the request is about, if any. */
    insuranceNumber?: string;
    insuranceAgencyCode?: string;
    /** Set for a pension, whose fund receives the request. */
    iorpProduct?: string;
  };
  /** Set for a customer who isn't signed in but has proved their identity. */
  ResetUsernameRequest: { personCode?: string } | undefined;
  Search: SearchParams;
  SentRequest: {
    type: RequestType;
    requestType: 'default' | 'editContact';
    employeeRequestType?: EmployeeRequestType;
    action?: () => void;
  };
  /** With `onSelect` the place can be chosen. The callback has to close the screen that passed it. */
  ServiceDetail: { service: ServiceMapItem; onSelect?: (service: ServiceMapItem) => void };
  ServicesInfo: { type: ServiceType.accidentHealth | ServiceType.medicine | ServiceType.homeAssistance };
  Success: SuccessModalParams | undefined;
  /** Plates of one policy. Without them, all cars that have the service are listed. */
  TowTruckPlates: { insurancePlates: string[] } | undefined;
  SuspensionOrReactivation: ChangedPolicy;
  /** `type` is a button of the policy or a card of the services. */
  UnavailableService:
    | { from: 'detail'; type: CardType; title: string; image: ImageKey }
    | { from: 'services'; type: ServiceType; title: string; image: ImageKey };
  UpdateInsurance: ChangedPolicy;
  UpdateInsuranceHome: EmployeePolicy;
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

/**
 * Arguments after the route's name. The parameters are optional only if every route in `Name` can be opened
 * without them.
 */
export type ParamsOf<Name extends ScreenName> = [Name] extends [PlainScreenName]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** Navigation props of a screen: its parameters, and its own key to close itself. */
export interface RouteProps<Name extends ScreenName> {
  route: { key: string; params: RouteParams[Name] };
}

import type { ScreenName } from '@/core/navigation/screens';

type ModalLook = 'fade' | 'normal' | 'slide';

/** Header of a route. */
export type HeaderLook =
  | 'none'
  | 'plain'
  | 'grey'
  | 'login'
  | 'gradient'
  | 'searchServices'
  | 'quotation'
  | 'insurance'
  | 'emailRecovery'
  | 'booking'
  | 'bookingHistory'
  | 'questionnaireSummary'
  /** No header: it opens like a modal, but stays open under the pages it opens. */
  | 'modal';

type Routes<Look> = Partial<Record<ScreenName, Look>>;

/** Modals of the login stack. */
export const loggedOutModals = {
  LoadingModal: 'fade',
  Error: 'fade',
  QRCodeReader: 'slide',
  Success: 'fade',
} as const satisfies Routes<ModalLook>;

/** Screens of the login stack. */
export const loginRoutes = {
  EmailRecovery: 'login',
  PasswordRecovery: 'login',
  ChooseInsuranceRegistrationType: 'login',
  InsuranceRegistration: 'login',
  EmailRegistration: 'login',
  ResetUsernameCheck: 'login',
  ResetUsernameRequest: 'login',
  Credentials: 'login',
  ProfileEditSinglePrivacy: 'grey',
  Attention: 'fade',
  Under18ErrorModal: 'fade',
  PhoneNumber: 'login',
  SmsCode: 'login',
  DeletePhoneNumber: 'login',
} as const satisfies Routes<'login' | 'grey' | 'fade'>;

/** Modals of the signed-in app. */
export const signedInModals = {
  UnavailableService: 'slide',
  ProfileEdit: 'normal',
  Requests: 'slide',
  LoadingModal: 'fade',
  SentRequest: 'fade',
  RequestAlreadyMadeModal: 'fade',
  Error: 'fade',
  LogoutModal: 'fade',
  Success: 'fade',
  LottieAnimation: 'fade',
  Attention: 'fade',
  Redemption: 'normal',
  WarrantyDetail: 'normal',
  ServiceDetail: 'normal',
  AdditionalPayment: 'normal',
  PlanManagement: 'normal',
  EditSearch: 'normal',
  Search: 'slide',
  OpenAccidentPageInfo: 'normal',
  OpenAccidentSearchCartool: 'slide',
  OpenAccidentInvolvedPerson: 'normal',
  InfoWeather: 'normal',
  ServicesInfo: 'normal',
  QRCodeReader: 'slide',
  Insureds: 'slide',
  InsuranceNotes: 'normal',
  ProfileEditGiuridicPerson: 'normal',
  InfoTowTrucker: 'normal',
  PaymentRenewal: 'normal',
  CallPermissionsList: 'normal',
  BookingHealthFacilitySearcher: 'slide',
  BookingDatePreferenceInput: 'normal',
  BlockedRenewal: 'fade',
  LocationPermission: 'fade',
  RefundsInsurances: 'normal',
  RefundsInfo: 'normal',
  ChooseTypologyInfo: 'normal',
  QuestionnaireIntro: 'fade',
  refreshInsurancesModal: 'fade',
  Loading: 'fade',
} as const satisfies Routes<ModalLook>;

/** Screens pushed over the tabs. */
export const pushRoutes = {
  NotificationDetails: 'plain',
  Insurance: 'insurance',
  WebPage: 'plain',
  AssetReader: 'plain',
  AskRenewRequest: 'plain',
  DiscoverRenewal: 'grey',
  Archive: 'plain',
  YourAgency: 'plain',
  EditReferent: 'plain',
  AppointmentRequest: 'plain',
  SearchServices: 'searchServices',
  BriefingRequest: 'none',
  Quotation: 'quotation',
  AccidentDetail: 'plain',
  AccidentsArchive: 'plain',
  AccidentSelect: 'plain',
  RelatedAccidents: 'plain',
  InsuranceSelect: 'plain',
  InsuranceChart: 'gradient',
  OpenAccidentInsurances: 'gradient',
  OpenAccidentSummary: 'none',
  OpenAccidentDetail: 'none',
  OpenAccidentOtherDataInput: 'none',
  LicensePlateVerification: 'plain',
  ClientServiceOptions: 'gradient',
  ClientServiceActions: 'gradient',
  AccidentHealthInsurance: 'gradient',
  AccidentHealthOptions: 'gradient',
  Medicine: 'gradient',
  AlertWeather: 'gradient',
  SettingsOptions: 'plain',
  NotificationManagement: 'plain',
  EmailRecovery: 'emailRecovery',
  ProfileAccessData: 'grey',
  ProfileEditCCE: 'grey',
  ProfileEditEmail: 'grey',
  ResetUsernameRequest: 'login',
  ProfileEditPassword: 'grey',
  ProfileEditPrivacy: 'grey',
  ProfileEditSinglePrivacy: 'grey',
  Installment: 'plain',
  TowTruckPlates: 'gradient',
  LoginField: 'grey',
  Booking: 'booking',
  BookingDetails: 'none',
  BookingSummary: 'none',
  BookingHistory: 'bookingHistory',
  BookingInsurances: 'gradient',
  BookingHomeInsurances: 'gradient',
  BookingHomeProfessional: 'none',
  BookingHomeProfessionalSummary: 'none',
  DeleteProfile: 'grey',
  OpenRequestDetail: 'none',
  OpenRequestSummary: 'none',
  Questionnaire: 'none',
  QuestionnaireSummary: 'questionnaireSummary',
  IorpTicketsArchive: 'plain',
  IorpTicketDetail: 'plain',
  IorpTicketDetailDocumentsOverview: 'none',
  AdditionalPaymentEmployee: 'none',
  RecurringPremiumVariationEmployee: 'none',
  ChangePayee: 'none',
  ChangePaymentMethod: 'none',
  RedemptionEmployee: 'none',
  ChooseOtherRequestEmployee: 'gradient',
  UpdateInsuranceHome: 'none',
  UpdateInsurance: 'none',
  SuspensionOrReactivation: 'none',
  Cancellation: 'none',
  CancellationHome: 'none',
  RequestSummary: 'none',
  Medvola: 'gradient',
  CuralisInsurances: 'gradient',
  ActivateHealth: 'modal',
  YourMovements: 'plain',
} as const satisfies Routes<HeaderLook>;

/** Every route except stacks, the login screen and the tabs. */
export type RouteName =
  | keyof typeof loggedOutModals
  | keyof typeof loginRoutes
  | keyof typeof signedInModals
  | keyof typeof pushRoutes;

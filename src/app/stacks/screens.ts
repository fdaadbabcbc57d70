import type { ComponentType } from 'react';
import { DeletePhoneNumber } from '@/access/mfa/DeletePhoneNumber';
import { PhoneNumber } from '@/access/mfa/PhoneNumber';
import { SmsCode } from '@/access/mfa/SmsCode';
import { AttentionModal } from '@/access/modals/AttentionModal';
import { LogoutModal } from '@/access/modals/LogoutModal';
import { Under18ErrorModal } from '@/access/modals/Under18ErrorModal';
import { EmailRecovery } from '@/access/recovery/EmailRecovery';
import { PasswordRecovery } from '@/access/recovery/PasswordRecovery';
import { ResetUsername } from '@/access/recovery/ResetUsername';
import { ResetUsernameRequest } from '@/access/recovery/ResetUsernameRequest';
import { ChooseInsuranceRegistrationType } from '@/access/registration/ChooseInsuranceRegistrationType';
import { EmailRegistration } from '@/access/registration/EmailRegistration';
import { InsuranceRegistration } from '@/access/registration/InsuranceRegistration';
import { Credentials } from '@/access/registration/credentials/Credentials';
import { QRCodeReader } from '@/access/registration/reader/QRCodeReader';
import { OpenAccidentSearchCartool } from '@/claims/open/carShop/OpenAccidentSearchCartool';
import { OpenAccidentInsurances } from '@/claims/open/choice/OpenAccidentInsurances';
import { OpenAccidentDetail } from '@/claims/open/host/OpenAccidentDetail';
import { OpenAccidentOtherDataInput } from '@/claims/open/host/OpenAccidentOtherDataInput';
import { OpenAccidentPageInfo } from '@/claims/open/info/OpenAccidentPageInfo';
import { OpenAccidentInvolvedPerson } from '@/claims/open/people/OpenAccidentInvolvedPerson';
import { OpenAccidentSummary } from '@/claims/open/summary/OpenAccidentSummary';
import { AccidentsArchive } from '@/claims/archive/AccidentsArchive';
import { RelatedAccidents } from '@/claims/archive/RelatedAccidents';
import { AccidentDetail } from '@/claims/detail/AccidentDetail';
import type { RouteProps } from '@/core/navigation/routeParams';
import { BookingDatePreferenceInput } from '@/health/booking/dates/BookingDatePreferenceInput';
import { BookingHealthFacilitySearcher } from '@/health/booking/facility/BookingHealthFacilitySearcher';
import { BookingHistory } from '@/health/booking/history/BookingHistory';
import { BookingDetails } from '@/health/booking/host/BookingDetails';
import { BookingInsurances } from '@/health/booking/selection/BookingInsurances';
import { BookingSelection } from '@/health/booking/selection/BookingSelection';
import { BookingSummary } from '@/health/booking/summary/BookingSummary';
import { BookingHomeForm } from '@/health/home/BookingHomeForm';
import { BookingHomeInsurances } from '@/health/home/BookingHomeInsurances';
import { BookingHomeSummary } from '@/health/home/BookingHomeSummary';
import { CuralisInsurances } from '@/health/partners/CuralisInsurances';
import { Medicine } from '@/health/partners/Medicine';
import { MedvolaScreen } from '@/health/partners/MedvolaScreen';
import { ActivateHealth } from '@/health/wellness/ActivateHealth';
import { LottieAnimation } from '@/home/gift/LottieAnimation';
import { NotificationDetail } from '@/home/notifications/tab/NotificationDetail';
import { IorpTicketDetail } from '@/pension/chat/IorpTicketDetail';
import { IorpTicketsArchive } from '@/pension/archive/IorpTicketsArchive';
import { ChooseTypologyInfo } from '@/pension/openRequest/ChooseTypologyInfo';
import { OpenRequestDetail } from '@/pension/openRequest/OpenRequestDetail';
import { OpenRequestSummary } from '@/pension/openRequest/OpenRequestSummary';
import { QuestionnaireDetail } from '@/pension/questionnaire/QuestionnaireDetail';
import { QuestionnaireIntroModal } from '@/pension/questionnaire/QuestionnaireIntroModal';
import { QuestionnaireSummary } from '@/pension/questionnaire/QuestionnaireSummary';
import { IorpTicketDetailDocumentsOverview } from '@/pension/ticketDocuments/IorpTicketDetailDocumentsOverview';
import { Insurance } from '@/policies/screens/detail/Insurance';
import { Quotation } from '@/policies/screens/estimator/Quotation';
import { Archive } from '@/policies/screens/lists/Archive';
import { InsuranceSelect } from '@/policies/screens/lists/InsuranceSelect';
import { Installment } from '@/policies/screens/payment/Installment';
import { PaymentRenewal } from '@/policies/screens/payment/PaymentRenewal';
import { AskRenewRequest } from '@/policies/screens/renewal/AskRenewRequest';
import { BlockedRenewal } from '@/policies/screens/renewal/BlockedRenewal';
import { DiscoverRenewal } from '@/policies/screens/renewal/DiscoverRenewal';
import { RefundsInfo } from '@/policies/screens/vouchers/RefundsInfo';
import { RefundsInsurances } from '@/policies/screens/vouchers/RefundsInsurances';
import { RefreshInsurancesModal } from '@/policies/screens/refresh/RefreshInsurancesModal';
import { InsuranceChart } from '@/policies/screens/savings/chart/InsuranceChart';
import { YourMovements } from '@/policies/screens/savings/YourMovements';
import { RequestAlreadyMadeModal } from '@/policies/screens/services/RequestAlreadyMadeModal';
import { InsuranceNotes } from '@/policies/screens/notes/InsuranceNotes';
import { Insureds } from '@/policies/screens/notes/Insureds';
import { WarrantyDetail } from '@/policies/screens/notes/WarrantyDetail';
import { AdditionalPaymentEmployee } from '@/policy-changes/additionalPayment/AdditionalPaymentEmployee';
import { Cancellation } from '@/policy-changes/carCancellation/Cancellation';
import { AdditionalPayment } from '@/policy-changes/cashAccount/AdditionalPayment';
import { PlanManagement } from '@/policy-changes/cashAccount/PlanManagement';
import { Redemption } from '@/policy-changes/cashAccount/Redemption';
import { UpdateInsurance } from '@/policy-changes/carUpdate/UpdateInsurance';
import { CancellationHome } from '@/policy-changes/homeCancellation/CancellationHome';
import { UpdateInsuranceHome } from '@/policy-changes/homeUpdate/UpdateInsuranceHome';
import { ChooseOtherRequest } from '@/policy-changes/otherRequests/ChooseOtherRequest';
import { RedemptionEmployee } from '@/policy-changes/savingsRedemption/RedemptionEmployee';
import { ChangePayee } from '@/policy-changes/changePayee/ChangePayee';
import { ChangePaymentMethod } from '@/policy-changes/directDebit/ChangePaymentMethod';
import { RecurringPremiumVariation } from '@/policy-changes/premiumVariation/RecurringPremiumVariation';
import { RequestSummaryScreen } from '@/policy-changes/summary/RequestSummaryScreen';
import { SuspensionOrReactivation } from '@/policy-changes/carSuspension/SuspensionOrReactivation';
import { LoginField } from '@/profile/accessData/LoginField';
import { ProfileAccessData } from '@/profile/accessData/ProfileAccessData';
import { ProfileEditPassword } from '@/profile/accessData/ProfileEditPassword';
import { DeleteProfile } from '@/profile/deletion/DeleteProfile';
import { ProfileEdit } from '@/profile/edit/ProfileEdit';
import { ProfileEditGiuridicPerson } from '@/profile/edit/ProfileEditGiuridicPerson';
import { ProfileEditCCE } from '@/profile/electronicConsent/ProfileEditCCE';
import { ProfileEditEmail } from '@/profile/email/ProfileEditEmail';
import { NotificationManagement } from '@/profile/notifications/NotificationManagement';
import { ProfileEditPrivacy } from '@/profile/privacy/ProfileEditPrivacy';
import { ProfileEditSinglePrivacy } from '@/profile/privacy/ProfileEditSinglePrivacy';
import { SettingsOptions } from '@/profile/settings/SettingsOptions';
import { EditReferent } from '@/requests/agency/EditReferent';
import { YourAgency } from '@/requests/agency/YourAgency';
import { AccidentSelect } from '@/requests/appointment/AccidentSelect';
import { AppointmentRequest } from '@/requests/appointment/AppointmentRequest';
import { BriefingRequest } from '@/requests/appointment/BriefingRequest';
import { Requests } from '@/requests/form/Requests';
import { SentRequest } from '@/requests/sending/SentRequest';
import { ClientServiceActions } from '@/services/contacts/ClientServiceActions';
import { ClientServiceOptions } from '@/services/contacts/ClientServiceOptions';
import { EditSearch } from '@/services/filters/EditSearch';
import { ServiceDetail } from '@/services/detail/ServiceDetail';
import { AccidentHealthInsurance } from '@/services/healthRefund/AccidentHealthInsurance';
import { AccidentHealthOptions } from '@/services/healthRefund/AccidentHealthOptions';
import { ServicesInfo } from '@/services/info/ServicesInfo';
import { LicensePlateVerification } from '@/services/plate/LicensePlateVerification';
import { InfoTowTrucker } from '@/services/towTruck/InfoTowTrucker';
import { TowTruckPlates } from '@/services/towTruck/TowTruckPlates';
import { SearchServices } from '@/services/search/SearchServices';
import { UnavailableService } from '@/services/unavailable/UnavailableService';
import { CallPermissionsList } from '@/services/videoCall/CallPermissionsList';
import { AlertWeather } from '@/services/weather/AlertWeather';
import { InfoWeather } from '@/services/weather/InfoWeather';
import { AssetReader } from '@/ui/documents/AssetReader';
import { WebPage } from '@/ui/web/WebPage';
import { LocationPermission } from '@/ui/permissions/LocationPermission';
import { Search } from '@/ui/search/Search';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { SuccessModal } from '@/ui/modals/SuccessModal';
import { LoadingScreen } from '../gate/LoadingScreen';
import type { RouteName } from './routes';

/** Screen of each route. One whose params differ from `RouteParams` doesn't compile. */
export const screens: Record<RouteName, ComponentType<never>> = {
  Loading: LoadingScreen,
  LoadingModal,
  Error: ErrorModal,
  Success: SuccessModal,

  Attention: AttentionModal,
  ChooseInsuranceRegistrationType,
  Credentials,
  DeletePhoneNumber,
  EmailRecovery,
  EmailRegistration,
  InsuranceRegistration,
  LogoutModal,
  PasswordRecovery,
  PhoneNumber,
  QRCodeReader,
  ResetUsernameCheck: ResetUsername,
  ResetUsernameRequest,
  SmsCode,
  Under18ErrorModal,

  AssetReader,
  LocationPermission,
  Search,
  WebPage,

  AccidentSelect,
  AppointmentRequest,
  BriefingRequest,
  EditReferent,
  Requests,
  SentRequest,
  YourAgency,

  Archive,
  AskRenewRequest,
  BlockedRenewal,
  DiscoverRenewal,
  Installment,
  Insurance,
  InsuranceChart,
  InsuranceNotes,
  Insureds,
  InsuranceSelect,
  PaymentRenewal,
  Quotation,
  refreshInsurancesModal: RefreshInsurancesModal,
  RefundsInfo,
  RefundsInsurances,
  RequestAlreadyMadeModal,
  WarrantyDetail,
  YourMovements,

  LottieAnimation,
  NotificationDetails: NotificationDetail,

  AccidentHealthInsurance,
  AccidentHealthOptions,
  AlertWeather,
  CallPermissionsList,
  ClientServiceActions,
  ClientServiceOptions,
  EditSearch,
  InfoTowTrucker,
  InfoWeather,
  LicensePlateVerification,
  SearchServices,
  ServiceDetail,
  ServicesInfo,
  TowTruckPlates,
  UnavailableService,

  AccidentDetail,
  AccidentsArchive,
  OpenAccidentDetail,
  OpenAccidentInsurances,
  OpenAccidentInvolvedPerson,
  OpenAccidentOtherDataInput,
  OpenAccidentPageInfo,
  OpenAccidentSearchCartool,
  OpenAccidentSummary,
  RelatedAccidents,

  ActivateHealth,
  Booking: BookingSelection,
  BookingDatePreferenceInput,
  BookingDetails,
  BookingHealthFacilitySearcher,
  BookingHistory,
  BookingHomeInsurances,
  BookingHomeProfessional: BookingHomeForm,
  BookingHomeProfessionalSummary: BookingHomeSummary,
  BookingInsurances,
  BookingSummary,
  CuralisInsurances,
  Medicine,
  Medvola: MedvolaScreen,

  ChooseTypologyInfo,
  IorpTicketDetail,
  IorpTicketDetailDocumentsOverview,
  IorpTicketsArchive,
  OpenRequestDetail,
  OpenRequestSummary,
  Questionnaire: QuestionnaireDetail,
  QuestionnaireIntro: QuestionnaireIntroModal,
  QuestionnaireSummary,

  AdditionalPayment,
  AdditionalPaymentEmployee,
  Cancellation,
  CancellationHome,
  ChangePayee,
  ChangePaymentMethod,
  ChooseOtherRequestEmployee: ChooseOtherRequest,
  PlanManagement,
  RecurringPremiumVariationEmployee: RecurringPremiumVariation,
  Redemption,
  RedemptionEmployee,
  RequestSummary: RequestSummaryScreen,
  SuspensionOrReactivation,
  UpdateInsurance,
  UpdateInsuranceHome,

  DeleteProfile,
  LoginField,
  NotificationManagement,
  ProfileAccessData,
  ProfileEdit,
  ProfileEditCCE,
  ProfileEditEmail,
  ProfileEditGiuridicPerson,
  ProfileEditPassword,
  ProfileEditPrivacy,
  ProfileEditSinglePrivacy,
  SettingsOptions,
} satisfies { [Name in RouteName]: ComponentType<RouteProps<Name>> };

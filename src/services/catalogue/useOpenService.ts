/*
 * Turns a press on a service into its effect. The returned function looks for a screen in `routes`
 * first and falls back to `openers`, which dial, open the survey or dispatch a request to a
 * partner. A service in neither table does nothing, so a new one needs an entry in one of them.
 */
import { useStore } from 'react-redux';
import { getClientCode } from '@/access/selectors';
import { getCompanyData } from '@/core/configuration/getCompanyData';
import { useMedallia } from '@/core/feedback/useMedallia';
import { ServiceType } from '@/core/kinds/serviceType';
import { openPhone } from '@/core/links/contacts';
import { navigateTo } from '@/core/navigation/navigator';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { postMedvolaLoadingAction, startMedvolaV2LoadingAction } from '@/health/partners/actions';

/**
 * A service listed here never reaches `openers`. Two of them may share a screen, as
 * `accidentHealth` and `openAccidentHealth` do.
 */
const routes: Partial<Record<ServiceType, PlainScreenName>> = {
  [ServiceType.checkPlate]: Screens.licensePlateVerification,
  [ServiceType.accident]: Screens.openAccidentInsurances,
  [ServiceType.accidentHealth]: Screens.accidentHealthInsurance,
  [ServiceType.openAccidentHealth]: Screens.accidentHealthInsurance,
  [ServiceType.alertWeather]: Screens.alertWeather,
  [ServiceType.clientSerivice]: Screens.clientServiceOptions,
  [ServiceType.geolocator]: Screens.searchServices,
  [ServiceType.medicine]: Screens.medicine,
  [ServiceType.medvolaGuarantees]: Screens.medvola,
  [ServiceType.curalis]: Screens.curalisInsurances,
  [ServiceType.towTruck]: Screens.towTruckPlates,
  [ServiceType.contactAgency]: Screens.yourAgency,
  [ServiceType.booking]: Screens.bookingInsurances,
  [ServiceType.homeAssistance]: Screens.bookingHomeInsurances,
  [ServiceType.trackingAccidents]: Screens.accidentsArchive,
  [ServiceType.seeAllServices]: Screens.services,
};

/** Opens a service from its card: a screen, a phone call, a survey or a partner's page. */
export const useOpenService = () => {
  // The store itself is used rather than a selector, because the client code is needed only on a
  // press. This way a change of the code doesn't render the component again.
  const { dispatch, getState } = useStore<RootState>();
  const [openFeedback] = useMedallia();

  const openers: Partial<Record<ServiceType, (clientCode?: string) => void>> = {
    [ServiceType.drenvo]: () => void openPhone(getCompanyData().fireAndWaterPhone),
    [ServiceType.medallia]: () => void openFeedback(),
    // Without a client code nothing is dispatched.
    [ServiceType.medvolaCRM]: (code) => code && dispatch(postMedvolaLoadingAction(code)),
    // Here the code is only a condition: the action doesn't carry it.
    [ServiceType.medvolaProduct]: (code) =>
      code && dispatch(startMedvolaV2LoadingAction({ type: 'PRODUCT' })),
  };

  return (service: ServiceType) => {
    const route = routes[service];
    if (route) navigateTo(route);
    else openers[service]?.(getClientCode(getState()));
  };
};

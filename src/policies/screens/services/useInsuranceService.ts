import { ConfType } from '@/core/configuration/remoteGroups';
import { isEmployee } from '@/core/configuration/employees';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { localeManager } from '@/core/texts/localeManager';
import { startCuralisLoadingAction, startMedvolaV2LoadingAction } from '@/health/partners/actions';
import { navigateToIorpQuotationWebsiteAction } from '@/pension/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { InsuranceManagerButton } from '@/policies/model/detailButtons/managerButton';
import { pressDetailButton } from '@/policies/model/detailButtons/pressDetailButton';
import { getInsuranceButton } from '@/policies/model/selectors/policyButton';
import { getInsuranceDetailAgency, getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { CardType } from '@/policies/model/vocabulary/cardType';
import { getInsuranceRequestsStatus } from '@/requests/statuses/selectors';
import { showRequestAlreadyMade } from '@/requests/statuses/showRequestAlreadyMade';
import { callTowTruck } from '@/services/towTruck/callTowTruck';
import { getTowTruckCallParams } from '@/services/towTruck/selectors';
import { useActionButton } from '../additionalInfo/useActionButton';

/** If disabled, these services show "already requested", whatever the reason. */
const requests = [CardType.renew, CardType.sospension, CardType.otherRequest, CardType.additionalPayment];

const showUnavailable = ({ type, title, activeImage: image }: InsuranceManagerButton) => {
  if (requests.includes(type)) showRequestAlreadyMade(title);
  else navigateTo(Screens.unavailableService, { from: 'detail', type, title, image });
};

/** Status and press handler of the open policy's services. */
export const useInsuranceService = () => {
  const dispatch = useAppDispatch();
  const insurance = useAppSelector(getInsuranceDetailData);
  const { data: agency } = useAppSelector(getInsuranceDetailAgency);
  const { data: button } = useAppSelector(getInsuranceButton);
  const pending = useAppSelector(getInsuranceRequestsStatus);
  const towTruckParams = useAppSelector(getTowTruckCallParams);
  const { checkConfigurationStatus } = useRemoteConfig([ConfType.insurance]);
  const { loadAdditionalInfo } = useActionButton();

  /** True while the agency hasn't answered the last request. */
  const isPending = ({ requestCode }: Pick<InsuranceManagerButton, 'requestCode'>) =>
    requestCode !== undefined && pending[requestCode];

  const checkServiceStatus = (service: InsuranceManagerButton) =>
    !isPending(service) && service.active !== false && checkConfigurationStatus(service.remoteConfiguration);

  const requestTowTruck = ({ plates: insurancePlates }: InsuranceDetailModel) => {
    if (!insurancePlates) navigateTo(Screens.error, { title: localeManager('insurances.service_error') });
    else if (insurancePlates.length > 1) navigateTo(Screens.towTruckPlates, { insurancePlates });
    else dispatch(callTowTruck(towTruckParams, insurancePlates[0]));
  };

  const pressHandlers: Partial<Record<CardType, (policy: InsuranceDetailModel) => void>> = {
    [CardType.towTruck]: requestTowTruck,
    [CardType.iorpQuotation]: () => dispatch(navigateToIorpQuotationWebsiteAction()),
    [CardType.medvolaV2Product]: ({ number }) =>
      dispatch(startMedvolaV2LoadingAction({ type: 'PRODUCT', insuranceNumber: number })),
    [CardType.curalis]: ({ key }) =>
      dispatch(startCuralisLoadingAction({ insuranceKey: key, fromInsuranceDetail: true })),
  };

  const onServicePress = (service: InsuranceManagerButton) => {
    if (!insurance) return;
    const { type } = service;
    if (!checkServiceStatus(service)) {
      showUnavailable(service);
    } else if (pressHandlers[type]) {
      pressHandlers[type](insurance);
    } else {
      if (type === CardType.renew && button) loadAdditionalInfo(button);
      pressDetailButton({ type, insurance, agency, isEmployeeAgency: isEmployee(agency?.agencyCode) });
    }
  };

  return { isPending, checkServiceStatus, onServicePress };
};

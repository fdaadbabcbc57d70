import { getInitialConfiguration } from '@/core/configuration/native';
import { encryptAndOpenLoading } from '@/core/encryption/actions';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { showServiceUnavailable } from '@/core/showWarning';
import { requestPagePosition } from '@/platform/permissions/position';
import type { getTowTruckCallParams } from './selectors';

/** Opens the page of the roadside assistance for the car with this plate. */
export const callTowTruck = (customer: ReturnType<typeof getTowTruckCallParams>, targa?: string) =>
  encryptAndOpenLoading(
    { ...customer, targa },
    (text) =>
      navigateTo(Screens.webPage, {
        uri: `${getInitialConfiguration().web_site_rovix}intake?data=${encodeURIComponent(text)}`,
      }),
    targa,
    { prepare: requestPagePosition, onError: showServiceUnavailable },
  );

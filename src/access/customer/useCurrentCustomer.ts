import { useLastLoaded } from '@/core/useLastLoaded';
import { useAppSelector } from '@/core/state';
import { getUserInformation, isCustomerOutdated, isProfileSaving } from '../selectors';

/**
 * The customer as the backend has them, for forms that edit the record. Render a `CustomerFallback` while it
 * is undefined. A later reload doesn't interrupt the form.
 */
export const useCurrentCustomer = () =>
  useLastLoaded(
    useAppSelector(getUserInformation),
    useAppSelector((state) => isCustomerOutdated(state) || isProfileSaving(state)),
  );

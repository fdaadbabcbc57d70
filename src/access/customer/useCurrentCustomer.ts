import { useState } from 'react';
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

/**
 * Like `useCurrentCustomer`, but undefined until the `CustomerFallback` has reloaded the record. For forms whose
 * old data would undo what the customer has changed on another phone.
 */
export const useReloadedCustomer = () => {
  // Only a newly loaded record replaces this object: other requests replace the `user`, too.
  const [consentsBefore] = useState(useAppSelector(({ auth }) => auth.user?.privacyFlags));
  return useLastLoaded(
    useAppSelector(getUserInformation),
    useAppSelector(
      (state) =>
        state.auth.load || isCustomerOutdated(state) || state.auth.user?.privacyFlags === consentsBefore,
    ),
  );
};

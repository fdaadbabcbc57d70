import { useEffect, useEffectEvent } from 'react';
import { CVN_AGENCY_DEFAULT, isLusentaEmployee, LSN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import type { ScreenName } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getIorpDocumentsLoadingAction } from '@/pension/actions';
import { getIorpDocuments } from '@/pension/selectors';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';

/** What employees fill in beside a form. */
export const ADDITIONAL_PAYMENT_DOC_CODE_UNDER_15K = '01B';
export const ADDITIONAL_PAYMENT_DOC_CODE_OVER_15K = '01A';
export const CHANGE_PAYEE_DOC_CODE = '02';
export const UPDATE_INSURANCE_HOME_DOC_CODE = '03';

/** Finds a document of the company that holds the policy. They are loaded when the `asker` opens, which waits for them. */
export const useGetDocuments = ({ raw }: InsuranceDetailModel, asker: ScreenName) => {
  const dispatch = useAppDispatch();
  const agency = isLusentaEmployee(raw.CodiceAgenziaPolizza) ? LSN_AGENCY_DEFAULT : CVN_AGENCY_DEFAULT;
  const { data, loading } = useAppSelector((state) => getIorpDocuments(state, agency));

  const load = useEffectEvent(() => {
    if (!data && !loading)
      dispatch(getIorpDocumentsLoadingAction(agency, { isEmployeeRequest: true, asker }));
  });
  useEffect(() => load(), []);
  useLoadingModal(loading);

  return (code: string) => data?.employeeRequests.find((document) => document.code === code);
};

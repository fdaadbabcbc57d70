import { createSelector } from 'reselect';
import { isEmployee } from '@/core/configuration/employees';
import { failed, idle, type LoadState } from '@/core/loadState';
import { findMainServiceCTA, type MainServiceCTA } from '../detailButtons/mainServiceCTA';
import type { InsuranceManagerButton, InsuranceManagerSection } from '../detailButtons/managerButton';
import { toSections } from '../detailButtons/toSections';
import { CardType } from '../vocabulary/cardType';
import { InsuranceManagerShape } from '../vocabulary/managerShape';
import { getInsuranceButton } from './policyButton';
import { getDetailAccidentsSlice, getInsuranceDetailData, getInsuranceDetailAgency } from './slice';

/** Without `data` the button isn't rendered. While `loading` it is disabled. */
export interface DetailManagerEntry {
  data?: InsuranceManagerButton;
  loading: boolean;
}

/** Buttons that wait for the policy's agency or, in the last section, for its claims. */
const waiting = {
  [InsuranceManagerShape.circular]: [
    CardType.sospension,
    CardType.otherRequest,
    CardType.additionalPayment,
    CardType.redemption,
    CardType.updateInsurance,
    CardType.cancellation,
    CardType.cancellationHome,
    CardType.updateInsuranceHome,
  ],
  [InsuranceManagerShape.square]: [CardType.openAccident, CardType.contactAgency],
  [InsuranceManagerShape.squareSmall]: [CardType.connectedAccidents],
};

/** Services of the open policy, by section. */
export const getDetailManager = createSelector(
  [getInsuranceDetailData, getInsuranceDetailAgency, getDetailAccidentsSlice, getInsuranceButton],
  (detail, agency, accidents, button): InsuranceManagerSection<DetailManagerEntry>[] => {
    if (!detail) return [];
    const isEmployeeAgency = isEmployee(agency.data?.agencyCode);

    return toSections({ detail, button: button.data, isEmployeeAgency }).map((section) => {
      const { loading, error } = section.shape === InsuranceManagerShape.squareSmall ? accidents : agency;
      const toEntry = (data: InsuranceManagerButton): DetailManagerEntry => {
        if (!waiting[section.shape].includes(data.type)) return { data, loading: false };
        return { data: error && !loading ? undefined : data, loading };
      };
      return { ...section, data: [section.data[0].map(toEntry)] };
    });
  },
);

/** Main service of the open policy, if it is in force. */
export const getMainServiceCTA = createSelector(
  [getInsuranceDetailData, getInsuranceDetailAgency],
  (detail, { loading, error }): LoadState<MainServiceCTA> => {
    const data = detail?.isActive ? findMainServiceCTA(detail) : undefined;
    if (!data) return idle;
    if (error && !loading) return failed;
    return { data, loading, error: false };
  },
);

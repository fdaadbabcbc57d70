import { formatDateStringTo } from '@/core/formatters/dates';
import type { AppointmentParams } from '@/core/navigation/routeParams';
import { type SummaryRow, summaryRow } from '@/ui/flow/summaryRow';
import type { Briefing } from './briefing';

/** Rows without a value are omitted. */
export const getRecapRows = (
  { type = 'agency', externalAgencyName }: AppointmentParams,
  briefing: Briefing,
  agencyName?: string,
): SummaryRow[] => {
  const isAgency = type === 'agency';
  return [
    summaryRow('agency.agencyName', isAgency ? externalAgencyName || agencyName : undefined),
    summaryRow('agency.typeOfRequest', briefing.type),
    summaryRow(
      'agency.onDate',
      isAgency && briefing.day ? formatDateStringTo(briefing.day, 'YYYY-MM-DD') : undefined,
    ),
    summaryRow('common.timeSlot', briefing.time),
    summaryRow('agency.phoneNumber', briefing.phoneNumber),
    summaryRow('agency.userRequestNotes', briefing.notes),
    summaryRow('insurances.policyName', briefing.insurance),
    summaryRow('services.callMeBack.user_request_selected_accident_title', briefing.accident),
  ].filter(({ description }) => description);
};

import { AppointmentType } from '@/core/analytics/profile';
import type { AppointmentParams } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { TimeListPicker } from '@/ui/pickers/TimeListPicker';
import { formatTimeSlot } from '@/ui/pickers/timeSlots';
import { getAvailableHours } from '../selectors';
import { verifyAgencyHours } from './hours';
import { agencyPhoneHoursLabels, userPhoneHoursLabels } from './options';
import { useBriefing } from './useBriefing';

interface Props extends Pick<AppointmentParams, 'type' | 'appointmentType'> {
  onChange: (time: string) => void;
}

/** Offers the agency's free slots for a visit, and parts of the day for a call. */
export const TimeField = ({ type, appointmentType, onChange }: Props) => {
  const { t } = useLocalization();
  const briefing = useBriefing();
  const { data: slots = [], load = false, hasFailed = false } = useAppSelector(getAvailableHours) ?? {};
  const isVisit = appointmentType === AppointmentType.agency;
  const isCallBack = type === 'user';

  return (
    <TimeListPicker
      disabled={!isCallBack && !briefing?.day}
      emptyText={t(hasFailed ? 'agency.errorPleaseTryLater' : 'agency.no_agency_hours_available')}
      hourRanges={slots}
      hours={isCallBack ? userPhoneHoursLabels : verifyAgencyHours(slots, agencyPhoneHoursLabels)}
      onLoad={load}
      onSelect={(_id, slot, isMorning) => onChange(isVisit ? formatTimeSlot(slot, isMorning) : slot)}
      showOnlyList={!isVisit}
      style={isCallBack && { minHeight: 260 }}
      title={t('common.chooseYourPreference')}
      value={briefing?.time}
    />
  );
};

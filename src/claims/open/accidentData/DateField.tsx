import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useToday } from '@/core/useClock';
import { CALENDAR_DEFAULT_DATE_FORMAT } from '@/ui/pickers/calendar';
import { CalendarPicker } from '@/ui/pickers/CalendarPicker';
import { useCurrentDay } from '@/ui/pickers/useCurrentDay';
import { setOpenAccidentDateAction } from '../actions';
import type { ClaimDraft } from '../models/claimDraft';

export const DateField = ({ openAccident }: { openAccident: ClaimDraft }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  return (
    <CalendarPicker
      currentDay={useCurrentDay(openAccident.accidentData?.date)}
      dateTitle={t('openAccident.accident_date')}
      maxDate={useToday(CALENDAR_DEFAULT_DATE_FORMAT)}
      onSelected={(_, day) => dispatch(setOpenAccidentDateAction(day))}
    />
  );
};

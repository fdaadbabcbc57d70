import { useEffect, useEffectEvent, useState } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useLocalization } from '@/core/texts/useLocalization';
import { field } from '@/ui/inputs/field.styles';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import type { BookingFlow } from '../models/bookingFlow';

const ENOUGH = 2;

/** Bookings whose customers know that there is nothing to search. */
const told = new WeakSet<BookingFlow>();

interface Props {
  flow: BookingFlow;
  names: string[];
  value?: string;
  onChoose: (name: string) => void;
}

/** Finds a visit or an exam among those that can be booked. Without them, its name can still be typed. */
export const ExamSearchField = ({ flow, names, value, onChoose }: Props) => {
  const { t } = useLocalization();
  const { fontSize } = useFieldTextStyles().value;
  const isOnTop = useIsOnTop();
  const [letters, setLetters] = useState('');
  // The search has been closed: the next one begins anew.
  if (isOnTop && letters) setLetters('');
  const areMissing = names.length === 0;

  const tellOnce = useEffectEvent(() => {
    if (told.has(flow)) return;
    told.add(flow);
    navigateTo(Screens.error, { title: t('booking.booking_exam_type_info_available_exams_error') });
  });
  useEffect(() => {
    if (areMissing && isOnTop) tellOnce();
  }, [areMissing, isOnTop]);

  const found =
    letters.length < ENOUGH ? [] : names.filter((name) => name.toLowerCase().includes(letters.toLowerCase()));

  return (
    <SearchFieldButton
      data={found.map((name) => ({ label: name, value: name }))}
      disabled={areMissing}
      itemSelection={({ value: name }) => onChoose(name)}
      onCancelIconPressedCallback={() => setLetters('')}
      onChangeCallback={setLetters}
      placeholder={t('booking.booking_extra_exam_type_info_searchbar_placeholder')}
      style={areMissing && field.disabled}
      textStyle={{ fontSize }}
      value={value}
    />
  );
};

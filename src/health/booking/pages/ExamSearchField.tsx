import { useEffect, useEffectEvent, useState } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useLocalization } from '@/core/texts/useLocalization';
import { field } from '@/ui/inputs/field.styles';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { matchesText } from '@/ui/search/matches';
import { SearchFieldButton } from '@/ui/search/SearchFieldButton';
import type { BookingFlow } from '../models/bookingFlow';

const ENOUGH = 2;

/** Bookings whose customers have seen the message about missing exams. */
const notifiedFlows = new WeakSet<BookingFlow>();

interface Props {
  flow: BookingFlow;
  names: string[];
  value?: string;
  onChoose: (name: string) => void;
}

/** Searches the available visits and exams. If there are none, the name can be typed. */
export const ExamSearchField = ({ flow, names, value, onChoose }: Props) => {
  const { t } = useLocalization();
  const { fontSize } = useFieldTextStyles().value;
  const isOnTop = useIsOnTop();
  const [letters, setLetters] = useState('');
  // Clear the filter once the search screen has closed.
  if (isOnTop && letters) setLetters('');
  const areMissing = names.length === 0;

  const showErrorOnce = useEffectEvent(() => {
    if (notifiedFlows.has(flow)) return;
    notifiedFlows.add(flow);
    navigateTo(Screens.error, { title: t('booking.booking_exam_type_info_available_exams_error') });
  });
  useEffect(() => {
    if (areMissing && isOnTop) showErrorOnce();
  }, [areMissing, isOnTop]);

  const found = letters.length < ENOUGH ? [] : names.filter((name) => matchesText(name, letters));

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

import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Images } from '@/ui/images';
import { PickerField, type PickerFieldStyles } from './PickerField';
import { PickerWindow } from './PickerWindow';
import { TimeSlotList } from './TimeSlotList';
import { formatTimeSlot, splitTimeSlots, type TimeSlots } from './timeSlots';

interface Props extends Pick<PickerFieldStyles, 'titleStyle' | 'valueStyle'> {
  title?: string;
  value?: string;
  /** Slots such as "09:00 - 10:00", to be split into morning and afternoon. */
  hourRanges?: readonly string[];
  /** Slots that the caller has already split. */
  customRange?: TimeSlots;
  /** Slots for `showOnlyList`. */
  hours?: readonly string[];
  showOnlyList?: boolean;
  onLoad?: boolean;
  disabled?: boolean;
  /** Shown if there are no slots. */
  emptyText?: string;
  onSelect?: (id: 'time', slot: string, isMorning: boolean) => void;
  /** Style of the panel with the slots. */
  style?: StyleProp<ViewStyle>;
}

export const TimeListPicker = ({
  title,
  value,
  hourRanges = [],
  customRange,
  hours,
  showOnlyList,
  onLoad,
  disabled,
  emptyText,
  onSelect,
  style,
  ...fieldStyles
}: Props) => {
  const { t } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const [shown, setShown] = useState(value);
  const [prevValue, setPrevValue] = useState(value);
  const close = () => setIsOpen(false);

  // Shows the latest of the two: a new `value` from the caller, or the slot picked by the customer.
  if (value !== prevValue) {
    setPrevValue(value);
    setShown(value);
  }

  const pick = (id: 'time', slot: string, isMorning: boolean) => {
    // If the slot equals `value`, the caller won't pass a new one: show it in the caller's format.
    setShown(slot === value ? slot : formatTimeSlot(slot, isMorning));
    close();
    onSelect?.(id, slot, isMorning);
  };

  return (
    <>
      <PickerField
        {...fieldStyles}
        title={title ?? t('common.timeSlot')}
        value={shown || '-'}
        icon={Images.ic_arrow_down}
        disabled={disabled}
        numberOfLines={2}
        onPress={() => setIsOpen(true)}
      />
      <PickerWindow isVisible={isOpen} onClose={close}>
        <TimeSlotList
          id="time"
          title={t('common.timeSlot')}
          hourRanges={customRange ?? splitTimeSlots(hourRanges)}
          hours={hours}
          showOnlyList={showOnlyList}
          onLoad={onLoad}
          emptyText={emptyText}
          style={style}
          timeSelection={pick}
          close={close}
        />
      </PickerWindow>
    </>
  );
};

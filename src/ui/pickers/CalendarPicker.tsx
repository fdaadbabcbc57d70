import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayjs } from '@/core/dayjs';
import { useToday } from '@/core/useClock';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors } from '@/ui/theme';
import { CALENDAR_DEFAULT_DATE_FORMAT, CALENDAR_DEFAULT_DATE_LABEL_FORMAT, type WeekDay } from './calendar';
import { CalendarView } from './CalendarView';
import { PickerField, type PickerFieldStyles } from './PickerField';
import { PickerWindow } from './PickerWindow';

interface Props extends Pick<PickerFieldStyles, 'style'> {
  id?: string;
  /** Called with the day as "DD/MM/YYYY"; all other props use "YYYY-MM-DD". */
  onSelected: (id: string, day: string) => void;
  /** Controlled value; without it the field shows the last picked day. */
  currentDay?: string;
  dateTitle?: string;
  dateTitleStyle?: PickerFieldStyles['titleStyle'];
  dateValueStyle?: PickerFieldStyles['valueStyle'];
  /** Disables past days; `minDate` is then ignored. */
  startToday?: boolean;
  minDate?: string;
  maxDate?: string;
  /** Weekdays that can't be picked. */
  weekDay?: readonly WeekDay[];
  /** Only blackens the icon; the field still opens. */
  disabled?: boolean;
}

export const CalendarPicker = ({
  id = 'day',
  onSelected,
  currentDay,
  dateTitle = 'In data',
  dateTitleStyle,
  dateValueStyle,
  style,
  startToday = false,
  minDate,
  maxDate,
  weekDay,
  disabled = false,
}: Props) => {
  const { isTabletDevice } = useFluidLayout();
  const today = useToday(CALENDAR_DEFAULT_DATE_FORMAT);
  const [picked, setPicked] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const day = currentDay || picked;

  const pick = (field: string, pressed: string) => {
    setPicked(pressed);
    onSelected(field, dayjs(pressed).format(CALENDAR_DEFAULT_DATE_LABEL_FORMAT));
    close();
  };

  return (
    <>
      <PickerField
        title={dateTitle}
        value={day ? dayjs(day).format('DD-MM-YYYY') : '-'}
        icon={Images.ic_calendario}
        iconStyle={disabled && styles.disabledIcon}
        hasFixedValue
        style={style}
        titleStyle={dateTitleStyle}
        valueStyle={dateValueStyle}
        onPress={() => setIsOpen(true)}
      />
      <PickerWindow isVisible={isOpen} onClose={close}>
        <CalendarView
          id={id}
          today={today}
          daySelected={day ?? (isTabletDevice ? today : undefined)}
          minDate={startToday ? today : minDate}
          maxDate={maxDate}
          dayOff={weekDay}
          daySelection={pick}
          close={close}
        />
      </PickerWindow>
    </>
  );
};

const styles = StyleSheet.create({
  disabledIcon: { tintColor: colors.black },
});

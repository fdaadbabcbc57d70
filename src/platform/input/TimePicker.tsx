import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { device } from '../device';

/** Times have the format "HH:mm". */
export interface TimePickerProps {
  time: string;
  minimum: string;
  onChange: (time: string) => void;
}

interface TimeDialog extends TimePickerProps {
  confirm: string;
  cancel: string;
}

/** In other zones, the picker and JavaScript may disagree on the offset in 2001. */
const timeZoneName = 'GMT';

const toDate = (time: string) => new Date(`2001-01-01T${time}:00Z`);

const toTime = (date: Date) => date.toISOString().slice(11, 16);

export const TimePicker = ({ time, minimum, onChange }: TimePickerProps) => (
  <DateTimePicker
    display="spinner"
    locale="it-IT"
    minimumDate={toDate(minimum)}
    mode="time"
    onValueChange={(_, date) => onChange(toTime(date))}
    themeVariant="light"
    timeZoneName={timeZoneName}
    value={toDate(time)}
  />
);

const openDialog = (dialog: TimeDialog) =>
  DateTimePickerAndroid.open({
    is24Hour: true,
    mode: 'time',
    negativeButton: { label: dialog.cancel },
    onValueChange: (_, date) => {
      const time = toTime(date);
      if (time < dialog.minimum) reopenDialog({ ...dialog, time: dialog.minimum });
      else dialog.onChange(time);
    },
    positiveButton: { label: dialog.confirm },
    timeZoneName,
    value: toDate(dialog.time),
  });

/**
 * Android's dialog ignores the minimum. It opens again with the first allowed time, but only after the old one is
 * removed: while that is still closing, the native module would set its time instead of opening a new dialog.
 */
const reopenDialog = (dialog: TimeDialog) =>
  DateTimePickerAndroid.dismiss('time').then(
    () => openDialog(dialog),
    () => {},
  );

/** Android has its own dialog. On other platforms, render `TimePicker` in a modal. */
export const openTimeDialog = device.os === 'android' ? openDialog : undefined;

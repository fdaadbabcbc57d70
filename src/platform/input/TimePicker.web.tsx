import type { openTimeDialog as phoneDialog, TimePickerProps } from './TimePicker';

/** While the customer types, the value may be empty. */
export const TimePicker = ({ time, minimum, onChange }: TimePickerProps) => (
  <input
    aria-label="Ora"
    min={minimum}
    onChange={({ target }) => onChange(target.value)}
    style={{ alignSelf: 'center', border: 0, font: '32px TitilliumWeb-Bold', padding: 16 }}
    type="time"
    value={time}
  />
);

export const openTimeDialog: typeof phoneDialog = undefined;

/*
 * Lets the customer pick a time as "HH:mm" and reports it through `onChangeValue` under the id of
 * the field. Opening first computes the earliest time allowed and a starting time. If the platform
 * has a time dialog, that dialog takes over and reports the pick itself. Otherwise a modal with a
 * wheel opens, and its draft time reaches the form when it is confirmed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { useLocalization } from '@/core/texts/useLocalization';
import { openTimeDialog, TimePicker } from '@/platform/input/TimePicker';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Images } from '@/ui/images';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { PickerField } from '@/ui/pickers/PickerField';
import { colors } from '@/ui/theme';
import { getMinimumTime } from './getMinimumTime';

interface Props<Id extends string> {
  id: Id;
  /** "HH:mm" */
  value?: string;
  /** "DD/MM/YYYY", the day of this time. If it is today, past times can't be picked. */
  day?: string;
  onChangeValue: (id: Id, time: string) => void;
}

const TITLE = "Seleziona un'ora";

/** Time field with the picker of the platform. */
export const DateTimePickerField = <Id extends string>({ id, value, day, onChangeValue }: Props<Id>) => {
  const { t } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  /** The minimum is computed when the picker opens, so that it doesn't change while the customer scrolls. */
  const [wheel, setWheel] = useState({ time: '', minimum: '' });
  const close = () => setIsOpen(false);
  const buttons = { confirm: t('common.buttons.confirm'), cancel: t('common.buttons.cancel') };

  const open = () => {
    const minimum = getMinimumTime(day);
    // Zero-padded "HH:mm" strings sort like times, so they are compared as text. With a minimum of
    // "10:30", a stored "08:00" is dropped and the picker starts at the current time.
    const time = value && value >= minimum ? value : dayjs(clock.now()).format('HH:mm');
    if (openTimeDialog) {
      openTimeDialog({ ...buttons, time, minimum, onChange: (picked) => onChangeValue(id, picked) });
      return;
    }
    // The wheel edits this draft, so cancelling leaves the form's value as it was. Each opening
    // overwrites what an earlier, cancelled one left behind.
    setWheel({ time, minimum });
    setIsOpen(true);
  };

  // Reachable with a non-empty time that isn't before the minimum, because the button is disabled
  // otherwise.
  const confirm = () => {
    onChangeValue(id, wheel.time);
    close();
  };

  return (
    <>
      <PickerField icon={Images.ic_clock} isOpen={isOpen} onPress={open} title={TITLE} value={value || '-'} />
      <CustomModal
        buttons={
          <>
            <CustomButton
              buttonStyle={styles.confirm}
              disabled={!wheel.time || wheel.time < wheel.minimum}
              onPress={confirm}
              title={buttons.confirm}
            />
            <CustomButton
              buttonStyle={styles.cancel}
              onPress={close}
              textStyle={styles.cancelTitle}
              title={buttons.cancel}
            />
          </>
        }
        isVisible={isOpen}
        onClose={close}
        title={TITLE}
      >
        <TimePicker {...wheel} onChange={(time) => setWheel({ ...wheel, time })} />
      </CustomModal>
    </>
  );
};

const styles = StyleSheet.create({
  confirm: { backgroundColor: colors.blue_web },
  cancel: { backgroundColor: colors.bk2 },
  cancelTitle: { color: colors.blue_web },
});

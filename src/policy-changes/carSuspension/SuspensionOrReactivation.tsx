import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { isPastTime } from '../form/getMinimumTime';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import type { FormValueMap } from '../form/values';

type Field = 'selectedDate' | 'selectedTime' | 'message';

/** The keys are the current status of the policy, not the requested one. */
const texts = {
  suspension: {
    title: 'wft.suspension_or_reactivation_reactivation_title',
    info: 'wft.suspension_or_reactivation_reactivation_info_label',
  },
  reactivation: {
    title: 'wft.suspension_or_reactivation_suspension_title',
    info: 'wft.suspension_or_reactivation_suspension_info_label',
  },
} as const;

const clearPastTime = (next: FormValueMap<Field>) =>
  isPastTime(next.selectedTime ?? '', next.selectedDate) ? { ...next, selectedTime: '' } : next;

/** Requests the suspension of a car policy, or its reactivation. */
export const SuspensionOrReactivation = ({ route }: RouteProps<'SuspensionOrReactivation'>) => {
  const { t } = useLocalization();
  const form = useChangeForm<Field>({ deriveValues: { selectedDate: clearPastTime } });
  const { selectedDate, selectedTime, message } = form.values;
  const isSuspended = Boolean(route.params.policy.suspensionDate);
  const change = isSuspended ? 'reactivation' : 'suspension';

  return (
    <ChangeFormPage
      fields={[
        { fieldType: 'calendar', id: 'selectedDate', isRequired: true },
        {
          fieldType: 'dateTimePicker',
          id: 'selectedTime',
          day: selectedDate,
          isRequired: true,
          isHidden: !isSuspended,
        },
        { fieldType: 'label', title: t(texts[change].info) },
        messageField(t('wft.change_payee_message_input_title')),
      ]}
      form={form}
      humanFriendlyForm={{
        selectedDate: [`Giorno ${isSuspended ? 'riattivazione' : 'sospensione'}`, selectedDate],
        selectedTime: ['Ora riattivazione', selectedTime],
        message: ['Messaggio', message],
      }}
      request={{ type: 'default', requestType: 'other_request', employeeRequestType: change }}
      route={route}
      title={t(texts[change].title)}
    />
  );
};

import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';

type Field = 'selectedDate' | 'motivation' | 'message';

const motivationsLabels = ['Disdetta', 'Demolizione', 'Vendita', 'Furto', 'Altro'];

/** Attachment that proves each reason for the cancellation. */
const proofs = {
  Demolizione: 'wft.cancellation_attachment_demolition',
  Vendita: 'wft.cancellation_attachment_sell',
  Furto: 'wft.cancellation_attachment_theft',
} as const;

/** Requests the cancellation of a car policy. */
export const Cancellation = ({ route }: RouteProps<'Cancellation'>) => {
  const { t } = useLocalization();
  const form = useChangeForm<Field, 'genericAttachments'>();
  const { selectedDate, motivation, message } = form.values;
  const proof = proofs[motivation as keyof typeof proofs];

  return (
    <ChangeFormPage
      fields={[
        { fieldType: 'calendar', id: 'selectedDate', isRequired: true },
        {
          fieldType: 'picker',
          id: 'motivation',
          title: t('wft.update_insurance_motivation_title'),
          options: motivationsLabels,
          isRequired: true,
        },
        messageField(t('wft.change_payee_message_input_title')),
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: proof ? t(proof) : `${t('requests.addAttached')} ${t('insurances.optional')}`,
          isRequired: Boolean(proof),
        },
      ]}
      form={form}
      humanFriendlyForm={{
        selectedDate: ['Data annullamento', selectedDate],
        motivation: ['Motivazione', motivation],
        message: ['Messaggio', message],
      }}
      request={{ type: 'default', requestType: 'other_request', employeeRequestType: 'cancellation' }}
      route={route}
      title={t('wft.cancellation_title')}
    />
  );
};

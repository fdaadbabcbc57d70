import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { isTicked } from '../form/values';

type Field = 'type' | 'selectedDate' | 'iban' | 'hasConstraints' | 'message';

const operationsLabels = ['Non intendo rinnovare alla scadenza', "Annullamento in corso d'anno"];
const [NOT_RENEWED] = operationsLabels;

/** Requests the cancellation of a home policy, at its expiry or earlier with a partial refund. */
export const CancellationHome = ({ route }: RouteProps<'CancellationHome'>) => {
  const { t } = useLocalization();
  const { expiredDate, formattedExpiredDate } = route.params.policy;
  const form = useChangeForm<Field, 'genericAttachments'>({
    deriveValues: {
      type: (next) =>
        next.type === NOT_RENEWED && expiredDate ? { ...next, selectedDate: formattedExpiredDate } : next,
    },
  });
  const { type, selectedDate, iban, hasConstraints, message } = form.values;
  const isRefunded = Boolean(type) && type !== NOT_RENEWED;
  const isConstrained = isTicked(hasConstraints);

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'picker',
          id: 'type',
          title: t('wft.cancellation_home_type_input_title'),
          options: operationsLabels,
          isRequired: true,
        },
        {
          fieldType: 'calendar',
          id: 'selectedDate',
          dateTitle: t('wft.cancellation_home_selectedDate_input_title'),
          value: selectedDate,
          isRequired: true,
        },
        {
          fieldType: 'inputField',
          id: 'iban',
          title: t('insurances.iban'),
          type: 'IBAN',
          isRequired: true,
          isHidden: !isRefunded,
        },
        {
          fieldType: 'label',
          title: t('wft.redemption_employee_iban_info_label'),
          isHidden: !isRefunded,
        },
        {
          fieldType: 'checkbox',
          id: 'hasConstraints',
          description: t('wft.cancellation_home_hasConstraints_checkbox_title'),
        },
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.cancellation_home_attachment_title'),
          isRequired: true,
          isHidden: !isConstrained,
        },
        messageField(t('wft.change_payee_message_input_title')),
        {
          fieldType: 'label',
          title: t('wft.cancellation_home_send_request_info_title'),
          isHidden: type === NOT_RENEWED,
        },
      ]}
      form={form}
      humanFriendlyForm={{
        type: ['Operazione', type],
        selectedDate: ['Data effetto', selectedDate],
        iban: ['Iban', iban],
        hasConstraints: ['Vicoli sull immobile', t(isConstrained ? 'common.yes' : 'common.no')],
        message: ['Messaggio', message],
      }}
      request={{ type: 'default', requestType: 'other_request', employeeRequestType: 'cancellation' }}
      route={route}
      title={t('wft.cancellation_home_title')}
    />
  );
};

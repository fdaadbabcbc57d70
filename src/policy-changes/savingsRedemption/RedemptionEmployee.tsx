import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { clearUnneededJobDetail, getJobFields, type JobField } from '../job/jobFields';

type Field = 'type' | 'paymentAmount' | 'iban' | JobField | 'message';

const redemptionTypologiesLabels = ['Totale', 'Parziale'];

/** Requests a full or partial withdrawal from a savings policy. */
export const RedemptionEmployee = ({ route }: RouteProps<'RedemptionEmployee'>) => {
  const { t } = useLocalization();
  const form = useChangeForm<Field, 'genericAttachments'>({
    deriveValues: { type: (next) => ({ ...next, paymentAmount: '' }), job: clearUnneededJobDetail },
  });
  const { type, paymentAmount, iban, job, jobDetail, message } = form.values;

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'picker',
          id: 'type',
          title: t('wft.redemption_employee_redemption_typology_label'),
          options: redemptionTypologiesLabels,
          isRequired: true,
        },
        {
          fieldType: 'inputField',
          id: 'paymentAmount',
          title: t('wft.redemption_employee_payment_amount_label'),
          type: 'PRICE',
          value: paymentAmount,
          isRequired: true,
          isHidden: type !== redemptionTypologiesLabels[1],
        },
        {
          fieldType: 'inputField',
          id: 'iban',
          title: t('insurances.iban'),
          type: 'IBAN',
          isRequired: true,
        },
        { fieldType: 'label', title: t('wft.redemption_employee_iban_info_label') },
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.update_insurance_insured_identity_attachment_title'),
          isRequired: true,
        },
        ...getJobFields(form.values, t),
        messageField(t('wft.redemption_employee_message_placeholder_label')),
        {
          fieldType: 'box',
          description: t('wft.redemption_employee_warning_description_label'),
          note: t('wft.redemption_employee_warning_note_label'),
        },
      ]}
      form={form}
      humanFriendlyForm={{
        type: ['Tipologia', type],
        iban: ['Iban', iban],
        paymentAmount: [
          'Importo al lordo delle imposte',
          paymentAmount && formatToItalianEuroCurrency(paymentAmount, '%n %u'),
        ],
        job: ['Attività lavorativa', job],
        jobDetail: ['Dettaglio attività lavorativa', jobDetail],
        message: ['Messaggio', message],
      }}
      request={{ type: 'default', requestType: 'request_redemption', employeeRequestType: 'redemption' }}
      route={route}
      title={t('wft.redemption_employee_title')}
    />
  );
};

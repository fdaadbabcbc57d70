import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { getBankTransfer } from '../form/getBankTransfer';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { isTicked } from '../form/values';

type Field = 'premium' | 'fraction' | 'variationDate' | 'message' | 'suspendPayment';

const fractionsLabels = ['Mensile', 'Trimestrale', 'Semestrale', 'Annuale'];

/** Requests another regular premium for a savings policy, or its suspension. */
export const RecurringPremiumVariation = ({ route }: RouteProps<'RecurringPremiumVariationEmployee'>) => {
  const { t } = useLocalization();
  const form = useChangeForm<Field, 'genericAttachments'>({
    deriveValues: {
      suspendPayment: (next) => (isTicked(next.suspendPayment) ? { ...next, premium: '0' } : next),
    },
  });
  const { premium, fraction, variationDate, message, suspendPayment } = form.values;
  const isSuspended = isTicked(suspendPayment);

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'inputField',
          id: 'premium',
          title: t('wft.recurring_premium_variation_premium_input_title'),
          type: 'NULLISH_PRICE',
          value: premium,
          isRequired: !isSuspended,
        },
        {
          fieldType: 'picker',
          id: 'fraction',
          title: t('wft.recurring_premium_variation_fraction_input_title'),
          options: fractionsLabels,
          isRequired: true,
        },
        {
          fieldType: 'calendar',
          id: 'variationDate',
          dateTitle: t('wft.recurring_premium_variation_variation_date_calendar_title'),
          isRequired: true,
        },
        messageField(t('wft.recurring_premium_variation_message_input_title')),
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.update_insurance_insured_identity_attachment_title'),
        },
        {
          fieldType: 'checkbox',
          id: 'suspendPayment',
          description: t('wft.recurring_premium_variation_suspend_payment_checkbox_title'),
        },
        {
          fieldType: 'box',
          title: t('wft.recurring_premium_variation_warning_title'),
          description: t(getBankTransfer(route.params)),
          note: t('wft.recurring_premium_variation_warning_note'),
        },
      ]}
      form={form}
      humanFriendlyForm={{
        premium: ['Nuovo premio', premium && formatToItalianEuroCurrency(premium, '%n %u')],
        fraction: ['Nuovo frazionamento', fraction],
        variationDate: ['Data effetto variazione', variationDate],
        message: ['Messaggio', message],
        suspendPayment: ['Sospensione pagamento', t(isSuspended ? 'common.yes' : 'common.no')],
      }}
      request={{ type: 'quarvo', quarvoRequestType: '05' }}
      route={route}
      title={t('wft.choose_other_request_first_choice')}
    />
  );
};

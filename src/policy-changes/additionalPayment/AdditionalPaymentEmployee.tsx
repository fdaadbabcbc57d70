import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import {
  ADDITIONAL_PAYMENT_DOC_CODE_OVER_15K,
  ADDITIONAL_PAYMENT_DOC_CODE_UNDER_15K,
  useBlankForms,
} from '../documents/useBlankForms';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { getBankTransfer } from '../form/getBankTransfer';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { clearUnneededJobDetail, getJobFields, type JobField } from '../job/jobFields';
import { fundsSourcesLabels } from './fundsSources';

type Field = 'paymentAmount' | 'fundsSource' | JobField | 'message';
type Place = 'moduleAttachments' | 'genericAttachments';

/** Payments of 15,000 euros or more need another questionnaire. */
const getModuleToLoad = (amount = '') =>
  parseInt(amount, 10) >= 15000
    ? ADDITIONAL_PAYMENT_DOC_CODE_OVER_15K
    : ADDITIONAL_PAYMENT_DOC_CODE_UNDER_15K;

/** Requests an additional payment into a savings policy. */
export const AdditionalPaymentEmployee = ({ route }: RouteProps<'AdditionalPaymentEmployee'>) => {
  const { t } = useLocalization();
  const openBlankForm = useBlankForms(route.params, Screens.additionalPaymentEmployee);
  const form = useChangeForm<Field, Place>({
    deriveValues: { job: clearUnneededJobDetail },
    filesToRemove: {
      paymentAmount: (next, before) =>
        getModuleToLoad(next.paymentAmount) === getModuleToLoad(before.paymentAmount)
          ? []
          : ['moduleAttachments'],
    },
  });
  const { paymentAmount, fundsSource, job, jobDetail, message } = form.values;

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'inputField',
          id: 'paymentAmount',
          title: t('wft.additional_payment_employee_payment_amount_label'),
          type: 'PRICE',
          isRequired: true,
        },
        {
          fieldType: 'picker',
          id: 'fundsSource',
          title: t('wft.additional_payment_employee_funds_origin_label'),
          options: fundsSourcesLabels,
          isRequired: true,
        },
        ...getJobFields(form.values, t),
        messageField(t('wft.additional_payment_employee_message_placeholder_label')),
        {
          fieldType: 'downloadDocument',
          title: t('wft.additional_payment_employee_download_questionnaire_label'),
          onPress: () => openBlankForm(getModuleToLoad(paymentAmount)),
        },
        {
          fieldType: 'uploadAttachments',
          id: 'moduleAttachments',
          title: t('wft.additional_payment_employee_upload_questionnaire_label'),
          isRequired: true,
        },
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.update_insurance_insured_identity_attachment_title'),
          isRequired: true,
        },
        { fieldType: 'label', title: t('wft.additional_payment_employee_attachment_info') },
        {
          fieldType: 'box',
          title: t('wft.additional_payment_employee_warning_title'),
          description: `${t('wft.additional_payment_employee_warning_description')}\n\n${t(getBankTransfer(route.params))}`,
          note: t('wft.additional_payment_employee_warning_note'),
        },
      ]}
      form={form}
      humanFriendlyForm={{
        paymentAmount: [
          'Importo versamento',
          paymentAmount && formatToItalianEuroCurrency(paymentAmount, '%n %u'),
        ],
        fundsSource: ['Origine fondi', fundsSource],
        job: ['Attività lavorativa', job],
        jobDetail: ['Dettaglio attività lavorativa', jobDetail],
        message: ['Messaggio', message],
      }}
      request={{
        type: 'default',
        requestType: 'addition_payment',
        employeeRequestType: 'additionalPayment',
      }}
      route={route}
      title={t('insurances.additionalPayment')}
    />
  );
};

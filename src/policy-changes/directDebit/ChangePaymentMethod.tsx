import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { isTicked } from '../form/values';

type Field = 'isIbanOwner' | 'iban' | 'bank' | 'bankAccountOwner' | 'message';

/** Requests direct debit for the premiums, or another account for it. */
export const ChangePaymentMethod = ({ route }: RouteProps<'ChangePaymentMethod'>) => {
  const { t } = useLocalization();
  const { type } = route.params;
  const form = useChangeForm<Field, 'genericAttachments'>({
    deriveValues: { isIbanOwner: (next) => ({ ...next, iban: '', bank: '' }) },
  });
  const { isIbanOwner, iban, bank, bankAccountOwner, message } = form.values;
  const isVariation = type === 'variation';
  const isHolder = isTicked(isIbanOwner);
  const isAccountHidden = !isVariation && !isHolder;

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'checkbox',
          id: 'isIbanOwner',
          description: t('wft.change_payment_method_is_iban_owner_input_title'),
          isHidden: isVariation,
        },
        {
          fieldType: 'inputField',
          id: 'iban',
          title: t('wft.change_payment_method_iban_input_title'),
          type: 'IBAN',
          allowInvalid: true,
          isRequired: true,
          isHidden: isAccountHidden,
        },
        {
          fieldType: 'label',
          title: t('wft.redemption_employee_iban_info_label'),
          isHidden: !isVariation,
        },
        {
          fieldType: 'inputField',
          id: 'bank',
          title: t('wft.change_payment_method_bank_input_title'),
          isRequired: true,
          isHidden: isAccountHidden,
        },
        {
          fieldType: 'inputField',
          id: 'bankAccountOwner',
          title: t('wft.change_payment_method_bank_account_owner_input_title'),
          placeholder: t('wft.change_payment_method_bank_account_owner_input_placeholder'),
          isRequired: true,
          isHidden: !isVariation,
        },
        messageField(t('wft.change_payment_method_message_input_title')),
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.update_insurance_insured_identity_attachment_title'),
        },
        {
          fieldType: 'box',
          description: t('wft.change_payment_method_warning_description'),
          note: isHolder ? undefined : t(`wft.change_payment_method_warning_note_${type}`),
        },
      ]}
      form={form}
      humanFriendlyForm={{
        iban: ['IBAN', iban],
        bank: ['Banca', bank],
        isIbanOwner: [
          'Titolare o primo intestatario conto corrente',
          isVariation ? undefined : t(isHolder ? 'common.yes' : 'common.no'),
        ],
        bankAccountOwner: ['Cognome e nome titolare conto corrente', bankAccountOwner],
        message: ['Messaggio', message],
      }}
      request={
        isHolder
          ? { type: 'quarvo', quarvoRequestType: '04' }
          : { type: 'default', requestType: 'other_request', employeeRequestType: type }
      }
      route={route}
      title={t(
        isVariation ? 'wft.choose_other_request_fourth_choice' : 'wft.choose_other_request_third_choice',
      )}
    />
  );
};

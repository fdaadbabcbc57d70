import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { CHANGE_PAYEE_DOC_CODE, useBlankForms } from '../documents/useBlankForms';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { isTicked } from '../form/values';

type Field = 'type' | 'name' | 'fiscalCodeOrPIva' | 'isExposed' | 'relationshipType' | 'message';
type Place = 'moduleAttachments' | 'genericAttachments';

const payeeTypesLabels = ['Generico', 'Individuato'];
const relationshipsLabels = [
  'Beneficiario legato da rapporti di parentela o di affinità con il Contraente.',
  'Beneficiario legato da rapporti aziendali o professionali con il Contraente.',
  'Altro legame',
];

const [GENERIC] = payeeTypesLabels;
const OTHER_RELATIONSHIP = relationshipsLabels[2];

/** Requests other beneficiaries for a savings policy. */
export const ChangePayee = ({ route }: RouteProps<'ChangePayee'>) => {
  const { t } = useLocalization();
  const openBlankForm = useBlankForms(route.params, Screens.changePayee);
  const form = useChangeForm<Field, Place>({
    deriveValues: { type: (next) => ({ ...next, name: '', fiscalCodeOrPIva: '', isExposed: '0' }) },
  });
  const { type, name, fiscalCodeOrPIva, isExposed, relationshipType, message } = form.values;
  const isNamed = Boolean(type) && type !== GENERIC;

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'picker',
          id: 'type',
          title: t('wft.change_payee_type_input_title'),
          options: payeeTypesLabels,
          isRequired: true,
        },
        {
          fieldType: 'inputField',
          id: 'name',
          title: t('wft.change_payee_name_input_title'),
          value: name,
          isRequired: true,
          isHidden: !isNamed,
        },
        {
          fieldType: 'inputField',
          id: 'fiscalCodeOrPIva',
          title: t('wft.change_payee_fiscalCodeOrPIva_input_title'),
          type: 'FISCAL_CODE_OR_VAR',
          value: fiscalCodeOrPIva,
          isRequired: true,
          isHidden: !isNamed,
        },
        {
          fieldType: 'checkbox',
          id: 'isExposed',
          description: t('wft.change_payee_is_exposed_input_title'),
          isHidden: !isNamed,
        },
        {
          fieldType: 'picker',
          id: 'relationshipType',
          title: t('wft.change_payee_relationship_type_input_title'),
          options: relationshipsLabels,
          isRequired: true,
        },
        { fieldType: 'label', title: t('wft.change_payee_info_label') },
        messageField(
          t(
            relationshipType === OTHER_RELATIONSHIP
              ? 'wft.change_payee_message_relationship_input_title'
              : 'wft.change_payee_message_input_title',
          ),
        ),
        {
          fieldType: 'downloadDocument',
          title: t('wft.change_payee_download_button_title'),
          onPress: () => openBlankForm(CHANGE_PAYEE_DOC_CODE),
        },
        {
          fieldType: 'uploadAttachments',
          id: 'moduleAttachments',
          title: t('wft.change_payee_upload_button_title'),
          isRequired: true,
        },
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.update_insurance_insured_identity_attachment_title'),
          isRequired: true,
        },
      ]}
      form={form}
      humanFriendlyForm={{
        type: ['Beneficiario caso morte', type],
        name: ['Cognome e nome oppure denominazione sociale', name],
        fiscalCodeOrPIva: ['Codice fiscale oppure partita iva', fiscalCodeOrPIva],
        isExposed: [
          'Persona esposta politicamente',
          isNamed ? t(isTicked(isExposed) ? 'common.yes' : 'common.no') : undefined,
        ],
        relationshipType: ['Relazione tra contraente e beneficiario', relationshipType],
        message: ['Messaggio', message],
      }}
      request={{ type: 'default', requestType: 'other_request', employeeRequestType: 'changePayee' }}
      route={route}
      title={t('wft.choose_other_request_second_choice')}
    />
  );
};

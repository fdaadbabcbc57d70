import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { UPDATE_INSURANCE_HOME_DOC_CODE, useBlankForms } from '../documents/useBlankForms';
import { ChangeFormPage } from '../form/ChangeFormPage';
import { messageField } from '../form/messageField';
import { useChangeForm } from '../form/useChangeForm';
import { isTicked } from '../form/values';
import { getGuaranteeFields } from './guaranteeFields';
import { type HomeField, type HomeId, type HomeFileField, homeRules, isGuaranteeChange } from './homeUpdate';
import { updateHomeOperationsLabels } from './options';
import { getPropertyFields } from './propertyFields';
import { getHumanFriendlyForm } from './summary';

const showWhen = (isShown: boolean, fields: HomeField[]) =>
  fields.map((field) => (isShown ? field : { ...field, isHidden: true }));

/** Requests other guarantees or another home for a home policy. */
export const UpdateInsuranceHome = ({ route }: RouteProps<'UpdateInsuranceHome'>) => {
  const { policy } = route.params;
  const { t } = useLocalization();
  const openBlankForm = useBlankForms(route.params, Screens.updateInsuranceHome);
  const form = useChangeForm<HomeId, HomeFileField>(homeRules);
  const { values } = form;
  const isOfGuarantees = isGuaranteeChange(values);
  const isMove = Boolean(values.type) && !isOfGuarantees;

  return (
    <ChangeFormPage
      fields={[
        {
          fieldType: 'picker',
          id: 'type',
          title: t('wft.update_insurance_home_type_title'),
          options: updateHomeOperationsLabels,
          isRequired: true,
        },
        ...showWhen(isMove, getPropertyFields(values, t)),
        ...showWhen(
          isOfGuarantees || isTicked(values.isChangeLocationWithGuaranteesToo),
          getGuaranteeFields(values, policy, t),
        ),
        messageField(t('wft.change_payee_message_input_title')),
        ...showWhen(isOfGuarantees, [
          {
            fieldType: 'downloadDocument',
            title: t('wft.update_insurance_home_download_questionnaire_title'),
            onPress: () => openBlankForm(UPDATE_INSURANCE_HOME_DOC_CODE),
          },
          {
            fieldType: 'uploadAttachments',
            id: 'questionnaireAttachmentsIds',
            title: t('wft.update_insurance_home_upload_questionnaire_title'),
            isRequired: true,
          },
        ]),
        {
          fieldType: 'uploadAttachments',
          id: 'genericAttachments',
          title: t('wft.update_insurance_home_addAttachment_title'),
        },
      ]}
      form={form}
      humanFriendlyForm={getHumanFriendlyForm(values, t)}
      request={{
        type: 'default',
        requestType: 'other_request',
        employeeRequestType: isOfGuarantees ? 'update_guarantees' : 'update_change_location',
      }}
      route={route}
      title={t('wft.update_insurance_title')}
    />
  );
};

import { useRoute } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import type { ChangedPolicy } from '@/core/navigation/routeParams';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useLocalization } from '@/core/texts/useLocalization';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { type ChangeRequest, type HumanFriendlyForm, toSummary } from '../summary/changeRequest';
import { ChangeFrame } from './ChangeFrame';
import { type FieldDescriptor, getInvalidFieldIds, isValid } from './fields';
import { RequestFormField } from './RequestFormField';
import type { ChangeForm } from './useChangeForm';

interface Props<Id extends string, Place extends string> {
  route: { key: string; params: ChangedPolicy };
  title: string;
  form: ChangeForm<Id, Place>;
  fields: readonly FieldDescriptor<Id, Place>[];
  request: ChangeRequest;
  /** In the order of the summary and of the request. Empty answers are left out. */
  humanFriendlyForm: HumanFriendlyForm<NoInfer<Id>>;
}

/** Form that requests a change of a policy. "Conferma" opens its summary. */
export const ChangeFormPage = <Id extends string, Place extends string>({
  route,
  title,
  form,
  fields,
  request,
  humanFriendlyForm,
}: Props<Id, Place>) => {
  const { t } = useLocalization();
  const { name } = useRoute();
  const { values, upload, invalidFields, onFieldValueError } = form;
  const exit = useFlowExit(route.key);
  useBackHandler(exit.askToLeave);

  const isFilledIn = fields.every((field) => {
    if (field.isHidden || !('isRequired' in field && field.isRequired)) return true;
    return field.fieldType === 'uploadAttachments' ? upload.areReady(field.id) : Boolean(values[field.id]);
  });

  /** An invalid entry disables the button even while its field is hidden, because it would be sent. */
  const hasInvalidInput = fields.some((field) => {
    if (field.fieldType !== 'inputField' || !invalidFields.includes(field.id)) return false;
    const text = values[field.id];
    return Boolean(text && !isValid(field, text));
  });

  /** On phones, pressing the button doesn't blur the focused input, so its validation hasn't run yet. */
  const confirm = () => {
    Keyboard.dismiss();
    const invalidIds = getInvalidFieldIds(fields, values);
    invalidIds.forEach((id) => onFieldValueError(id, false));
    if (invalidIds.length > 0) return;
    navigateTo(Screens.requestSummary, {
      policy: route.params.policy,
      form: name as ScreenName,
      request,
      summary: toSummary(humanFriendlyForm),
    });
  };

  return (
    <ChangeFrame
      button={{
        title: t('common.buttons.confirm'),
        disabled: !isFilledIn || !upload.areReady() || hasInvalidInput,
        onPress: confirm,
      }}
      exit={exit}
      title={title}
    >
      {fields.map(
        (field, place) => !field.isHidden && <RequestFormField field={field} form={form} key={place} />,
      )}
    </ChangeFrame>
  );
};

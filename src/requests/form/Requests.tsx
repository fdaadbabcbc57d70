import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import type { RequestType } from '@/core/kinds/requestTypes';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { startIORPOpenRequestLoadingAction } from '@/pension/actions';
import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { DiscardChangesModal } from '@/ui/modals/DiscardChangesModal';
import { sendRequest } from '../actions/sending';
import { Attachments } from '../uploads/Attachments';
import { useUploadSession } from '../uploads/useUploadSession';
import { useRequestsFactory } from './useRequestsFactory';

/** Requests that are sent to a pension fund, as tickets. */
const ticketTypes: Partial<Record<RequestType, string>> = {
  request_information: IORPRequestTypologiesCodes.info,
  complaint: IORPRequestTypologiesCodes.complaint,
};

/** Form for a free-text request about a policy. */
export const Requests = ({ route: { key, params } }: RouteProps<'Requests'>) => {
  const { type, title, description, insuranceNumber, insuranceAgencyCode, iorpProduct } = params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const upload = useUploadSession();
  const { form, inputs, isFilledIn, onInputValueChange } = useRequestsFactory(type);
  const [isAsking, setIsAsking] = useState(false);
  const closeQuestion = () => setIsAsking(false);
  const join = (texts: TextKey[]) => texts.map((text) => t(text)).join(' ');
  const ticketType = ticketTypes[type];

  const send = () => {
    Keyboard.dismiss();
    Analytics.profile.sendRequest(type);
    dispatch(
      ticketType && insuranceNumber
        ? startIORPOpenRequestLoadingAction({
            ...form,
            type: ticketType,
            policy: { insuranceNumber, iorpProduct },
            screens: [Screens.requests],
          })
        : sendRequest({
            message: form.description,
            requestType: type,
            insuranceNumber,
            CodiceAgenzia: insuranceAgencyCode,
          }),
    );
  };

  return (
    <FormPage
      description={description}
      footer={
        <CustomButton
          disabled={!isFilledIn || !upload.areReady()}
          onPress={send}
          title={t('profile.send_request')}
        />
      }
      onClose={() => setIsAsking(true)}
      title={title}
    >
      {inputs.title && (
        <CustomInput
          id="title"
          onChangeText={onInputValueChange}
          placeholder={join(inputs.title)}
          title={t('requests.requestTitle')}
          value={form.title}
        />
      )}
      <CustomInput
        height={120}
        id="description"
        multiline
        numberOfLines={10}
        onChangeText={onInputValueChange}
        placeholder={join(inputs.description)}
        value={form.description}
      />
      {inputs.files && (
        <Attachments hint={t('requests.maxFiveFiles')} title={join(inputs.files)} upload={upload} />
      )}
      <DiscardChangesModal
        isVisible={isAsking}
        onClose={() => {
          closeQuestion();
          upload.discardFiles();
        }}
        onDiscard={() => {
          closeQuestion();
          closeRoute(key);
        }}
        onKeep={closeQuestion}
      />
    </FormPage>
  );
};

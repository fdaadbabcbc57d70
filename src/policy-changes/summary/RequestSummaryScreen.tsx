import { closeScreens, returnToForm } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { EMPLOYEE_REQUEST_MAP } from '@/core/kinds/requestTypes';
import { startIORPOpenRequestLoadingAction } from '@/pension/actions';
import { sendRequest } from '@/requests/actions/sending';
import { useActiveUploadSession } from '@/requests/uploads/useUploadSession';
import { DocumentsGroups } from '@/ui/flow/DocumentsGroups';
import { SummaryCard } from '@/ui/flow/SummaryCard';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ChangeFrame } from '../form/ChangeFrame';
import { toMessage, toRequestFormMap } from './changeRequest';

const ticketNames = {
  '04': 'wft.choose_other_request_third_choice',
  '05': 'wft.choose_other_request_first_choice',
} satisfies Record<string, TextKey>;

/** Summary of a change request, which can be changed or sent. The form below stays mounted with its files. */
export const RequestSummaryScreen = ({ route: { key, params } }: RouteProps<'RequestSummary'>) => {
  const { policy, form, request, summary } = params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { files, areReady } = useActiveUploadSession();
  const screens = [Screens.requestSummary, form];
  const exit = useFlowExit(key, () => closeScreens(...screens));

  const name =
    request.type === 'quarvo'
      ? t(ticketNames[request.quarvoRequestType])
      : EMPLOYEE_REQUEST_MAP[request.employeeRequestType];

  const send = () => {
    const formValues = toRequestFormMap(summary);
    if (request.type === 'quarvo') {
      const ticket = { type: request.quarvoRequestType, policy: { insuranceNumber: policy.number } };
      dispatch(startIORPOpenRequestLoadingAction({ ...ticket, form: formValues, screens }));
    } else {
      const { requestType, employeeRequestType } = request;
      dispatch(
        sendRequest({
          requestType,
          employeeRequestType,
          insuranceNumber: policy.number,
          message: toMessage(formValues),
          // Close the form before the success modal opens, so that it can't be sent twice, however the modal
          // is dismissed.
          onSent: () => closeScreens(...screens),
        }),
      );
    }
  };

  return (
    <ChangeFrame
      button={{ title: t('common.buttons.btn_send_request'), disabled: !areReady(), onPress: send }}
      exit={exit}
      isFooterFixed
      title={`${t('wft.summary_title')} ${name}`}
    >
      <SummaryCard
        backgroundColor={colors.white}
        editEnabled
        editIcon={Images.ic_user_edit}
        hasShadow
        onEditPress={() => returnToForm(form)}
        rows={summary}
      />
      {files.length > 0 && <DocumentsGroups documents={[{ files }]} />}
    </ChangeFrame>
  );
};

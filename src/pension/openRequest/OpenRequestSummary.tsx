import { popToTabs } from '@/core/navigation/navigator';
import { returnToPage } from '@/core/navigation/pagerHolder';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { useActiveUploadSession } from '@/requests/uploads/useUploadSession';
import { DataSummary } from '@/ui/flow/DataSummary';
import type { DocumentsGroup } from '@/ui/flow/DocumentsGroups';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowForm } from '@/ui/flow/FlowForm';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { startIORPOpenRequestLoadingAction } from '../actions';
import { DEFAULT_DESCRIPTION } from '../models/ticketDetail';
import { OpenRequestPages } from './flow';
import { getOpenRequestPageSummaryData, getOpenRequestPageTitle } from './recap';
import type { RequestFiles } from './requestFiles';
import { useOpenRequestForm } from './useOpenRequestForm';

export const OpenRequestSummary = ({ route: { key } }: RouteProps<'OpenRequestSummary'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const form = useOpenRequestForm();
  const { filesOf, areReady } = useActiveUploadSession<RequestFiles>();
  const exit = useFlowExit(key, () => popToTabs(key));

  const documents: DocumentsGroup[] = [
    { label: 'iorp.open_request_summary_request_documents', files: filesOf('module') },
    { label: 'iorp.open_request_summary_additional_documents', files: filesOf('extra') },
  ];

  const recap = (page: OpenRequestPages, groups?: DocumentsGroup[]) => (
    <DataSummary
      documents={groups}
      onIconPress={() => returnToPage(Screens.openRequestDetail, page)}
      summary={{ title: getOpenRequestPageTitle(page), rows: getOpenRequestPageSummaryData(page, form) }}
    />
  );

  const send = () => {
    if (!form.policy) return;
    dispatch(
      startIORPOpenRequestLoadingAction({
        type: IORPRequestTypologiesCodes.newRequest,
        policy: form.policy,
        title: form.selectedRequest?.title,
        description: form.description ?? DEFAULT_DESCRIPTION,
        typologyCode: form.typologyId,
        requestCode: form.requestId,
        screens: [Screens.openRequestSummary, Screens.openRequestDetail],
      }),
    );
  };

  return (
    <FlowLayout exit={exit} title={t('agency.yourRequest')} type={FlowExitModalTypes.openRequest}>
      <FlowForm
        footer={{
          nextButtonTitle: t('common.buttons.btn_send_request'),
          nextDisabled: !areReady('module'),
          onNextPress: send,
        }}
        title={t('openAccident.verify_data')}
      >
        {recap(OpenRequestPages.chooseTypology)}
        {recap(
          OpenRequestPages.editDocuments,
          documents.filter(({ files }) => files.length > 0),
        )}
      </FlowForm>
    </FlowLayout>
  );
};

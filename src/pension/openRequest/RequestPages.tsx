import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowPages } from '@/ui/flow/FlowPages';
import { ChooseTypologyPage } from './ChooseTypologyPage';
import { EditDocumentsPage } from './EditDocumentsPage';
import { openRequestFlow, OpenRequestPages } from './flow';
import type { RequestFiles } from './requestFiles';
import { useOpenRequestForm } from './useOpenRequestForm';

/** The way of a request to the fund, page by page. */
export const RequestPages = ({ onExitPress }: { onExitPress: () => void }) => {
  const form = useOpenRequestForm();
  const upload = useUploadSession<RequestFiles>();

  return (
    <FlowPages flow={openRequestFlow} onExitPress={onExitPress}>
      {({ goToNextPage, goToPrevPage }) => [
        <ChooseTypologyPage
          form={form}
          key="typology"
          onNextPress={() => goToNextPage(OpenRequestPages.editDocuments)}
        />,
        <EditDocumentsPage form={form} key="documents" onBackPress={goToPrevPage} upload={upload} />,
      ]}
    </FlowPages>
  );
};

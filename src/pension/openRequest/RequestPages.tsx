import { useState } from 'react';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowPages } from '@/ui/flow/FlowPages';
import { ChooseTypologyPage } from './ChooseTypologyPage';
import { EditDocumentsPage } from './EditDocumentsPage';
import { openRequestFlow, OpenRequestPages } from './flow';
import type { RequestFiles } from './requestFiles';
import { useOpenRequestForm } from './useOpenRequestForm';

export const RequestPages = ({ onExitPress }: { onExitPress: () => void }) => {
  const form = useOpenRequestForm();
  const upload = useUploadSession<RequestFiles>();
  const [lastRequest, setLastRequest] = useState('');

  /**
   * Removes the uploaded form when the customer has chosen another request, which needs a form of its own.
   */
  const discardFormOfOthers = (request: string) => {
    if (request !== lastRequest) upload.filesOf('module').forEach(({ name }) => upload.removeFile(name));
    setLastRequest(request);
  };

  return (
    <FlowPages flow={openRequestFlow} onExitPress={onExitPress}>
      {({ goToNextPage, goToPrevPage }) => [
        <ChooseTypologyPage
          form={form}
          key="typology"
          onNextPress={() => {
            discardFormOfOthers(`${form.typologyId}/${form.requestId}`);
            goToNextPage(OpenRequestPages.editDocuments);
          }}
        />,
        <EditDocumentsPage form={form} key="documents" onBackPress={goToPrevPage} upload={upload} />,
      ]}
    </FlowPages>
  );
};

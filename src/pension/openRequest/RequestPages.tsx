import { useState } from 'react';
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
  const [documented, setDocumented] = useState('');

  /** The form that was filled in for one request can't go out with another. */
  const keepFormOf = (request: string) => {
    if (request !== documented) upload.filesOf('module').forEach(({ name }) => upload.removeFile(name));
    setDocumented(request);
  };

  return (
    <FlowPages flow={openRequestFlow} onExitPress={onExitPress}>
      {({ goToNextPage, goToPrevPage }) => [
        <ChooseTypologyPage
          form={form}
          key="typology"
          onNextPress={() => {
            keepFormOf(`${form.typologyId}/${form.requestId}`);
            goToNextPage(OpenRequestPages.editDocuments);
          }}
        />,
        <EditDocumentsPage form={form} key="documents" onBackPress={goToPrevPage} upload={upload} />,
      ]}
    </FlowPages>
  );
};

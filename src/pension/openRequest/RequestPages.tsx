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
  const forms = upload.filesOf('module').map(({ name }) => name);
  const [formsOfOthers, setFormsOfOthers] = useState<string[]>([]);

  // Forget removed forms: a new file may have the same name.
  const remaining = formsOfOthers.filter((name) => forms.includes(name));
  if (remaining.length < formsOfOthers.length) setFormsOfOthers(remaining);

  /**
   * Removes the uploaded form when the customer has chosen another request, which needs a form of its own.
   * Retries a removal that failed.
   */
  const discardFormOfOthers = (request: string) => {
    const discarded = request === lastRequest ? remaining : forms;
    discarded.forEach(upload.removeFile);
    setFormsOfOthers(discarded);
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
        <EditDocumentsPage
          form={form}
          hasFormOfOther={remaining.length > 0}
          key="documents"
          onBackPress={goToPrevPage}
          upload={upload}
        />,
      ]}
    </FlowPages>
  );
};

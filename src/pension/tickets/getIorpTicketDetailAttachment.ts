import { put } from 'typed-redux-saga';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import {
  type getIorpTicketDetailAttachmentLoadingAction,
  getIorpTicketDetailAttachmentSuccessAction,
} from '../actions';
import { fetchPensionResponse } from '../fetchPensionResponse';

interface Response {
  FileContent: string;
  MimeType: string;
  FileName: string;
}

/** Downloads and opens an attachment without a `url`, and stores it for the next time. */
export function* getIorpTicketDetailAttachment({
  payload: id,
  apiParams,
}: ReturnType<typeof getIorpTicketDetailAttachmentLoadingAction>) {
  yield* withLoadingModal(
    function* () {
      const {
        FileContent,
        MimeType: mimeType,
        FileName: title,
      } = yield* fetchPensionResponse<Response>(apiParams);
      yield* put(getIorpTicketDetailAttachmentSuccessAction({ id, base64: FileContent, mimeType }));
      return () => {
        // A deep link that arrived during loading has been followed by now: don't open the file on top of its
        // screen.
        if (!isOpen(Screens.iorpTicketDetailDocumentsOverview)) return;
        navigateTo(Screens.assetReader, { type: 'base64', uri: FileContent, mimeType, title });
      };
    },
    { title: localeManager('iorp.iorp_ticket_detail_attachment_loading') },
  );
}

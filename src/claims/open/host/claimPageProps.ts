import type { AccidentType } from '@/core/kinds/accidentType';
import type { UploadSession } from '@/requests/uploads/useUploadSession';
import type { OpenAccidentsPages } from '../models/pages';
import type { OpenAccidentState } from '../state';

/**
 * Props of every claim page. Pages read the draft from here instead of the store, so that hidden pages don't
 * render again.
 */
export interface ClaimPageProps {
  openAccident: OpenAccidentState;
  upload: UploadSession;
  /** Another type than before restarts the claim: answers, files and typed texts are cleared. */
  chooseAccidentType: (type: AccidentType) => void;
  goToNextPage: (page: OpenAccidentsPages) => void;
  /** Undefined on the first page. */
  goToPrevPage?: () => void;
  /** Closes the claim after a confirmation, or returns to the summary if that is open beneath. */
  onExitPress: () => void;
}

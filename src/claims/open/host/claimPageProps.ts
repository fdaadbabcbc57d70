import type { AccidentType } from '@/core/kinds/accidentType';
import type { UploadSession } from '@/requests/uploads/useUploadSession';
import type { OpenAccidentsPages } from '../models/pages';
import type { OpenAccidentState } from '../state';

/** What every page of a claim gets. It reads the draft from here only, so that it rests while another page is shown. */
export interface ClaimPageProps {
  openAccident: OpenAccidentState;
  upload: UploadSession;
  /** Another kind than before begins the claim anew, files and typed texts included. */
  chooseAccidentType: (type: AccidentType) => void;
  goToNextPage: (page: OpenAccidentsPages) => void;
  /** Absent where the claim begins. */
  goToPrevPage?: () => void;
  /** Leads out of the claim once the customer has confirmed it; back to the summary where that lies beneath. */
  onExitPress: () => void;
}

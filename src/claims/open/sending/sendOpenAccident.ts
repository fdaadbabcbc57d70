import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { localeManager } from '@/core/texts/localeManager';
import { sendRequest } from '@/requests/actions/sending';
import { getActiveFormId, getSessionId } from '@/requests/selectors';
import { sendFormWithFiles } from '@/requests/sending/sendFormWithFiles';
import { ensureSession } from '@/requests/uploads/ensureSession';
import { failure, loadBehindModal, success } from '@/ui/modals/withLoadingModal';
import { convertMessage } from '../payloads/convertMessage';
import { createMessageEmployee } from '../payloads/employee/createMessageEmployee';
import { getEffectiveDraft } from '../models/getEffectiveDraft';
import { findForm, type Form, type Report } from './forms';

interface Response {
  Esito: { CodiceEsito: string; TabellaSegnalazioni?: { DescrizioneAnomalia?: string }[] };
  RiferimentoBozza?: string;
}

const getReason = ({ Esito: { TabellaSegnalazioni } }: Response) =>
  TabellaSegnalazioni?.length === 0
    ? localeManager('loyalties.genericError')
    : TabellaSegnalazioni?.[0].DescrizioneAnomalia || undefined;

/**
 * Closes the form before the success modal opens, so that the claim can't be sent twice, however the modal is
 * dismissed.
 */
const close = () =>
  closeScreens(Screens.openAccidentSummary, Screens.openAccidentOtherDataInput, Screens.openAccidentDetail);

/** Opens a session if the form has none. */
function* waitForSession() {
  const form = yield* select(getActiveFormId);
  return (yield* select(getSessionId)) ?? (yield* loadBehindModal(() => ensureSession(form)));
}

/** Claims of homes contain a contract key. The loading modal opens only if the keys are missing. */
function* waitForContractKeys() {
  const user = yield* select(getUserInformation);
  return user?.knmnv ? user : yield* loadBehindModal(ensureContractKeys);
}

function* sendText({ user, policy, draft, session }: Report): SagaGenerator<void> {
  yield* put(
    sendRequest({
      requestType: 'open_accident_other',
      message: user.isDefaultAgency ? createMessageEmployee(user, draft, session) : convertMessage(draft),
      insuranceNumber: policy.number,
      insuranceType: policy.type,
      accidentType: draft.accidentType,
      onSent: close,
    }),
  );
}

function* sendDraft({ apiPath, type, build }: Form, report: Report): SagaGenerator<void> {
  const { user, draft } = report;
  const params = build(report);

  yield* sendFormWithFiles<Response>({
    send: () => fetchOrThrow({ apiPath, method: 'post', params }),
    isAccepted: ({ Esito }) => Esito.CodiceEsito === 'OK',
    *onSuccess({ RiferimentoBozza = '' }) {
      close();
      Analytics.insurance.openAccidentConfirm(type, RiferimentoBozza);
    },
    showSuccess: success({
      modalProps: { type: 'openAccident', userName: user.displayName, accidentType: draft.accidentType },
    }),
    showError: (response) => failure(response && { title: getReason(response) }),
  });
}

/** Sends the claim, or shows an error if required data is missing. The draft stays unchanged then. */
export function* sendOpenAccident(): SagaGenerator<void> {
  try {
    const draft = getEffectiveDraft(yield* select(({ openAccident }: RootState) => openAccident));
    const isHome = draft.policy?.type === InsuranceTypes.home;
    const user = isHome ? yield* waitForContractKeys() : yield* select(getUserInformation);
    if (!user || !draft.policy) throw new Error('A claim needs its customer and its policy');
    const form = user.isDefaultAgency ? undefined : findForm(draft);
    const session = form?.needsSession ? yield* waitForSession() : yield* select(getSessionId);
    const report = { user, policy: draft.policy, draft, session };
    yield* form ? sendDraft(form, report) : sendText(report);
  } catch (error) {
    if (__DEV__) console.warn('A claim could not be put together', String(error));
    failure()();
  }
}

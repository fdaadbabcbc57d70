import type { SagaGenerator } from 'typed-redux-saga';
import { cancelPendingNavigation, openLoadingModal } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { ErrorModalParams, LoadingModalParams, SuccessModalParams } from './params';

/** Opens the result once the loading modal is closed. */
export type ShowResult = () => void;

export const success =
  (params?: SuccessModalParams): ShowResult =>
  () =>
    navigateTo(Screens.success, params);

export const failure =
  (params?: ErrorModalParams): ShowResult =>
  () =>
    navigateTo(Screens.error, params);

/**
 * Runs `operation` behind the loading modal, then shows the result that it returns, if any. If it throws, the
 * error modal opens; if it is cancelled, the loading modal just closes.
 */
export function* withLoadingModal(
  operation: () => SagaGenerator<ShowResult | void>,
  params?: LoadingModalParams,
): SagaGenerator<void> {
  const close = openLoadingModal(params);
  let showResult: ShowResult | void | null = null;
  try {
    showResult = yield* operation();
  } catch (error) {
    if (__DEV__) console.warn('An operation behind the loading modal crashed', String(error));
    showResult = failure();
  } finally {
    // Still `null` only if a logout cancelled the saga. Drop the navigation (deep link, push notification)
    // that waits for this modal: it would ask about unsaved changes in a form that is closed.
    if (showResult === null) cancelPendingNavigation();
    close();
  }
  showResult?.();
}

/** Loads data behind the loading modal. Undefined if that fails. */
export function* loadBehindModal<Data>(load: () => SagaGenerator<Data>): SagaGenerator<Data | undefined> {
  let data: Data | undefined;
  yield* withLoadingModal(function* () {
    data = yield* load();
  });
  return data;
}

import type { SagaGenerator } from 'typed-redux-saga';
import { cancelPendingNavigation, openLoadingModal } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { ErrorModalParams, LoadingModalParams, SuccessModalParams } from './params';

/** What is opened once the loading modal has gone. */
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
 * Runs an operation behind the loading modal. The operation returns how it ended: `success(…)`, `failure(…)`,
 * any other way on, or nothing. One that throws ends as a failure; a cancelled one only closes the modal.
 */
export function* withLoadingModal(
  operation: () => SagaGenerator<ShowResult | void>,
  params?: LoadingModalParams,
): SagaGenerator<void> {
  const close = openLoadingModal(params);
  let ending: ShowResult | void | null = null;
  try {
    ending = yield* operation();
  } catch (error) {
    if (__DEV__) console.warn('An operation behind the loading modal crashed', String(error));
    ending = failure();
  } finally {
    // Cancelled by a logout: a link that was followed meanwhile would ask about a form that has gone.
    if (ending === null) cancelPendingNavigation();
    close();
  }
  ending?.();
}

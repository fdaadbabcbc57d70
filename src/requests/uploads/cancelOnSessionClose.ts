import type { Action } from 'redux';
import type { SagaGenerator } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import type { closeSessionLoading } from '../actions/uploads';
import { CLOSE_SESSION_LOADING } from '../actionTypes';

const isClosing = (action: Action): action is ReturnType<typeof closeSessionLoading> =>
  action.type === CLOSE_SESSION_LOADING;

/** Runs `step` until the form closes its session. The calling worker is cancelled then, too. */
export const cancelOnSessionClose = (form: string, step: SagaGenerator<void>): SagaGenerator<void> =>
  untilInterrupted(step, (action) => isClosing(action) && action.payload.form === form);

import type { Action } from 'redux';
import type { SagaGenerator } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import type { closeSessionLoading } from '../actions/uploads';
import { CLOSE_SESSION_LOADING } from '../actionTypes';

const isClosing = (action: Action): action is ReturnType<typeof closeSessionLoading> =>
  action.type === CLOSE_SESSION_LOADING;

/** Runs a step for a form's files until that form closes its session, which ends the whole worker. */
export const cancelOnSessionClose = (form: string, step: SagaGenerator<void>): SagaGenerator<void> =>
  untilInterrupted(step, (action) => isClosing(action) && action.payload.form === form);

import type { RootState } from '@/core/state';
import type { PressedButton } from '../../additionalInfo/additionalInfo';
import { type Attempt, type AttemptKind, getAttemptId } from './state';

export const getAttempt = (
  { insurances }: RootState,
  kind: AttemptKind,
  button: PressedButton,
): Attempt | undefined => insurances.attempts.byId[getAttemptId(kind, button)];

/** The voucher that an attempt has spent. A retry must use the same one, so the screen locks the choice. */
export const getSpentRefund = (state: RootState, kind: AttemptKind, button: PressedButton) => {
  const attempt = getAttempt(state, kind, button);
  return attempt?.accepted.length ? attempt.refund : undefined;
};

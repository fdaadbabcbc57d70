import { createTransform } from 'redux-persist';
import { type AttemptsState, filterAttempts } from './state';

/**
 * Persists only unfinished attempts. After a restart, a finished renewal can be sent again: the agency may have
 * cancelled it.
 */
export const attemptsTransform = createTransform<AttemptsState, AttemptsState>(
  (state) => ({ ...state, byId: filterAttempts(state.byId, ({ isFinished }) => !isFinished) }),
  null,
  { whitelist: ['attempts'] },
);

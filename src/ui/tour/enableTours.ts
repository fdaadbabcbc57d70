import { put } from 'typed-redux-saga';
import { tooltipsUpdateFlowConditionalAction, tooltipsUpdateFlowStatusAction } from './actions';

/** Without a loyalty card on the home screen, its tour skips that step. */
export function* enableTours(hasLoyaltyStep: boolean) {
  yield* put(
    tooltipsUpdateFlowConditionalAction({
      group: 'home',
      type: 'homeTutorial',
      conditionalMet: hasLoyaltyStep,
    }),
  );
  yield* put(
    tooltipsUpdateFlowStatusAction({ group: 'insurance', type: 'insuranceTutorial', status: 'enabled' }),
  );
}

import { put } from 'typed-redux-saga';
import { tooltipsUpdateFlowConditionalAction, tooltipsUpdateFlowStatusAction } from './actions';

/** The home tour has a loyalty step where there is something for it to point at. */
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

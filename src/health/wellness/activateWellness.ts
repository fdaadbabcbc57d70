import { call, put, select, type SagaGenerator } from 'typed-redux-saga';
import { getClientCode } from '@/access/selectors';
import { getUseMockData } from '@/core/demo/selectors';
import { localeManager } from '@/core/texts/localeManager';
import { showAlert } from '@/platform/window/alert';
import { type activateWellnessAction, setWellnessIsEnabledAction } from './actions';
import { hasSteps } from './canReadSteps';
import { HealthFacade, openHealthApp } from './healthFacade';
import { join } from './participant';

const askForPermissions = (onAccept: () => void = openHealthApp) =>
  showAlert(
    localeManager('common.modals.attention'),
    'Non sono riuscito a leggere alcun dato. Puoi controllare di avermi concesso i permessi?',
    [
      { text: 'Vai alle impostazioni', onPress: onAccept },
      { text: localeManager('common.buttons.no'), style: 'cancel' },
    ],
  );

/** Runs after the screen that dispatched it has closed, so that its alert opens over the screen below. */
export function* activateWellness({
  payload: onFailed,
}: ReturnType<typeof activateWellnessAction>): SagaGenerator<void> {
  const clientCode = yield* select(getClientCode);
  const isDemo = yield* select(getUseMockData);
  try {
    if (clientCode && !isDemo) yield* call(join, clientCode);
    const isAllowed = yield* call(HealthFacade.build().authorize);
    const hasData = isAllowed && (yield* call(hasSteps));
    if (hasData || (isAllowed && !onFailed)) yield* put(setWellnessIsEnabledAction(hasData));
    else askForPermissions(onFailed);
  } catch {
    // On Android a denied permission rejects: that is the customer's choice, not an error to show.
  }
}

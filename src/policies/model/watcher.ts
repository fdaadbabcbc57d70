import { actionWatcher as chartsWatcher } from './charts/watcher';
import { actionWatcher as claimsWatcher } from './claims/watcher';
import { actionWatcher as listsWatcher } from './lists/watcher';
import { actionWatcher as movementsWatcher } from './movements/watcher';
import { actionWatcher as openPolicyWatcher } from './openPolicy/watcher';
import { actionWatcher as pressedButtonWatcher } from './additionalInfo/watcher';
import { actionWatcher as renewalWatcher } from './renewal/watcher';

export function* actionWatcher() {
  yield* listsWatcher();
  yield* openPolicyWatcher();
  yield* movementsWatcher();
  yield* chartsWatcher();
  yield* claimsWatcher();
  yield* pressedButtonWatcher();
  yield* renewalWatcher();
}

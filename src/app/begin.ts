import { getLoginUrlLoading } from '@/access/actions/login';
import { loadLater } from './stacks/later';
import { readBack, store, workers } from './store/store';

let hasBegun = false;

/** Starts all that the first screen is drawn without. An edit draws it anew, and must not start the workers twice. */
export const begin = async () => {
  if (hasBegun) return;
  hasBegun = true;
  readBack();
  const { rootWatcher } = await loadLater();
  workers.run(rootWatcher);
  store.dispatch(getLoginUrlLoading());
};

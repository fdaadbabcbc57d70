import type { Saga } from 'redux-saga';
import { getLoginUrlLoading } from '@/access/actions/login';
import { loadLater } from './stacks/later';
import { readBack, store, workers } from './store/store';

const PAUSE = 2000;

let hasBegun = false;

/** Nobody can sign in without the workers: a load that fails is repeated until they are there. */
const loadWorkers = async (): Promise<Saga> => {
  try {
    return (await loadLater()).rootWatcher;
  } catch {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return loadWorkers();
  }
};

/** Starts all that the first screen is drawn without. An edit draws it anew, and must not start the workers twice. */
export const begin = async () => {
  if (hasBegun) return;
  hasBegun = true;
  readBack();
  workers.run(await loadWorkers());
  store.dispatch(getLoginUrlLoading());
};

import { getLoginUrlLoading } from '@/access/actions/login';
import { clearCookies } from '@/platform/cookies';
import { deleteCopies } from '@/platform/files';
import { loadLater } from './stacks/later';
import { store } from './store/store';

const PAUSE = 2000;

let hasBegun = false;

/** Nobody can sign in without the later parts: a load that fails is repeated until they are there. */
const loadInTheEnd = async (): ReturnType<typeof loadLater> => {
  try {
    return await loadLater();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return loadInTheEnd();
  }
};

/** Starts all that the first screen is drawn without. An edit draws it anew, and must not start the workers twice. */
export const begin = async () => {
  if (hasBegun) return;
  hasBegun = true;
  try {
    // A customer who closed the app without logging out left documents and cookies.
    deleteCopies();
    clearCookies();
  } catch {
    // The app starts all the same.
  }
  const { completeStore } = await loadInTheEnd();
  completeStore();
  store.dispatch(getLoginUrlLoading());
};

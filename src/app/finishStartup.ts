import { getLoginUrlLoading } from '@/access/actions/login';
import { clearCookies } from '@/platform/cookies';
import { deleteCopies } from '@/platform/files';
import { loadLazyParts } from './stacks/lazy';
import { store } from './store/store';

const RETRY_DELAY = 2000;

let hasBegun = false;

/** Nobody can sign in without the later parts: a load that fails is repeated until they are there. */
const loadWithRetry = async (): ReturnType<typeof loadLazyParts> => {
  try {
    return await loadLazyParts();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadWithRetry();
  }
};

/** Starts all that the first screen is drawn without. An edit draws it anew, and must not start the workers twice. */
export const finishStartup = async () => {
  if (hasBegun) return;
  hasBegun = true;
  try {
    // A customer who closed the app without logging out left documents and cookies.
    deleteCopies();
    clearCookies();
  } catch {
    // The app starts all the same.
  }
  const { initFullStore } = await loadWithRetry();
  initFullStore();
  store.dispatch(getLoginUrlLoading());
};

import { getLoginUrlLoading } from '@/access/actions/login';
import { deleteCopies } from '@/platform/files/files';
import { clearCookies } from '@/platform/network/cookies';
import { cleanWebViewCache } from '@/platform/webView/webViewCache';
import { loadLazyParts } from './stacks/lazy';
import { store } from './store/store';

const RETRY_DELAY = 2000;

let hasStarted = false;

/** The customer can't sign in without the lazy parts, so this retries until they have loaded. */
const loadWithRetry = async (): ReturnType<typeof loadLazyParts> => {
  try {
    return await loadLazyParts();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    return loadWithRetry();
  }
};

/** Deletes what remains of a customer who closed the app without logging out. */
const deleteLeftovers = () => {
  for (const clean of [deleteCopies, clearCookies, cleanWebViewCache]) {
    try {
      clean();
    } catch {
      // Must not keep the app from starting.
    }
  }
};

/**
 * Starts everything that the first screen doesn't need. Fast refresh may call it again, which must not start
 * the workers twice.
 */
export const finishStartup = async () => {
  if (hasStarted) return;
  hasStarted = true;
  deleteLeftovers();
  const { initFullStore } = await loadWithRetry();
  initFullStore();
  store.dispatch(getLoginUrlLoading());
};

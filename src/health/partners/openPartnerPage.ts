import { select, take, type SagaGenerator } from 'typed-redux-saga';
import type { setCookiesAction } from '@/access/actions/customer';
import { SET_COOKIES } from '@/access/actionTypes';
import { joinCookies } from '@/core/links/ssoUrl';
import { getTopRoute, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { localeManager } from '@/core/texts/localeManager';
import { device } from '@/platform/device';
import { type ShowResult, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };

function* waitForCookies(): SagaGenerator<Record<string, unknown>> {
  const cookies = yield* select(({ auth }: RootState) => auth.cookies);
  return cookies ?? (yield* take<ReturnType<typeof setCookiesAction>>(SET_COOKIES)).payload;
}

/**
 * Opens the URL that `prepare` returns, with the cookies of the identity provider. `prepare` can return a
 * result modal instead; if it throws, an error modal opens.
 */
export function* openPartnerPage(prepare: () => SagaGenerator<string | ShowResult>): SagaGenerator<void> {
  const screen = getTopRoute();
  yield* withLoadingModal(function* () {
    try {
      const uri = yield* prepare();
      if (typeof uri !== 'string') return uri;
      const cookies = yield* waitForCookies();
      const headers = { Cookies: joinCookies(cookies), ...(device.os === 'ios' && FORM) };
      return () => {
        // A deep link that arrived during loading has been followed by now: don't open the page on top of its
        // screen.
        if (getTopRoute() !== screen) return;
        navigateTo(Screens.webPage, { uri, headers, method: 'GET' });
      };
    } catch {
      return failure({ title: localeManager('loyalties.genericError') });
    }
  });
}

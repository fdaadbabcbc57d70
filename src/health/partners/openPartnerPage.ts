import { select, type SagaGenerator } from 'typed-redux-saga';
import { getCookiesLoading } from '@/access/actions/customer';
import { waitForLoad } from '@/access/loads/waitForLoad';
import { getCookies } from '@/access/selectors';
import { joinCookies } from '@/core/links/ssoUrl';
import { getTopRoute, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { device } from '@/platform/device';
import { type ShowResult, failure, withLoadingModal } from '@/ui/modals/withLoadingModal';

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };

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
      if (!(yield* select(getCookies))) yield* waitForLoad('cookies', getCookiesLoading());
      const headers = { Cookies: joinCookies(yield* select(getCookies)), ...(device.os === 'ios' && FORM) };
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

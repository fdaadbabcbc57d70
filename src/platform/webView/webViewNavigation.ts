import type { ShouldStartLoadRequest, WebViewNavigation } from 'react-native-webview/lib/WebViewTypes';
import { device } from '../device';
import type { WebViewProps } from './WebView';

/** Other addresses in a frame, such as a phone number or a bank's app, open outside. */
const FRAME_CONTENT = /^(https?|about|blob|data):/i;

/** Content that the page creates itself. */
const OWN_CONTENT = /^(blob|data):/i;

const SECURE = /^https:/i;

const isPartOfIphonePage = ({ url, isTopFrame, navigationType }: ShouldStartLoadRequest) =>
  (navigationType === 'formsubmit' && SECURE.test(url)) || (!isTopFrame && FRAME_CONTENT.test(url));

/**
 * Decides which addresses a page may load. Its frames and forms may have any host: the browser would open a
 * bank's page without the data of the payment.
 *
 * iPhones report what each request is for. Android reports the redirect of a form like a pressed link, so
 * there this remembers what has started the current load.
 */
export const trackNavigation = () => {
  let page: string | undefined;
  let startedBy: 'app' | 'link' | 'page' | undefined = 'app';

  const isPartOfPage = (request: ShouldStartLoadRequest) => {
    if (device.os === 'ios') return isPartOfIphonePage(request);
    return OWN_CONTENT.test(request.url) || (startedBy === 'page' && SECURE.test(request.url));
  };

  return {
    allows: (request: ShouldStartLoadRequest, mayLoad: WebViewProps['mayLoad']) => {
      if (isPartOfPage(request)) return true;
      if (!mayLoad(request.url, page)) return false;
      startedBy ??= 'link';
      return true;
    },

    /** Android reports it once the new page has arrived. What loads next is the page's own choice. */
    handleLoadStart: ({ url, loading }: WebViewNavigation) => {
      page = url;
      if (loading) startedBy = 'page';
    },

    /** A download ends with the progress 1, and no other event. */
    handleProgress: (progress: number) => {
      if (progress === 1) startedBy = undefined;
      // A load that Android hasn't asked about is a form.
      else startedBy ??= 'page';
    },
  };
};

import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { toPreviewUrl } from '../network/toPreviewUrl';
import type { WebPageSource, WebViewProps } from './WebView';

/** Only a form can send a POST request to a frame. */
const post = ({ uri, body }: WebPageSource, target: string) => {
  const action = toPreviewUrl(uri);
  const form = Object.assign(document.createElement('form'), { action, method: 'post', target });
  new URLSearchParams(body).forEach((value, name) =>
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value })),
  );
  document.body.append(form);
  form.submit();
  form.remove();
};

/**
 * Renders the page in a frame. Browsers can't add headers to it, or intercept links on pages of other sites.
 */
export const WebView = ({ source, mayLoad, openOutside, onLoadStart, onLoadEnd }: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();

  const check = (url: string) => {
    const isAllowed = mayLoad(url);
    if (!isAllowed) openOutside(url, navigate);
    return isAllowed;
  };

  const navigate = (url: string) => {
    if (check(url)) frame.current!.src = toPreviewUrl(url);
  };

  const open = useEffectEvent(() => {
    if (!check(source.uri)) return onLoadEnd();
    onLoadStart();
    if (source.method === 'POST') post(source, name);
    else frame.current!.src = toPreviewUrl(source.uri);
  });

  const follow = useEffectEvent((event: MouseEvent) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    if (link && !check(link.href)) event.preventDefault();
  });

  const handleLoadStart = useEffectEvent(onLoadStart);
  const handleLoadEnd = useEffectEvent(onLoadEnd);

  useEffect(() => {
    const element = frame.current!;
    element.onload = () => {
      const { contentDocument: page, contentWindow: view } = element;
      if (page?.URL === 'about:blank') return;
      handleLoadEnd();
      page?.addEventListener('click', (event) => follow(event), true);
      if (page) view?.addEventListener('pagehide', () => handleLoadStart());
    };
    open();
  }, [source]);

  return <iframe name={name} ref={frame} style={{ border: 0, flex: 1 }} title={source.uri.split('/')[2]} />;
};

/** In browsers, the page itself asks for the camera. */
export const requestPageCamera = () => {};

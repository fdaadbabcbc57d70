import { TextDecoder, TextEncoder } from 'node:util';
import { configure } from '@testing-library/dom';
import '@/app/dictionary';
import '@/app/lazyDictionary';
import { appI18n } from '@/core/texts/appI18n';
import { outsideProvider } from '@/core/texts/localizationContext';
import { mockDevice } from '@/platform/testing';

class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

const matchMedia = (media: string) => ({
  media,
  matches: false,
  onchange: null,
  addListener: () => {},
  removeListener: () => {},
  addEventListener: () => {},
  removeEventListener: () => {},
  dispatchEvent: () => false,
});

Object.assign(window, { ResizeObserver, matchMedia, TextDecoder, TextEncoder });

outsideProvider.t = (key, values) => appI18n.t(key, values);

// jsdom doesn't implement the methods of dialogs.
Object.assign(HTMLDialogElement.prototype, {
  showModal(this: HTMLDialogElement) {
    this.open = true;
  },
  close(this: HTMLDialogElement) {
    this.open = false;
  },
});

configure({ asyncUtilTimeout: 20_000 });

mockDevice({});

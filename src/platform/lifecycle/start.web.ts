import { AppRegistry } from 'react-native';
import '../fonts';
import { trapFocus } from '../accessibility/trapFocus';
import { setPreview, type PreviewDocument } from '../preview';

declare global {
  /** Fetched by the page itself while the app's code is still loading. */
  var previewDocument: Promise<PreviewDocument>;
}

const showFailure = (root: HTMLElement, error: unknown) => {
  root.setAttribute('role', 'alert');
  root.style.cssText = 'display: block; padding: 32px; font: 16px sans-serif';
  root.textContent = `L'app non può partire: la configurazione non si riesce a leggere (${error}). Ricarica la pagina.`;
};

export const start = async (loadApp: () => void) => {
  const rootTag = document.getElementById('root')!;
  try {
    setPreview(await globalThis.previewDocument);
  } catch (error) {
    showFailure(rootTag, error);
    return;
  }
  trapFocus();
  loadApp();
  const [app] = AppRegistry.getAppKeys();
  AppRegistry.runApplication(app, { rootTag: rootTag as never, initialProps: {} });
};

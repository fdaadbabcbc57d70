import { previewDocument, type PreviewOptions } from '../../dev/backend/preview/document';
import { setPreview } from './preview';

/** Sets the company and the phone for a unit test. */
export const mockDevice = (as: PreviewOptions) => setPreview(previewDocument(as, 'http://localhost'));

/** Sends the app to the background ("hidden"), or returns to it. */
export const setVisibility = (state: DocumentVisibilityState) => {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  document.dispatchEvent(new Event('visibilitychange'));
};

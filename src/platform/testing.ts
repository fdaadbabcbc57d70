import { previewDocument, type PreviewOptions } from '../../dev/backend/preview/document';
import { setPreview } from './preview';

/** Sets the company and the phone for a unit test. */
export const mockDevice = (as: PreviewOptions) => setPreview(previewDocument(as, 'http://localhost'));

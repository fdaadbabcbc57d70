import { previewDocument, type PreviewOptions } from '../../dev/backend/preview/document';
import { setPreview } from './preview';

/** Makes a unit test run as this company, on this phone. */
export const mockDevice = (as: PreviewOptions) => setPreview(previewDocument(as, 'http://localhost'));

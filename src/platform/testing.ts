import { previewDocument, type Pose } from '../../dev/backend/preview/document';
import { pose } from './preview';

/** Makes a unit test run as this company, on this phone. */
export const poseAs = (as: Pose) => pose(previewDocument(as, 'http://localhost'));

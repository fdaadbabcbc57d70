import type { AttachedFile } from '@/ui/media/files';

export const WAITING = '0';
export const FAILED = '1';

/**
 * An attachment. Careful: `loaded` is true while the file is still being uploaded or removed. `id` is "0"
 * until the upload ends, and "1" if it failed.
 */
export interface FilesViewModel extends AttachedFile {
  mimeType: string;
  /** Field of the form that the file was added to. */
  field: string;
  /** The customer is removing the file. It stays listed until the backend has removed it from the session. */
  isRemoving: boolean;
}

export interface Upload {
  files: FilesViewModel[];
  /** Undefined while the session is opening, and if that failed. */
  session?: string;
  isOpening: boolean;
  /** The form is being sent. The worker that sends it also closes the session. */
  isSubmitting?: boolean;
}

export const hasFailed = ({ id }: AttachedFile) => id === FAILED;

/**
 * True if no file is being uploaded or removed, and each required field has an uploaded one. Failed files in
 * optional fields don't count.
 */
export const areFilesReady = (files: readonly FilesViewModel[], ...required: string[]) =>
  files.every(({ loaded }) => !loaded) &&
  required.every((name) => files.some((file) => file.field === name && !hasFailed(file)));

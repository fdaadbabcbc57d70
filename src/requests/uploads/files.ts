import type { AttachedFile } from '@/ui/media/files';

export const WAITING = '0';
export const FAILED = '1';

/** An attachment; its `id` is "0" until the backend has given one, and `loaded` is true until it has arrived. */
export interface FilesViewModel extends AttachedFile {
  mimeType: string;
  /** Where in its form the customer attached it. */
  field: string;
  /** Taken away by the customer: it goes once it has left the session, and is on its way until then. */
  isRemoving: boolean;
}

/** The attachments of one form. */
export interface Upload {
  files: FilesViewModel[];
  /** Absent while it is on its way, and after a refusal. */
  session?: string;
  isOpening: boolean;
  /** The form is being sent: whoever sends it closes the session, too. */
  isSubmitting?: boolean;
}

export const hasFailed = ({ id }: AttachedFile) => id === FAILED;

/**
 * Whether a form may be sent with these files: none is on its way, and each required field has one that has arrived.
 * An optional one that failed hinders nothing.
 */
export const areFilesReady = (files: readonly FilesViewModel[], ...required: string[]) =>
  files.every(({ loaded }) => !loaded) &&
  required.every((name) => files.some((file) => file.field === name && !hasFailed(file)));

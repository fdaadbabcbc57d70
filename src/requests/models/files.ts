import type { AttachedFile } from '@/ui/media/files';

/** An attachment of the open upload session; its `id` is "0" until the backend has given one. */
export interface FilesViewModel extends AttachedFile {
  mimeType: string;
}

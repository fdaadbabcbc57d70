import type { PickedFile } from '@/platform/pickers';
import type { PickedDocument } from '@/requests/models/files';
import { MediaPickersError } from './mediaErrors';

const MOST_BYTES = 10_000_000;

/** The name comes from another app, and may try to be a path. */
const readName = (name = '') => name.replace(/\p{Cc}/gu, '').replace(/^.*[/\\]/, '');

/** What a picker gave, as the attachment that forms send. */
export const convertMedia = ({ uri, name, type = '', size = 0 }: PickedFile): PickedDocument => {
  if (size > MOST_BYTES) throw new Error(MediaPickersError.maxSizeExceeded);
  return { type, name: readName(name) || readName(uri), size, uri };
};

import type { PickedFile } from '@/platform/files/pickers';
import type { PickedDocument } from './files';
import { MediaPickersError } from './mediaErrors';

const MAX_FILE_SIZE = 10_000_000;

/** The name comes from another app and could contain a path. */
const readName = (name: string) =>
  name
    .replace(/\p{Cc}/gu, '')
    .split(/[/\\]/)
    .at(-1)!;

/** Converts a picked file to an attachment; throws if it is too large. */
export const convertMedia = ({ uri, name, type, size }: PickedFile): PickedDocument => {
  if (size > MAX_FILE_SIZE) throw new Error(MediaPickersError.maxSizeExceeded);
  return { type, name: readName(name) || readName(uri), size, uri };
};

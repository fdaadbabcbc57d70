import { deleteFile } from '@/platform/files/files';
import { browseFiles, choosePhoto, type Picked, type PickedFile, takePhoto } from '@/platform/files/pickers';
import { convertMedia } from './convertMedia';
import type { MediaSource } from './files';
import { catchMediaPickers, MediaPickersError } from './mediaErrors';

const ACCEPTED = /image\/|^application\/pdf$|message\//;

const checkType = ({ type }: PickedFile) => {
  if (type && !ACCEPTED.test(type)) throw new Error(MediaPickersError.notSupported);
};

const open: Record<MediaSource, () => Promise<Picked>> = {
  camera: takePhoto,
  library: choosePhoto,
  browser: browseFiles,
};

/**
 * Returns `undefined` if the customer cancelled, if the form has closed meanwhile, or after an alert that the file
 * can't be used.
 */
export const pickMedia = async (source: MediaSource, isFormOpen: () => boolean) => {
  let file: PickedFile | undefined;
  try {
    const files = await open[source]();
    if (!files) return undefined;
    [file] = files;
    if (!file) throw new Error(MediaPickersError.noFile);
    if (!isFormOpen()) throw new Error('The form has closed');
    if (source === 'browser') checkType(file);
    return convertMedia(file);
  } catch (error) {
    if (file) await deleteFile(file.uri);
    if (isFormOpen()) await catchMediaPickers(error, source);
    return undefined;
  }
};

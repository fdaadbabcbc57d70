import { browseFiles, choosePhoto, type PickedFile, takePhoto } from '@/platform/pickers';
import { convertMedia } from './convertMedia';
import { catchMediaPickers, MediaPickersError } from './mediaErrors';

const ACCEPTED = /image\/|^application\/pdf$|message\//;

const checkType = ({ type }: PickedFile) => {
  if (type && !ACCEPTED.test(type)) throw new Error(MediaPickersError.notSupported);
};

const sources = {
  camera: { open: takePhoto, permission: 'camera' },
  library: { open: choosePhoto, permission: 'images' },
  browser: { open: browseFiles, permission: undefined },
} as const;

export type MediaSource = keyof typeof sources;

/** The chosen attachment; nothing when the customer chose none, or was told why it can't be taken. */
export const pickMedia = async (source: MediaSource) => {
  const { open, permission } = sources[source];
  try {
    const files = await open();
    if (!files) return undefined;
    const [file] = files;
    if (!file) throw new Error(MediaPickersError.noFile);
    if (source === 'browser') checkType(file);
    return convertMedia(file);
  } catch (error) {
    await catchMediaPickers(error, permission);
    return undefined;
  }
};

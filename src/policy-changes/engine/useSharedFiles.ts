import { useState } from 'react';
import { hasFailed } from '@/requests/uploads/files';
import { type UploadSession, useUploadSession } from '@/requests/uploads/useUploadSession';

/**
 * The files of a form in which one may serve in several places: it is uploaded once, and gone from all of them when it is
 * taken away from one.
 */
export const useSharedFiles = <Place extends string>(): UploadSession<Place> => {
  const upload = useUploadSession<Place>();
  /** Where files stand besides the place that they were uploaded for. */
  const [shared, setShared] = useState<{ name: string; place: Place }[]>([]);

  const filesOf = (place: Place) => {
    const names = shared.filter((file) => file.place === place).map(({ name }) => name);
    return upload.files.filter(({ field, name }) => field === place || names.includes(name));
  };

  return {
    ...upload,
    filesOf,
    areReady: (...required) =>
      upload.areReady() && required.every((place) => filesOf(place).some((file) => !hasFailed(file))),
    addFile: (document, place) => {
      const isThere = upload.files.some(({ name, isLeaving }) => name === document.name && !isLeaving);
      if (isThere) setShared((known) => [...known, { name: document.name, place }]);
      else upload.addFile(document, place);
    },
    removeFile: (name) => {
      setShared((known) => known.filter((file) => file.name !== name));
      upload.removeFile(name);
    },
  };
};

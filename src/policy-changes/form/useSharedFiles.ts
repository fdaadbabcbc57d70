import { useState } from 'react';
import { hasFailed } from '@/requests/uploads/files';
import { nameSecond, type UploadSession, useUploadSession } from '@/requests/uploads/useUploadSession';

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

  /** Another document may have the same name, and another size. */
  const addFile: typeof upload.addFile = (document, place) => {
    const listed = upload.files.find(({ name, isRemoving }) => name === document.name && !isRemoving);
    if (listed && listed.size !== document.size) {
      addFile({ ...document, name: nameSecond(document.name) }, place);
      return;
    }
    if (listed) setShared((known) => [...known, { name: document.name, place }]);
    // A listed file isn't uploaded again: its copy is deleted.
    upload.addFile(document, place);
  };

  return {
    ...upload,
    filesOf,
    areReady: (...required) =>
      upload.areReady() && required.every((place) => filesOf(place).some((file) => !hasFailed(file))),
    addFile,
    removeFile: (name) => {
      setShared((known) => known.filter((file) => file.name !== name));
      upload.removeFile(name);
    },
  };
};

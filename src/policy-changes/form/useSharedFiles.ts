import { useState } from 'react';
import { hasFailed } from '@/requests/uploads/files';
import { addCopyNumber, type UploadSession, useUploadSession } from '@/requests/uploads/useUploadSession';

/**
 * Upload session of a form where one file can serve several fields. It is uploaded once, and removing it from
 * one field removes it from all.
 */
export const useSharedFiles = <Place extends string>(): UploadSession<Place> => {
  const upload = useUploadSession<Place>();
  /** Further fields of a file, besides the one it was uploaded for. */
  const [shared, setShared] = useState<{ name: string; place: Place }[]>([]);

  const filesOf = (place: Place) => {
    const names = shared.filter((file) => file.place === place).map(({ name }) => name);
    return upload.files.filter(({ field, name }) => field === place || names.includes(name));
  };

  /** Renames a different file with the same name. Files with the same name and size count as the same. */
  const addFile: typeof upload.addFile = (document, place) => {
    const listed = upload.files.find(({ name, isRemoving }) => name === document.name && !isRemoving);
    if (listed && listed.size !== document.size) {
      addFile({ ...document, name: addCopyNumber(document.name) }, place);
      return;
    }
    if (listed) setShared((files) => [...files, { name: document.name, place }]);
    // Uploads a listed file again only if that had failed. It keeps its first field.
    upload.addFile(document, (listed?.field as Place | undefined) ?? place);
  };

  return {
    ...upload,
    filesOf,
    areReady: (...required) =>
      upload.areReady() && required.every((place) => filesOf(place).some((file) => !hasFailed(file))),
    addFile,
    removeFile: (name) => {
      setShared((files) => files.filter((file) => file.name !== name));
      upload.removeFile(name);
    },
  };
};

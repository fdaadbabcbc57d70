import { useIsFocused } from '@react-navigation/native';
import { useEffect, useId, useState } from 'react';
import { useStore } from 'react-redux';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { useReconnect } from '@/core/useReconnect';
import { deleteFile } from '@/platform/files/files';
import { useKeepAwake } from '@/platform/lifecycle/keepAwake';
import type { PickedDocument } from '@/ui/media/files';
import {
  closeSessionLoading,
  removeFileLoading,
  retryUploads,
  startSessionLoading,
  uploadFileLoading,
} from '../actions/uploads';
import { getActiveFormId, getUpload } from '../selectors';
import { areFilesReady, type FilesViewModel, hasFailed } from './files';

const none: FilesViewModel[] = [];

export const addCopyNumber = (name: string) => name.replace(/(\.[^.]*)?$/, ' (2)$1');

const useFilesOf = <Field extends string>(form: string) => {
  const isOnTop = useIsFocused();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const upload = useAppSelector((state) => getUpload(state, form));
  const isOpen = Boolean(upload);
  const files = upload?.files ?? none;

  /** Reads the store directly: a second tap may come before the form has rendered again. */
  const getLatestUpload = () => getUpload(getState(), form);
  const find = (name: string) => getLatestUpload()?.files.find((file) => file.name === name);

  /** Removes all files and closes the session. A form that stays open gets a new session. */
  const discardFiles = () => {
    const latest = getLatestUpload();
    if (latest) dispatch(closeSessionLoading(form, latest.isSubmitting ? undefined : latest.session));
  };

  useEffect(() => {
    if (isOnTop && !isOpen) dispatch(startSessionLoading(form));
  }, [dispatch, form, isOnTop, isOpen]);

  return {
    files,
    /** True if the session couldn't be opened. The next file tries again. */
    isRefused: upload !== undefined && !upload.isOpening && !upload.session,
    filesOf: (field: Field) => files.filter((file) => file.field === field),
    /** True if no file prevents sending the form. Each `required` field needs an uploaded one. */
    areReady: (...required: Field[]) => areFilesReady(files, ...required),
    /**
     * Replaces a file of the same name whose upload has failed. If that file has been uploaded, or still is
     * being, the new one is ignored; if it is being removed, the new one is renamed.
     */
    addFile: (document: PickedDocument, field: Field) => {
      let { name } = document;
      while (find(name)?.isRemoving) name = addCopyNumber(name);
      const listed = find(name);
      if (listed && !hasFailed(listed)) void deleteFile(document.uri);
      else dispatch(uploadFileLoading({ form, field, document: { ...document, name } }));
    },
    removeFile: (name: string) => {
      if (find(name)?.isRemoving === false) dispatch(removeFileLoading(form, name));
    },
    discardFiles,
  };
};

export type UploadSession<Field extends string = 'files'> = ReturnType<typeof useFilesOf<Field>>;

/**
 * Attachments of a form; call it once per form. The session stays open as long as the form does. If it was
 * closed earlier, a new one opens when the form is on top again.
 */
export const useUploadSession = <Field extends string = 'files'>(): UploadSession<Field> => {
  const upload = useFilesOf<Field>(useId());
  const dispatch = useAppDispatch();
  useOnScreenRemoved(upload.discardFiles);
  useReconnect(() => dispatch(retryUploads()));
  useKeepAwake(upload.files.some(({ loaded }) => loaded));
  return upload;
};

/**
 * Attachments of the form beneath this screen, for example of its summary. They stay when this screen closes.
 */
export const useActiveUploadSession = <Field extends string = 'files'>(): UploadSession<Field> => {
  const { getState } = useStore<RootState>();
  const [form] = useState(() => getActiveFormId(getState()));
  return useFilesOf<Field>(form);
};

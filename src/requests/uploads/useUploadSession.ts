import { useIsFocused } from '@react-navigation/native';
import { useEffect, useId, useState } from 'react';
import { useStore } from 'react-redux';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { deleteFile } from '@/platform/files';
import type { PickedDocument } from '@/ui/media/files';
import {
  closeSessionLoading,
  removeFileLoading,
  startSessionLoading,
  uploadFileLoading,
} from '../actions/uploads';
import { getActiveFormId, getUpload } from '../selectors';
import { areFilesReady, type FilesViewModel } from './files';

const none: FilesViewModel[] = [];

export const nameSecond = (name: string) => name.replace(/(\.[^.]*)?$/, ' (2)$1');

const useFilesOf = <Field extends string>(form: string) => {
  const isOnTop = useIsFocused();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const upload = useAppSelector((state) => getUpload(state, form));
  const isOpen = Boolean(upload);
  const files = upload?.files ?? none;

  /** Two taps may come before the form is drawn anew. */
  const getHeld = () => getUpload(getState(), form);
  const find = (name: string) => getHeld()?.files.find((file) => file.name === name);

  /** The form goes on with no files and, while it is there, another session. */
  const discardFiles = () => {
    const held = getHeld();
    if (held) dispatch(closeSessionLoading(form, held.isSubmitting ? undefined : held.session));
  };

  useEffect(() => {
    if (isOnTop && !isOpen) dispatch(startSessionLoading(form));
  }, [dispatch, form, isOnTop, isOpen]);

  return {
    files,
    /** The backend has opened no session; the next file asks for one again. */
    isRefused: upload !== undefined && !upload.isOpening && !upload.session,
    filesOf: (field: Field) => files.filter((file) => file.field === field),
    /** Whether the form may be sent as far as its files go; each `required` place needs one. */
    areReady: (...required: Field[]) => areFilesReady(files, ...required),
    /** A second file of a listed name is ignored, but not one that takes the place of a file on its way out. */
    addFile: (document: PickedDocument, field: Field) => {
      let { name } = document;
      while (find(name)?.isRemoving) name = nameSecond(name);
      if (find(name)) void deleteFile(document.uri);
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
 * The attachments of a form, which calls this once and names the places where it takes files. A session is open as
 * long as the form is there; one that has lost its own opens another when the customer is back on it.
 */
export const useUploadSession = <Field extends string = 'files'>(): UploadSession<Field> => {
  const upload = useFilesOf<Field>(useId());
  useOnScreenRemoved(upload.discardFiles);
  return upload;
};

/** The attachments of the form that lies beneath this screen, its summary for one. They stay when the screen is left. */
export const useActiveUploadSession = <Field extends string = 'files'>(): UploadSession<Field> => {
  const { getState } = useStore<RootState>();
  const [form] = useState(() => getActiveFormId(getState()));
  return useFilesOf<Field>(form);
};

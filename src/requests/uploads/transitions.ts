import type { ActionsOf, Transitions } from '@/core/createReducer';
import type * as actions from '../actions/uploads';
import type { RequestsState } from '../state';
import { FAILED, type FilesViewModel, type Upload, WAITING } from './files';

/** Ignores results for a form that was closed or has closed its session. */
const change = (state: RequestsState, form: string, changes: (upload: Upload) => Partial<Upload>) => {
  const upload = state.uploads[form];
  return upload ? { uploads: { ...state.uploads, [form]: { ...upload, ...changes(upload) } } } : state;
};

const changeFile = (
  state: RequestsState,
  { form, name }: { form: string; name: string },
  changes: (file: FilesViewModel) => Partial<FilesViewModel>,
) =>
  change(state, form, ({ files }) => ({
    files: files.map((file) => (file.name === name ? { ...file, ...changes(file) } : file)),
  }));

/** A file that is removed during its upload stays pending until it is removed from the session, too. */
const endUpload =
  (id: string) =>
  ({ isRemoving }: FilesViewModel) => ({ id, loaded: isRemoving });

export const uploadTransitions: Transitions<RequestsState, ActionsOf<typeof actions>> = {
  START_SESSION_LOADING: ({ form }, { uploads }) => ({
    uploads: { ...uploads, [form]: { files: [], ...uploads[form], isOpening: true } },
  }),
  START_SESSION_SUCCESS: ({ form, session }, state) =>
    change(state, form, () => ({ session, isOpening: false })),
  START_SESSION_ERROR: ({ form }, state) => change(state, form, () => ({ isOpening: false })),
  SET_SUBMITTING: ({ form, isSubmitting }, state) => change(state, form, () => ({ isSubmitting })),
  CLOSE_SESSION_LOADING: ({ form }, { uploads }) => {
    const { [form]: _closed, ...others } = uploads;
    return { uploads: others };
  },

  UPLOAD_FILE_LOADING: ({ form, field, document: { name, size, type } }, state) =>
    change(state, form, ({ files }) => ({
      files: [
        ...files.filter((file) => file.name !== name),
        { id: WAITING, loaded: true, name, size, mimeType: type, field, isRemoving: false },
      ],
    })),
  UPLOAD_FILE_SUCCESS: (file, state) => changeFile(state, file, endUpload(file.id)),
  UPLOAD_FILE_ERROR: (file, state) => changeFile(state, file, endUpload(FAILED)),
  RETRY_FILE: (file, state) => changeFile(state, file, () => ({ id: WAITING, loaded: true })),

  REMOVE_FILE_LOADING: (file, state) => changeFile(state, file, () => ({ isRemoving: true, loaded: true })),
  REMOVE_FILE_SUCCESS: ({ form, name }, state) =>
    change(state, form, ({ files }) => ({ files: files.filter((file) => file.name !== name) })),
  REMOVE_FILE_ERROR: (file, state) => changeFile(state, file, () => ({ isRemoving: false, loaded: false })),
};

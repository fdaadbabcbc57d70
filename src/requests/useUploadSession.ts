import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useLeaving } from '@/core/navigation/useLeaving';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import {
  closeSessionLoading,
  removeFileLoading,
  startSessionLoading,
  uploadFilePlaceholderLoading,
} from './actions';
import type { PickedDocument } from '@/ui/media/files';
import { getSessionId } from './selectors';

/**
 * The attachments of a form. A session is open as long as the form is there: another one is asked for when
 * it is closed meanwhile, but not when the backend refused to open it.
 */
export const useUploadSession = () => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { session, files, load } = useAppSelector(({ request }) => request);
  const isLeft = useRef(false);

  useEffect(() => {
    if (!session && !isLeft.current) dispatch(startSessionLoading());
  }, [dispatch, session]);

  useLeaving(() => {
    isLeft.current = true;
    // A logout has forgotten it already.
    const stillOpen = getSessionId(store.getState());
    if (stillOpen) dispatch(closeSessionLoading(stillOpen));
  });

  return {
    sessionId: session,
    files,
    /** The session is on its way. */
    isOpening: load,
    addFile: (document: PickedDocument) => {
      if (session) dispatch(uploadFilePlaceholderLoading({ document, sessionId: session }));
    },
    removeFile: (name: string) => {
      if (session) dispatch(removeFileLoading({ name, sessionId: session }));
    },
  };
};

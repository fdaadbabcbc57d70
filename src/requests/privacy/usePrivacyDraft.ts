import { useEffect, useRef } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { addPrivacyFlags, removePrivacyFlags } from '../actions/privacy';
import { getRequestPrivacyFlags } from '../selectors';
import type { PrivacyFlags } from '@/access/models/privacyFlags';

/** Unsaved consents, shared with the screens that are opened from this one. Other `flags` reset them. */
export const usePrivacyDraft = (flags?: PrivacyFlags) => {
  const dispatch = useAppDispatch();
  // The customer's record is reloaded now and then, mostly with the same consents. Comparing the content
  // keeps the draft then.
  const content = JSON.stringify(flags);
  // On phones, a closed screen stays mounted for a moment. Consents that arrive by then must not create a
  // draft.
  const isClosed = useRef(false);

  useEffect(() => {
    if (content && !isClosed.current) dispatch(addPrivacyFlags(JSON.parse(content) as PrivacyFlags));
  }, [content, dispatch]);
  useOnScreenRemoved(() => {
    isClosed.current = true;
    dispatch(removePrivacyFlags());
  });

  return useAppSelector(getRequestPrivacyFlags);
};

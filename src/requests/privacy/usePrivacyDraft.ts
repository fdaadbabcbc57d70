import { useEffect, useRef } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { addPrivacyFlags, removePrivacyFlags } from '../actions/privacy';
import { getRequestPrivacyFlags } from '../selectors';
import type { PrivacyFlags } from '@/access/models/privacyFlags';

/** The consents as they are being edited, on this screen and those that it leads to. Other `flags` begin them anew. */
export const usePrivacyDraft = (flags?: PrivacyFlags) => {
  const dispatch = useAppDispatch();
  // The customer is read again now and then, mostly with the same consents.
  const content = JSON.stringify(flags);
  // A phone still shows for a moment what was left: other consents that arrive by then make no copy.
  const isLeft = useRef(false);

  useEffect(() => {
    if (content && !isLeft.current) dispatch(addPrivacyFlags(JSON.parse(content) as PrivacyFlags));
  }, [content, dispatch]);
  useOnScreenRemoved(() => {
    isLeft.current = true;
    dispatch(removePrivacyFlags());
  });

  return useAppSelector(getRequestPrivacyFlags);
};

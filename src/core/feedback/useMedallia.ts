import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/state';
import { survey } from '@/platform/thirdParty/survey';
import { openForm } from './openForm';

/** Returns a function that opens the feedback form, and a setter for the callback after its submission. */
export const useMedallia = () => {
  const store = useStore<RootState>();
  const onSubmitted = useRef<() => void>(undefined);
  const stopListening = useRef<() => void>(undefined);

  useEffect(
    () => () => {
      stopListening.current?.();
      stopListening.current = undefined;
    },
    [],
  );

  const setOnSubmitted = (callback: () => void) => {
    onSubmitted.current = callback;
    stopListening.current ??= survey.onSubmitted(() => onSubmitted.current?.());
  };

  return [() => openForm(store.getState()), setOnSubmitted] as const;
};

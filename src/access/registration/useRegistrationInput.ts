import { useAppDispatch, useAppSelector } from '@/core/state';
import { setRegistrationParams } from './actions';
import { getInputRegistration } from './selectors';
import type { RegistrationInput } from './state';

/** The fields of a screen show and write the shared input, each under its id. */
export const useRegistrationInput = () => {
  const dispatch = useAppDispatch();
  return {
    input: useAppSelector(getInputRegistration),
    onChangeText: (id: keyof RegistrationInput, value: string) =>
      dispatch(setRegistrationParams({ [id]: value })),
  };
};

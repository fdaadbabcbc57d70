import { useAppDispatch, useAppSelector } from '@/core/state';
import { setRegistrationParams } from './actions';
import { getInputRegistration } from './selectors';
import type { RegistrationInput } from './state';

/**
 * Connects the fields of a screen to the input shared by the sign-up screens. A field's id is its key there.
 */
export const useRegistrationInput = () => {
  const dispatch = useAppDispatch();
  return {
    input: useAppSelector(getInputRegistration),
    onChangeText: (id: keyof RegistrationInput, value: string) =>
      dispatch(setRegistrationParams({ [id]: value })),
  };
};

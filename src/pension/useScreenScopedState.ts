import { useEffect, useEffectEvent } from 'react';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import {
  type beginOpenRequestAction,
  type beginQuestionnaireAction,
  type getIorpTicketDetailLoadingAction,
  resetIorpStateAction,
} from './actions';
import type { IorpState, ScreenScopedKey } from './state';

/** Equality function for `useAppSelector`: ignores the reset, so that a closing screen keeps its content. */
export const ignoreReset = (before: { screen?: string }, now: { screen?: string }) =>
  before === now || !now.screen;

type Begin = ReturnType<
  typeof beginOpenRequestAction | typeof beginQuestionnaireAction | typeof getIorpTicketDetailLoadingAction
>;

/**
 * Sets this part of the pension state when the screen mounts, and resets it when the screen closes. `screen`
 * is the route key plus the policy or ticket, because an open route can get new params. Returns undefined
 * until the state belongs to this screen. Keeps the last value after the reset, so that the content doesn't
 * change while the screen animates out.
 */
export const useScreenScopedState = <Key extends ScreenScopedKey>(
  key: Key,
  begin: Begin,
): IorpState[Key] | undefined => {
  const { screen } = begin.payload;
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ iorp }) => iorp[key], ignoreReset);

  const beginOnce = useEffectEvent(() => dispatch(begin));
  useEffect(() => {
    beginOnce();
  }, [screen]);
  useOnScreenRemoved(() => dispatch(resetIorpStateAction(key, screen)));

  return state.screen === screen ? state : undefined;
};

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

/** For whoever shows what a screen has begun. */
export const ignoreReset = (before: { screen?: string }, now: { screen?: string }) =>
  before === now || !now.screen;

type Begin = ReturnType<
  typeof beginOpenRequestAction | typeof beginQuestionnaireAction | typeof getIorpTicketDetailLoadingAction
>;

/**
 * What a screen begins when it opens, and ends when it is left. It names itself by its route's key and by what it is
 * about, since a route that is open already may be given something else. Nothing until it has begun; once it has
 * ended, its screen moves out of sight, and shows it as it was.
 */
export const useScreenScopedState = <Key extends ScreenScopedKey>(
  key: Key,
  begin: Begin,
): IorpState[Key] | undefined => {
  const { screen } = begin.payload;
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ iorp }) => iorp[key], ignoreReset);

  const beginOnce = useEffectEvent(() => dispatch(begin));
  useEffect(() => {
    beginOnce();
  }, [screen]);
  useOnScreenRemoved(() => dispatch(resetIorpStateAction(key, screen)));

  return held.screen === screen ? held : undefined;
};

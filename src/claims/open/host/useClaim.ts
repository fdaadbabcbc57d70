import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { closeScreens } from '@/core/navigation/navigator';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { type RootState, useAppDispatch } from '@/core/state';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { beginOpenAccidentAction, resetOpenAccidentAction } from '../actions';
import { useOpenAccident } from './useOpenAccident';

/** Screens that belong to the previous claim, and close with it. */
const screensAbove = [
  Screens.openAccidentSummary,
  Screens.openAccidentSearchCartool,
  Screens.openAccidentInvolvedPerson,
];

export interface ClaimRoute {
  key: string;
  params: { insuranceId: string };
}

/**
 * Starts a claim when its screen mounts and resets it when the screen closes. The store holds one claim, so a
 * previous one on `otherClaimScreen` is closed first.
 */
export const useClaim = ({ key, params: { insuranceId } }: ClaimRoute, otherClaimScreen: ScreenName) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const openAccident = useOpenAccident(key);
  const isOwn = openAccident.screen === key;

  const begin = () => dispatch(beginOpenAccidentAction(insuranceId, key));
  const beginFirst = useEffectEvent(() => {
    closeScreens(otherClaimScreen, ...screensAbove);
    begin();
  });
  useEffect(() => void beginFirst(), []);
  useOnScreenRemoved(() => {
    if (getState().openAccident.screen === key) dispatch(resetOpenAccidentAction());
  });
  useLoadingModal(isOwn && openAccident.load);

  return {
    openAccident,
    policy: isOwn && openAccident.policy?.key === insuranceId ? openAccident.policy : undefined,
    hasFailed: isOwn && Boolean(openAccident.hasFailed),
    begin,
  };
};

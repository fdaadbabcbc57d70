import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { closeScreens } from '@/core/navigation/navigator';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { useLeaving } from '@/core/navigation/useLeaving';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';
import { beginOpenAccidentAction, resetOpenAccidentAction } from '../actions';

interface Beginner {
  key: string;
  params: { insuranceId: string };
}

/** The claim that a screen begins and ends. An older one may be open on the other screen that begins claims. */
export const useClaim = ({ key, params: { insuranceId } }: Beginner, otherBeginner: ScreenName) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  // While the screen moves out of sight, it shows what it has shown.
  const openAccident = useAppSelector(
    (state) => state.openAccident,
    (before, now) => before === now || (before.screen === key && now.screen !== key),
  );
  const isOwn = openAccident.screen === key;

  const begin = () => dispatch(beginOpenAccidentAction(insuranceId, key));
  const beginFirst = useEffectEvent(() => {
    closeScreens(otherBeginner, Screens.openAccidentSummary);
    begin();
  });
  useEffect(() => beginFirst(), []);
  useLeaving(() => {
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

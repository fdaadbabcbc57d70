import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useKeepAwake } from '@/platform/lifecycle/keepAwake';
import { getInsuranceDetailRefreshLoadingAction } from '@/policies/model/actions';
import { getInsuranceRefreshDataLoaded } from '@/policies/model/selectors/refreshed';
import { getInsuranceDetail } from '@/policies/model/selectors/slice';

/** Refreshes the open policy. After the first press, reloading any of its parts counts as a refresh. */
export const useRefresh = (key: string) => {
  const dispatch = useAppDispatch();
  const { loadingRefresh = false } = useAppSelector(getInsuranceDetail);
  const isLoaded = useAppSelector(getInsuranceRefreshDataLoaded);
  const [isPressed, setIsPressed] = useState(false);
  useKeepAwake(loadingRefresh);

  const refresh = () => {
    setIsPressed(true);
    dispatch(getInsuranceDetailRefreshLoadingAction(key));
  };

  return {
    isUnderWay: loadingRefresh || (isPressed && !isLoaded),
    button: {
      loadingData: !isLoaded,
      loadingRefresh,
      hasAlreadyBeenPressed: isPressed,
      onRefreshPress: refresh,
    },
  };
};

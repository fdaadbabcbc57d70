import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';

/** Replaces fields or buttons until the customer's record has loaded, and retries if that has failed. */
export const CustomerFallback = () => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const load = () => dispatch(getUserByUserCodeLoadingAction());

  // In a layout effect, so that the old error doesn't show for a moment.
  const retry = useEffectEvent(() => {
    if (!isLoading) load();
  });
  useLayoutEffect(() => void retry(), []);

  return isLoading ? <Shimmer style={styles.fields} /> : <ErrorCard onPress={load} />;
};

const styles = StyleSheet.create({ fields: { height: 170, borderRadius: 8 } });

import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';

/** Replaces the fields of a form until the customer's record has loaded, and retries if that has failed. */
export const CustomerFallback = () => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const load = () => dispatch(getUserByUserCodeLoadingAction());

  // In a layout effect, so that the old error doesn't show for a moment.
  const retry = useEffectEvent(() => {
    if (!isLoading) load();
  });
  useLayoutEffect(() => void retry(), []);

  return isLoading ? <Shimmer style={styles.fields} /> : <ErrorComponent onPress={load} />;
};

const styles = StyleSheet.create({ fields: { height: 170, borderRadius: 8 } });

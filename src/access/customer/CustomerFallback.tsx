import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';

/** Reloads the customer's record, and replaces the fields or buttons that need it until it has loaded. */
export const CustomerFallback = () => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const isFirstLoad = useAppSelector(({ auth }) => auth.load && !auth.user);
  const load = () => dispatch(getUserByUserCodeLoadingAction());

  // In a layout effect, so that the old error doesn't show for a moment.
  const reload = useEffectEvent(() => {
    if (!isFirstLoad) load();
  });
  useLayoutEffect(() => void reload(), []);

  return isLoading ? <Shimmer style={styles.fields} /> : <ErrorCard onPress={load} />;
};

const styles = StyleSheet.create({ fields: { height: 170, borderRadius: 8 } });

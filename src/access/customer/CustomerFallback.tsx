import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useUntilLate } from '@/core/useUntilLate';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { getUserByUserCodeLoadingAction } from '../actions/customer';

/** Reloads the customer's record, and replaces the fields or buttons that need it until it has loaded. */
export const CustomerFallback = () => {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(0);
  const isLoading = useUntilLate(
    useAppSelector(({ auth }) => auth.load),
    attempt,
  );
  const isFirstLoad = useAppSelector(({ auth }) => auth.load && !auth.user);
  const load = () => dispatch(getUserByUserCodeLoadingAction());
  const retry = () => {
    setAttempt(attempt + 1);
    load();
  };

  // In a layout effect, so that the old error doesn't show for a moment.
  const reload = useEffectEvent(() => {
    if (!isFirstLoad) load();
  });
  useLayoutEffect(() => void reload(), []);

  return isLoading ? <Shimmer style={styles.fields} /> : <ErrorCard onPress={retry} />;
};

const styles = StyleSheet.create({ fields: { height: 170, borderRadius: 8 } });

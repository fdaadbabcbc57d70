import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Action } from 'redux';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { getView } from '@/ui/theme';

interface Props {
  isReady?: boolean;
  /** Makes the action that stores the filter. */
  write: () => Action;
  onApplied?: () => void;
}

export const FilterForm = ({ isReady = true, write, onApplied, children }: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const isApplied = useRef(false);

  const apply = () => {
    // The map takes its place: a second tap would search for the same once more.
    if (isApplied.current) return;
    isApplied.current = true;
    dispatch(write());
    onApplied?.();
  };

  return (
    <View style={styles.form}>
      {children}
      <CustomButton disabled={!isReady} onPress={apply} title={t('insurances.apply_filters')} />
    </View>
  );
};

const styles = StyleSheet.create({ form: { rowGap: getView().spacingNormal } });

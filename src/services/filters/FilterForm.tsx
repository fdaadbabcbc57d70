import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Action } from 'redux';
import { useAppDispatch } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { getFormColumn } from './getFormColumn';

interface Props {
  isReady?: boolean;
  /** Returns the action that stores the filter. */
  createAction: () => Action;
  onApplied?: () => void;
}

export const FilterForm = ({
  isReady = true,
  createAction,
  onApplied,
  children,
}: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const isApplied = useRef(false);

  const apply = () => {
    // The map replaces this form: ignore a second tap, which would repeat the search.
    if (isApplied.current) return;
    isApplied.current = true;
    dispatch(createAction());
    onApplied?.();
  };

  return (
    <KeyboardAwareScrollView contentContainerStyle={getStyles(isTabletView).form}>
      {children}
      <CustomButton disabled={!isReady} onPress={apply} title={t('insurances.apply_filters')} />
    </KeyboardAwareScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingBottom, paddingCorner, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    form: {
      ...getFormColumn(isTablet),
      paddingBottom: paddingBottom + spacingNormal,
      paddingHorizontal: paddingCorner,
      rowGap: spacingNormal,
    },
  });
});

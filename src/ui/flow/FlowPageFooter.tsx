import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView } from '@/ui/theme';

interface Props {
  /** Shows the "back" button. */
  onBackPress?: () => void;
  onNextPress: () => void;
  nextButtonTitle?: string;
  nextDisabled?: boolean;
}

export const FlowPageFooter = ({
  onBackPress,
  onNextPress,
  nextButtonTitle,
  nextDisabled = false,
}: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.row}>
      {onBackPress && (
        <CustomButton
          buttonStyle={styles.back}
          onPress={onBackPress}
          textStyle={styles.backTitle}
          title={t('common.buttons.back')}
          touchAreaStyle={styles.half}
        />
      )}
      <CustomButton
        buttonStyle={styles.next}
        disabled={nextDisabled}
        onPress={onNextPress}
        title={nextButtonTitle ?? t('common.buttons.keep_going')}
        touchAreaStyle={styles.half}
      />
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    row: { flexDirection: 'row', columnGap: spacingNormal, paddingBottom },
    half: { flex: 1 },
    back: { backgroundColor: colors.grayBorder },
    backTitle: { color: colors.blue_web },
    next: { backgroundColor: colors.blue_web },
  });
});

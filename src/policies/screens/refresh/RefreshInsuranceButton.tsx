import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useSpin } from '@/platform/motion/spin';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ActionBar } from '../detail/ActionBar';

const TURN = 1200;

interface Props {
  /** True while any part of the open policy is loading. */
  loadingData: boolean;
  loadingRefresh?: boolean;
  hasAlreadyBeenPressed?: boolean;
  /** Shows that a refresh is running. */
  onUpdateInsurance?: boolean;
  onRefreshPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Refreshes policies, bypassing the backend's cache. */
export const RefreshInsuranceButton = ({
  loadingData,
  loadingRefresh = false,
  hasAlreadyBeenPressed = false,
  onUpdateInsurance = false,
  onRefreshPress,
  style,
}: Props) => {
  const { t } = useLocalization();
  const spinning = useSpin(onUpdateInsurance, TURN);

  return (
    <View style={style}>
      <ActionBar
        accessibilityHint={joinHint(t('accessibility.reload_insurance'))}
        backgroundColor={colors.bk2}
        color={onUpdateInsurance || loadingData ? colors.ultraLightBlue : colors.blue_web}
        disabled={loadingData || loadingRefresh}
        hasArrow={false}
        icon={Images.ic_refresh}
        iconStyle={spinning}
        onLoad={loadingData && !hasAlreadyBeenPressed}
        onPress={onRefreshPress}
        title={t(
          onUpdateInsurance ? 'insurances.refresh_insurance_in_progress' : 'insurances.reload_insurance',
        )}
      />
    </View>
  );
};

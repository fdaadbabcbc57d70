import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useSpin } from '@/platform/motion/spin';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ActionBar } from '../detail/ActionBar';

const TURN = 1200;

interface Props {
  /** Something of the open policy is still on its way. */
  loadingData: boolean;
  loadingRefresh?: boolean;
  hasAlreadyBeenPressed?: boolean;
  /** Tells of the refresh as long as it goes on. */
  onUpdateInsurance?: boolean;
  onRefreshPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Has the backend ask its own sources anew. */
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

import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

export const ErrorComponentType = {
  default: 'default',
  tab: 'tab',
  userInfo: 'userInfo',
  archiveInsurances: 'archiveInsurances',
  vouchers: 'vouchers',
  voucherAmount: 'voucherAmount',
} as const;
export type ErrorComponentType = keyof typeof ErrorComponentType;

const apology: TextKey[] = [
  'services.towTruck.we_have_got_a_problem',
  'services.towTruck.we_are_sorry_for_the_inconvenience',
];

const messages: Record<ErrorComponentType, TextKey[]> = {
  default: ['services.towTruck.we_have_got_a_problem', 'services.towTruck.try_again_or_go_back'],
  // Tabs have no "back" that the text could mention.
  tab: apology,
  userInfo: apology,
  archiveInsurances: ['insurances.archive_insurances_error'],
  vouchers: ['requests.refund.vouchers_not_loaded'],
  voucherAmount: ['requests.refund.amount_not_known', 'requests.refund.wait_and_retry'],
};

interface Props {
  type?: ErrorComponentType;
  /** Retries. */
  onPress?: () => void;
  /** Goes back, on screens without a header. */
  onBackPress?: () => void;
  /** Logs out, if the customer record failed to load. */
  onExitPress?: () => void;
  /** Tabs have no header. */
  isUnderTabs?: boolean;
}

/** Replaces a screen, or a part of a list, that failed to load. */
export const ErrorComponent = ({
  type = 'default',
  onPress,
  onBackPress,
  onExitPress,
  isUnderTabs = false,
}: Props) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);

  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.block, isUnderTabs && styles.underTabs]}
    >
      <Image source={Images.ic_danger} style={styles.picture} />
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.title}>
        {t('services.towTruck.something_goes_wrong')}
      </Text>
      <Text style={styles.message}>{messages[type].map((line) => t(line)).join('\n')}</Text>
      <View style={styles.buttons}>
        {onPress && (
          <CustomButton title={t('services.towTruck.retry')} buttonStyle={styles.button} onPress={onPress} />
        )}
        {onBackPress && <SecondaryButton title={t('common.buttons.back')} onPress={onBackPress} />}
        {type === 'userInfo' && (
          <>
            <Text style={styles.message}>{t('profile.either')}</Text>
            <CustomButton
              title={t('common.buttons.exit')}
              buttonStyle={styles.button}
              onPress={onExitPress}
            />
          </>
        )}
      </View>
    </ScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    block: { alignItems: 'center', flexGrow: 1, gap: 16, justifyContent: 'center', padding: 16 },
    underTabs: { paddingTop: getView().paddingTop, paddingBottom: getView().paddingTab },
    picture: { height: 82, resizeMode: 'contain', tintColor: colors.danger, width: 82 },
    title: { color: colors.black, fontFamily: fonts.bold, fontSize: fonts.h3Size, textAlign: 'center' },
    message: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size, textAlign: 'center' },
    buttons: { gap: 16, marginTop: 8, width: isTablet ? '60%' : '100%' },
    button: { backgroundColor: colors.blue_web },
  }),
);
